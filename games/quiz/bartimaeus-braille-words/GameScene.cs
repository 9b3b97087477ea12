/*
 * Builds the scene in which the questions are played: the constructor makes the chart, mat,
 * panels, controller and reader and hands them to each other, and All sets them out in the scene.
 * Build makes a new instance each time, so the reader's HasShown starts false again. Two idle
 * hands take turns through ReadsChart: while it holds, only the one that looks up dots may run,
 * otherwise only the one that drags. It ends once the chart was shown or a place of the second
 * word is full.
 */
namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>Bartimaeus sits at the gate of Jericho with his mat before him, on which the tablets lie.</summary>
sealed class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 0, Pace: 0.95f, Lead: "oud"));

    readonly Label time = new("", Plate.Style), question = new("", new TextStyle(38, Cocoa, Weight.Bold) { Width = 740, Lines = 1 });
    readonly Image asked = new(Pictures.Asked(1));
    readonly SpokenText voice = new(), letter = new();
    readonly CCB2_BrailleController chart = new();
    readonly EndPanel[] answers;
    readonly Mat mat;
    readonly CCB2_GameController game;
    readonly ChartReader reader;

    GameScene()
    {
        mat = new(chart);
        // Answer runs here while game is still null. Its lambda reads the field only when next is
        // called; passing game.NextLevel directly would throw.
        answers = [.. Enumerable.Range(1, CCB2_GameController.Levels).Select(Answer)];
        game = new(mat) { m_clockText = time, m_questionObj = question, Asked = asked, Voice = voice, Letter = letter, m_successPanels = answers };
        reader = new(game, mat, chart);
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music), new SoundWhile(Sounds.Effect("crowd"), () => true) { Volume = 0.25f } },
        new Prop(Pictures.Town), mat.People,
        new Prop(Pictures.Carpet, at: Place.Bottom(-104)), mat, new SceneObject("Asked", at: (0, -98), order: 20) { asked },
        new SceneObject("Help", order: 40) { IdleHelp.HowToDrag(game.LooseLetters, FirstFree(), () => game.IsPlaying && !ReadsChart()) },
        new Canvas
        {
            new SceneObject("Game") { game, voice, letter },
            chart,
            new SceneObject("Question", at: Place.Top(56, -26)) { new Image(Pictures.Strip), question },
            new SceneObject("Say again", at: Place.Top(56, -432)) { voice.Button() },
            TopRow.Pause("Game"), TopRow.Clock(time),
            new SceneObject("Hint", at: (566, 30)) { new RoundButton(Icon.Bulb, Plum, game.LoadHints, radius: 44) },
            ReadingHelp(),
            answers,
        },
    ];

    /// <summary>The hand's example begins where one begins to read.</summary>
    IEnumerable<SceneObject> FirstFree() => game.Boxes.Where(box => !box.Get<DropPlace>().IsFull).Take(1);

    /// <summary>First a hand shows how dots are looked up.</summary>
    bool ReadsChart() => game.IsNewToChart && !reader.HasShown;

    /// <summary>Lies over the chart.</summary>
    SceneObject ReadingHelp()
    {
        // Made before its IdleHelp, because the hand's points are turned into this object's own
        // coordinates.
        var help = new SceneObject("Reading help");
        help.Add(new IdleHelp(() => reader.Hand(help)) { Runs = () => game.IsPlaying && ReadsChart() });
        return help;
    }

    /// <summary>
    /// Levels count from 1 and the controller takes the panel at m_level - 1, so the panels must
    /// stay in question order.
    /// </summary>
    EndPanel Answer(int level) => new(Texts.Get("right"), Texts.Get($"told.{level}"), next: () => game.NextLevel(), shows: Story.Told(level));
}
