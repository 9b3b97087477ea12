namespace Kelmo.Games.JovemRico;

/// <summary>Jesus asks, and two pictures answer: Kiro gives the money away and stays with him, or he keeps it and is alone.</summary>
static class QuestionScene
{
    const float Ground = -150, SecondsOfReply = 3, SecondsOfNo = 0.1f;

    public static void Build(Scene scene)
    {
        var answer = new FirstOnly();
        var sign = new SpokenSign();
        SceneObject yes = null!, no = null!;
        yes = Choice("Yes", -300, () => Answer(yes, no, "HappyKiro", SecondsOfReply, Texts.Get("yes")),
            new Prop(Scenery.RoadWithWell.In(Daylight.Dawn), scale: 0.56f),
            new Person(Cast.Jesus, at: (-150, Ground), scale: 1.15f, Gesture.Glad, facesLeft: false),
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (-10, Ground), scale: 1.1f, Gesture.Wave, facesLeft: false),
            new Prop(Pictures.Bag, at: (74, Ground + 30), scale: 0.7f),
            new Person(Cast.Crowd[4], at: (160, Ground), scale: 1.05f, Gesture.Cheer));
        no = Choice("No", 300, () => Answer(no, yes, "SadKiro", SecondsOfNo, null),
            new Prop(Scenery.PalaceGarden.In(Daylight.Night), scale: 0.56f),
            new Prop(Pictures.Heap, at: (-150, Ground), scale: 1.5f),
            new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (10, Ground), scale: 1.1f, Gesture.Sit),
            new Prop(Pictures.Bag, at: (80, Ground), scale: 1.3f));
        scene.Add(
            new Panorama(Pictures.Roofs.In(Daylight.Evening)),
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("praise", new Dress(Shift: -3, Pace: 0.9f, Lead: "harp"))) },
            new Canvas { new WhenShown(() => sign.Show(Texts.Get("question"))), sign, TopRow.Home(), yes, no, new SceneObject("Help", order: 5) { IdleHelp.HowToChoose([yes, no], () => !answer.IsTaken) } });

        void Answer(SceneObject chosen, SceneObject other, string next, float seconds, string? reply)
        {
            if (!answer.Take()) return;
            chosen.PunchScale(new Vector2(0.06f), 0.4f);
            if (reply is not null)
            {
                sign.Show(reply);
                other.FadeTo(0.25f, 0.3f);
            }
            chosen.Later(seconds, () => Scenes.Load(next));
        }
    }

    static SceneObject Choice(string name, float x, Action choose, params SceneObject[] picture) => new(name, at: (x, -30))
    {
        new Image(Pictures.Card) { Touchable = true }, new Tap(choose), new SceneWindow(540, 400, picture),
    };
}
