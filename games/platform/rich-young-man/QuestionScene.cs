namespace Kelmo.Games.JovemRico;

/// <summary>Jesus asks, and two pictures answer: Kiro gives the money away and stays with him, or he keeps it and is alone.</summary>
sealed class QuestionScene
{
    const float Ground = -200, Large = 1.4f;

    readonly SpokenSign sign = new();
    readonly OJR_YesNoController answer;
    readonly SceneObject yes, no;

    QuestionScene()
    {
        yes = Giving();
        no = Keeping();
        answer = new(sign, yes, no);
    }

    public static void Build(Scene scene) => scene.Add(new QuestionScene().All());

    SceneObject[] All() =>
    [
        new Panorama(Pictures.Roofs.In(Daylight.Evening)),
        new SceneObject("Music") { new BackgroundMusic(Sounds.Music("praise", new Dress(Shift: -3, Pace: 0.9f, Lead: "harp"))) },
        new Canvas
        {
            new WhenShown(() => sign.Show(Texts.Get("question"))), sign, TopRow.Home(),
            new SceneObject("Answer") { answer }, yes, no,
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose([yes, no], () => !answer.IsGiven) },
        },
    ];

    static SceneObject Choice(string name, float x, Action choose, SceneObject[] picture) => new(name, at: (x, -56))
    {
        new Image(Pictures.Card) { Touchable = true }, new Tap(choose), new SceneWindow(574, 484, picture), new Gleams(),
    };

    SceneObject Giving() => Choice("Yes", -314, () => answer.KiroSaidYes(),
    [
        new Prop(Scenery.RoadWithWell.In(Daylight.Dawn), scale: 0.7f),
        new Person(Cast.Jesus, at: (-198, Ground + 16), scale: Large, Gesture.Glad, facesLeft: false),
        new Person(Cast.PoorWoman, at: (206, Ground + 16), scale: Large, Gesture.Cheer),
        new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (-62, Ground), scale: Large, Gesture.Point, facesLeft: false),
        new Prop(Pictures.Bag, at: (54, Ground - 10), scale: 1.1f),
        Gift(),
    ]);

    SceneObject Keeping() => Choice("No", 314, () => answer.KiroSaidNo(),
    [
        new Prop(Scenery.PalaceGarden.In(Daylight.Night), scale: 0.7f),
        new Prop(Pictures.Heap, at: (-180, Ground), scale: 2.1f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (0, Ground), scale: Large, Gesture.Sit),
        new Prop(Pictures.Bag, at: (150, Ground), scale: 2.3f),
    ]);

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

    /// <summary>As long as the pointer is over it, its edge shines.</summary>
    sealed class Gleams : Component, IHoverable
    {
        readonly SceneObject light = new Prop(Pictures.Gleam, name: "Gleam", active: false);

        public void OnEnter(Pointer pointer) => light.Active = true;

        public void OnLeave(Pointer pointer) => light.Active = false;

        protected override void OnCreated() => Object.Add(light);
    }
}

/// <summary>What his answer brings about. The first one counts.</summary>
public sealed class OJR_YesNoController(SpokenSign sign, SceneObject yes, SceneObject no) : Component
{
    const float SecondsOfReply = 3, SecondsOfNo = 0.1f;

    readonly FirstOnly answer = new();

    public bool IsGiven => answer.IsTaken;

    public void KiroSaidYes()
    {
        if (!answer.Take()) return;
        Press(yes);
        sign.Show(Texts.Get("yes"));
        no.FadeTo(0.25f, 0.3f);
        Object.Add(new OJR_FinalPartCanvas(sign, SecondsOfReply, "HappyKiro"));
    }

    public void KiroSaidNo()
    {
        if (!answer.Take()) return;
        Press(no);
        Object.Later(SecondsOfNo, () => Scenes.Load("SadKiro"));
    }

    static void Press(SceneObject chosen) => chosen.PunchScale(new Vector2(0.06f), 0.4f);
}
