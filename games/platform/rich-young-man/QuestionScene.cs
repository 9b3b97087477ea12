namespace Kelmo.Games.JovemRico;

/// <summary>Jesus asks, and two pictures answer: Kiro gives the money away and stays with him, or he keeps it and is alone.</summary>
static class QuestionScene
{
    const float Ground = -200, Large = 1.4f, SecondsOfReply = 3, SecondsOfNo = 0.1f;

    public static void Build(Scene scene)
    {
        var answer = new FirstOnly();
        var sign = new SpokenSign();
        SceneObject yes = null!, no = null!;
        yes = Choice("Yes", -314, () => Answer(yes, no, "HappyKiro", SecondsOfReply, Texts.Get("yes")),
            new Prop(Scenery.RoadWithWell.In(Daylight.Dawn), scale: 0.7f),
            new Person(Cast.Jesus, at: (-198, Ground + 16), scale: Large, Gesture.Glad, facesLeft: false),
            new Person(Cast.Crowd[4], at: (206, Ground + 16), scale: Large, Gesture.Cheer),
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (-62, Ground), scale: Large, Gesture.Point, facesLeft: false),
            new Prop(Pictures.Bag, at: (54, Ground - 10), scale: 1.1f),
            Gift());
        no = Choice("No", 314, () => Answer(no, yes, "SadKiro", SecondsOfNo, null),
            new Prop(Scenery.PalaceGarden.In(Daylight.Night), scale: 0.7f),
            new Prop(Pictures.Heap, at: (-180, Ground), scale: 2.1f),
            new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (0, Ground), scale: Large, Gesture.Sit),
            new Prop(Pictures.Bag, at: (150, Ground), scale: 2.3f));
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

    /// <summary>Coin after coin flies out of his bag to her.</summary>
    static SceneObject Gift()
    {
        var coin = new Prop(Pictures.Coin, scale: 0.7f);
        return new SceneObject("Gift") { coin, new Retold(Give) };

        IEnumerator<Wait> Give()
        {
            while (true)
            {
                coin.Position = new Vector2(54, Ground + 90);
                coin.SlideTo(new Vector2(120, Ground + 190), 0.5f, Ease.OutQuad);
                yield return Wait.Seconds(0.5f);
                coin.SlideTo(new Vector2(190, Ground + 110), 0.4f, Ease.InQuad);
                yield return Wait.Seconds(0.6f);
            }
        }
    }

    static SceneObject Choice(string name, float x, Action choose, params SceneObject[] picture) => new(name, at: (x, -56))
    {
        new Image(Pictures.Card) { Touchable = true }, new Tap(choose), new SceneWindow(574, 484, picture), new Gleams(),
    };

    /// <summary>As long as the pointer is over it, its edge shines.</summary>
    sealed class Gleams : Component, IHoverable
    {
        readonly SceneObject light = new Prop(Pictures.Gleam, name: "Gleam", active: false);

        public void OnEnter(Pointer pointer) => light.Active = true;

        public void OnLeave(Pointer pointer) => light.Active = false;

        protected override void OnCreated() => Object.Add(light);
    }
}
