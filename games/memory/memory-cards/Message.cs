namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Jesus tells what the picture of a pair means, and one sees it. Hidden until the pair is found.</summary>
sealed class Message : SceneObject
{
    /// <summary>So long the child looks at the two cards first.</summary>
    const float Pause = 0.7f;

    public Message(string text, string look, Picture card, Action close) : base("Message", active: false)
    {
        var voice = new SpokenText(text) { Delay = Pause };
        var ok = new SceneObject("Close", at: Place.BottomRight(96, 10))
        {
            new RoundButton(Icon.Check, Olive, close, radius: 60) { Key = Key.Escape }, new Beckon(),
        };
        ok.Add(WayOn.HandFor(ok));
        Add(voice);
        Add(new SceneObject("Paper", at: (116, 10))
        {
            new PopIn(Pause),
            new Panel(740, 500),
            new SceneObject("Scene", at: (0, 92)) { Sayings.About(look) },
            new SceneObject("Picture", at: (-266, 112), scale: 0.78f) { new Image(card), new Sway(2.5f) },
            new SceneObject("Text", at: (0, -84)) { new Label(text, Ui.Reading(590, 34) with { Hanging = true }), new SM1_AutoType { m_letterPause = 0.04f } },
            new SceneObject("Say again", at: (-292, -204)) { voice.Button(42) },
            ok,
        });
        Add(new SceneObject("Jesus", at: (-385, -340), scale: 1.95f) { new PopIn(Pause), new FigureView(Cast.Jesus) { TalksWhile = () => voice.IsSpeaking } });
    }
}
