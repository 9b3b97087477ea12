namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Above the verse, below it three ropes with planks, and Jesus who kneels among his friends.</summary>
static class GameScene
{
    /// <summary>Sixteen seconds from edge to edge.</summary>
    const float Speed = 80, Edge = 820;

    /// <summary>The trunks are behind the planks, so that they hide no word.</summary>
    const int InFront = 901;

    static readonly float[] ropes = [194, 82, -30];

    public static void Build(Scene scene)
    {
        HeartRow hearts = TopRow.Hearts(JEO2_GameController.Hearts);
        var board = new VerseBoard();
        SceneObject quiet = new("Quiet", order: InFront + 2, active: false) { new Curtain(Clear(Night, 0.4f)) { Touchable = false } };
        var game = new JEO2_GameController(board, hearts) { m_blackLayer = quiet };
        SceneObject Plank(int rope, float x, bool isSpecial = false)
        {
            float way = rope == 1 ? -1 : 1;
            var plank = new JEO2_PlankController(game, Speed * way, Edge * way, isSpecial);
            game.Planks.Add(plank);
            return new SceneObject("Hanging", at: (x, ropes[rope])) { plank };
        }
        bool Sings() => !game.m_changingLevel;
        var jesus = new Person(Cast.Jesus, at: (0, -372), scale: 1.5f, Gesture.Kneel, also: [Garden.Praying]);
        jesus.Add(new EachFrame(() => jesus.View.Do(Sings() ? Gesture.Kneel : Garden.Praying)));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Garden.Music), new SoundWhile(Sounds.Effect("birds"), Sings) { Volume = 0.5f } },
            Garden.Land(() => game.Progress),
            new SceneObject("Ropes", order: InFront) { ropes.Select(y => new Prop(Pictures.Rope, at: (0, y))) },
            new SceneObject("Planks", order: InFront + 1) { Plank(0, -330), Plank(0, 220), Plank(0, Edge - 1, isSpecial: true), Plank(1, -260), Plank(1, 560), Plank(2, -400), Plank(2, 420) },
            quiet,
            new SceneObject("People", order: InFront + 3)
            {
                Garden.Bird(Animals.Dove, new(-215, -335), Sings), Garden.Bird(Animals.Sparrow, new(215, -335), Sings, left: true),
                jesus,
                new Person(Cast.Peter with { InRight = null }, at: (-420, -520), scale: 1.75f, Gesture.StandBehind), new Person(Cast.John with { InRight = null }, at: (420, -510), scale: 1.7f, Gesture.StandBehind),
            },
            Garden.Trunks(),
            new SceneObject("Help", order: InFront + 10) { IdleHelp.HowToChoose(game.Planks.Where(plank => !plank.IsSpecial && !plank.m_isFalling).Select(plank => plank.Board), () => game.IsPlaying) },
            new Canvas { board, new SceneObject("Game") { game }, TopRow.Pause("Game"), hearts });
    }
}
