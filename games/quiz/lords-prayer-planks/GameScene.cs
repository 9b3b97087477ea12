namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Above the verse, below it two ropes with planks, and Jesus who kneels between his friends.</summary>
static class GameScene
{
    /// <summary>Sixteen seconds from edge to edge.</summary>
    const float Speed = 80, Edge = 820;

    /// <summary>The trunks are behind the planks, so that they hide no word.</summary>
    const int InFront = 901;

    /// <summary>There the hand hides neither picture nor word.</summary>
    static readonly Vector2 besideSign = new(66, -6);

    static readonly float[] ropes = [166, 6];

    public static void Build(Scene scene)
    {
        HeartRow hearts = TopRow.Hearts(JEO2_GameController.Hearts);
        var board = new VerseBoard();
        SceneObject quiet = new("Quiet", order: InFront + 2, active: false) { new Curtain(Clear(Mix(Sun, Milk, 0.5f), 0.5f)) { Touchable = false }, new Prop(Pictures.PrayerLight) };
        var game = new JEO2_GameController(board, hearts) { m_blackLayer = quiet };
        SceneObject Plank(int rope, float x, bool isSpecial = false)
        {
            float way = rope == 1 ? -1 : 1;
            var plank = new JEO2_PlankController(game, Speed * way, Edge * way, isSpecial);
            game.Planks.Add(plank);
            return new SceneObject("Hanging", at: (x, ropes[rope])) { plank };
        }
        bool Sings() => !game.m_changingLevel;
        var jesus = new Person(Cast.Jesus, at: (0, -344), scale: 1.2f, Gesture.Kneel, also: [Garden.Praying]);
        jesus.Add(new EachFrame(() => jesus.View.Do(Sings() ? Gesture.Kneel : Garden.Praying)));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Garden.Music), new SoundWhile(Sounds.Effect("birds"), Sings) { Volume = 0.5f } },
            Garden.Land(() => game.Progress),
            new SceneObject("Ropes", order: InFront) { ropes.Select(y => new Prop(Pictures.Rope, at: (0, y))) },
            new SceneObject("Planks", order: InFront + 1) { Plank(0, -411), Plank(1, 470), Plank(0, -1), Plank(1, -77), Plank(0, 409), Plank(1, -623), Plank(0, Edge - 1, isSpecial: true) },
            quiet,
            new SceneObject("People", order: InFront + 3)
            {
                Garden.Bird(Animals.Dove, new(-170, -330), Sings), Garden.Bird(Animals.Sparrow, new(170, -330), Sings, left: true),
                jesus,
                new Person(Cast.Peter, at: (-340, -344), scale: 1.1f, Gesture.Kneel), new Person(Cast.John, at: (340, -344), scale: 1.1f, Gesture.Kneel),
            },
            Garden.Trunks(),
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
