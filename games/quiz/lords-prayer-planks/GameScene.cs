namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>
/// A rope with planks, from the second verse on two, and a beam with the verse and its holes. On it Jesus and his friends kneel
/// before the sun.
/// </summary>
sealed class GameScene
{
    const float Speed = 84, Edge = 820, UpperRope = 262, LowerRope = 110, LargePlank = 1.1f, SmallPlank = 0.82f;

    /// <summary>The second rope comes down, and all make room for it.</summary>
    const float RopeSeconds = 1.2f;

    const int InFront = 901;

    /// <summary>There the hand hides neither picture nor word.</summary>
    static readonly Vector2 besideSign = new(66, -6);

    readonly HeartRow hearts = TopRow.Hearts(JEO2_GameController.Hearts);
    readonly VerseBoard board = new();
    readonly SceneObject quiet = new("Quiet", order: InFront + 2, active: false)
    {
        new Curtain(Clear(Mix(Sun, Milk, 0.5f), 0.5f)) { Touchable = false }, new Prop(Pictures.PrayerLight),
    };
    readonly JEO2_GameController game;
    readonly SceneObject[] upper, lower;
    readonly SceneObject lowerRope, people;

    GameScene()
    {
        game = new(board, hearts) { m_blackLayer = quiet, OnNextVerse = HangSecondRope };
        upper = [Plank(-492), Plank(-164), Plank(164), Plank(492), Plank(Edge - 1, isSpecial: true)];
        game.Planks.AddRange(upper.Select(it => it.Get<JEO2_PlankController>()));
        lower = [Plank(-330, way: -1), Plank(330, way: -1)];
        lowerRope = Rope("Lower rope", LowerRope, lower);
        lowerRope.Active = false;
        people = People();
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Garden.Music), new SoundWhile(Sounds.Effect("birds"), Sings) { Volume = 0.5f } },
        Garden.Land(() => game.Progress),
        Rope("Upper rope", UpperRope, upper), lowerRope,
        quiet, people,
        new("First word", order: InFront + 10) { new IdleHelp(ShowFirstWord) { Runs = () => game.IsPlaying && !game.HasCaught } },
        new("Help", order: InFront + 10)
        {
            IdleHelp.HowToChoose(
                game.WordPlanks.Select(plank => plank.Board), () => game is { IsPlaying: true, HasCaught: true } && game.RightPlanks.Any(),
                right: () => game.RightPlanks.FirstOrDefault()?.Board),
        },
        new Canvas { board, new SceneObject("Game") { game }, TopRow.Pause("Game"), hearts },
    ];

    /// <summary>While a verse is prayed the birds are silent, and all close their eyes.</summary>
    bool Sings() => !game.m_changingLevel;

    SceneObject Plank(float x, bool isSpecial = false, float way = 1) =>
        new("Hanging", at: (x, 0), LargePlank) { new JEO2_PlankController(game, Speed * way, Edge * way, isSpecial) };

    static SceneObject Rope(string name, float y, SceneObject[] planks) => new(name, at: (0, y), order: InFront + 1) { new Prop(Pictures.Rope), planks };

    SceneObject People()
    {
        var jesus = new Person(Cast.Jesus, at: (0, -150), scale: 1.25f, Gesture.Kneel, also: [Garden.Praying]);
        jesus.Add(new EachFrame(() => jesus.View.Do(Sings() ? Gesture.Kneel : Garden.Praying)));
        return new("People", order: InFront + 3)
        {
            new Person(Cast.Peter, at: (-300, -150), scale: 1.15f, Gesture.Kneel),
            new Person(Cast.Kiro, at: (300, -150), scale: 1.22f, Gesture.Kneel, facesLeft: true),
            jesus,
        };
    }

    void HangSecondRope()
    {
        if (lowerRope.Active) return;
        lowerRope.Active = true;
        lowerRope.Y = Camera.ScreenSize.Y;
        lowerRope.MoveTo(new(0, LowerRope), RopeSeconds, Ease.OutQuad);
        game.Hang(lower.Select(it => it.Get<JEO2_PlankController>()));
        foreach (SceneObject plank in upper.Concat(lower)) plank.ScaleTo(SmallPlank, RopeSeconds);
        people.ScaleTo(0.78f, RopeSeconds);
        people.MoveTo(new(0, -80), RopeSeconds);                      // they kneel behind the beam
    }

    /// <summary>The one example: a gap hops, and a hand taps the plank that has the same picture.</summary>
    PointingHand? ShowFirstWord()
    {
        if (game.RightPlanks.MinBy(plank => MathF.Abs(plank.Object.X)) is not JEO2_PlankController right) return null;
        board.Beckon(right.Word);
        return new PointingHand(new Vector2[1]) { Moving = () => [Room.MiddleOf(right.Board) + besideSign] };
    }
}
