/*
 * Sets up the playing screen from levels.json. The manager comes first, with the panels object
 * still empty; then the rounds, whose boards report to it; last the panels, whose buttons call it.
 * All() reads the rounds, so it runs on the finished instance: boards go into the scene, sentences
 * and panels into the canvas.
 */
namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>The wall in the moonlight, the lions before it.</summary>
sealed class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: -5, Pace: 0.88, Lead: "vibes"));

    /// <summary>
    /// The first wall alone starts active; Round.Show switches them afterwards.
    /// </summary>
    readonly SceneObject[] walls = [.. Pictures.Walls.Select((wall, i) => new Prop(wall) { Active = i == 0 })];
    readonly Lions lions = new();
    readonly Label clock = new("", Plate.Style);
    readonly Tally found = TopRow.Count(Pictures.Purring, goal: 2, format: "D2");
    readonly SceneObject panels = new("Panels", order: 2) { IsFarOff = true };
    readonly DCL_GameManager game;

    GameScene()
    {
        Level[] levels = GameFiles.Here.Json<Level[]>("levels.json");
        game = new()
        {
            Levels = levels, Panels = panels, alreadyFoundWordsUI = found, Lions = lions, timerText = clock,
            surgiuFraseNovaAC = Sounds.Effect("harp-up"), formouPalavraInteiraAC = Sounds.Effect("right"),
            completouFaseAC = Sounds.Effect("level-up"), gameOverAC = Sounds.Effect("time-up"),
            Gameplay1AC = Music, Gameplay2AC = Sounds.Music("desert", new Dress(Shift: -5, Pace: 0.88, Lead: "flute")),
        };
        // Walls are reused in turn: with three of them, level index 3 gets walls[0] again, and its
        // Show switches that same object. The first round's voice alone adds what to do.
        game.Rounds = [.. levels.Select((level, i) => new Round(level, game, walls[i % walls.Length], isFirst: i == 0))];
        panels.Add(PraisePanels.Build(levels, game));
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        .. walls,
        new Prop(Pictures.Floor, at: Place.Bottom(0)),
        new("Moonbeam", at: (230, 0)) { new Swing { Horizontal = 250, Frequency = 0.25f }, new Image(Pictures.Moonbeam) },
        .. game.Rounds.Select(round => round.Board),
        lions,
        new("Help", order: 5) { Help.Example(game), Help.Wanted(game) },
        new Canvas
        {
            new SceneObject("Game") { game },
            game.Rounds.Select(round => round.Sentence),
            TopRow.Pause("Gameplay"), TopRow.Clock(clock), found,
            panels,
        },
    ];
}
