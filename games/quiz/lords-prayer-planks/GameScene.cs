namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>A rope with planks, and a beam with the verse and its holes. On it Jesus and his friends kneel before the sun.</summary>
static class GameScene
{
    const float Speed = 84, Edge = 820, RopeAt = 262, PlankSize = 1.1f;

    const int InFront = 901;

    /// <summary>There the hand hides neither picture nor word.</summary>
    static readonly Vector2 besideSign = new(66, -6);

    public static void Build(Scene scene)
    {
        HeartRow hearts = TopRow.Hearts(JEO2_GameController.Hearts);
        var board = new VerseBoard();
        SceneObject quiet = new("Quiet", order: InFront + 2, active: false) { new Curtain(Clear(Mix(Sun, Milk, 0.5f), 0.5f)) { Touchable = false }, new Prop(Pictures.PrayerLight) };
        var game = new JEO2_GameController(board, hearts) { m_blackLayer = quiet };
        SceneObject Plank(float x, bool isSpecial = false)
        {
            var plank = new JEO2_PlankController(game, Speed, Edge, isSpecial);
            game.Planks.Add(plank);
            return new SceneObject("Hanging", at: (x, RopeAt), PlankSize) { plank };
        }
        bool Sings() => !game.m_changingLevel;
        var jesus = new Person(Cast.Jesus, at: (0, -150), scale: 1.25f, Gesture.Kneel, also: [Garden.Praying]);
        jesus.Add(new EachFrame(() => jesus.View.Do(Sings() ? Gesture.Kneel : Garden.Praying)));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Garden.Music), new SoundWhile(Sounds.Effect("birds"), Sings) { Volume = 0.5f } },
            Garden.Land(() => game.Progress),
            new SceneObject("Ropes", order: InFront) { new Prop(Pictures.Rope, at: (0, RopeAt)) },
            new SceneObject("Planks", order: InFront + 1) { Plank(-492), Plank(-164), Plank(164), Plank(492), Plank(Edge - 1, isSpecial: true) },
            quiet,
            new SceneObject("People", order: InFront + 3)
            {
                new Person(Cast.Peter, at: (-300, -150), scale: 1.15f, Gesture.Kneel), new Person(Cast.Kiro, at: (300, -150), scale: 1.22f, Gesture.Kneel, facesLeft: true), jesus,
            },
            FirstWord(game, board),
            new SceneObject("Help", order: InFront + 10) { IdleHelp.HowToChoose(game.Planks.Where(plank => !plank.IsSpecial && !plank.m_isFalling).Select(plank => plank.Board), () => game.IsPlaying && game.HasCaught) },
            new Canvas { board, new SceneObject("Game") { game }, TopRow.Pause("Game"), hearts });
    }

    /// <summary>The one example: a gap hops, and a hand taps the plank that has the same picture.</summary>
    static SceneObject FirstWord(JEO2_GameController game, VerseBoard board)
    {
        SceneObject help = new("First word", order: InFront + 10);
        help.Add(new IdleHelp(Show) { Runs = () => game.IsPlaying && !game.HasCaught });
        return help;

        PointingHand? Show()
        {
            if (game.Planks.Where(plank => !plank.IsSpecial && !plank.m_isFalling && plank.IsReadable && game.Lacks(plank.Word)).MinBy(plank => MathF.Abs(plank.Object.X)) is not JEO2_PlankController right) return null;
            board.Beckon(right.Word);
            return new PointingHand(new Vector2[1]) { Moving = () => [help.ToOwn(Room.MiddleOf(right.Board) + besideSign)] };
        }
    }
}
