namespace Kelmo.Games.QuemDisse;

/// <summary>What is read between two lines: more about somebody, and the best score so far.</summary>
static class Panels
{
    public static SceneObject Information(InformationCard card) => new("Information", active: false)
    {
        Ui.Dimmed(),
        new Panel(860, 440, card.Title.Now, Lake),
        new PopIn(),
        new SpokenText(card.Text.Now),
        new Prop(House.Window(Named.Person(card.Figure)! with { Mood = Mood.Happy }, ""), at: (-235, 6), scale: 1.15f),
        new Prop(Signs.Of(card.Sign), at: (175, -112), scale: 1.25f) { new PopIn(0.5f) },
        new SceneObject("Text", at: (175, 62)) { new Label(card.Text.Now, Ui.Reading(420, 34)) },
        new WayOn(() => JDP_UIController.Instance.closeBox(), at: Place.BottomRight(60, 12), radius: 60),
    };

    /// <summary>Some of them lean out of their windows and laugh.</summary>
    public static SceneWindow Glad(Speaker[] people, params int[] who) => EndPanel.Window(
    [
        new Prop(House.Front, at: (0, 20), scale: 0.7f),
        .. who.Select((person, i) => new Prop(Pictures.Glad(people[person]), at: ((i - (who.Length - 1) / 2f) * 190, 4), scale: 0.68f)
        {
            new PopIn(0.3f + i * 0.25f),
        }),
    ]);

    public static SceneObject Score(Label record) => new("Score box", active: false)
    {
        Ui.Dimmed(),
        new Panel(560, 360),
        new PopIn(seconds: 0.3f),
        new Prop(Ui.Seal(Icon.Trophy, Sun, radius: 56), at: (-68, 72)), new Prop(Ui.Star, at: (68, 70), scale: 1.7f) { new Sway(5) },
        new SceneObject("Record", at: (0, -30)) { record },
        new SceneObject("Go on", at: Place.Bottom(30))
        {
            new RoundButton(Icon.Play, Olive, () => JDP_UIController.Instance.showScore(), radius: 56) { Key = Key.Escape },
        },
    };
}
