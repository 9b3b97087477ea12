/*
 * Puts the game's playing scene together. Crew and water are made first because the manager is
 * built from both, and then all three enter the scene. Help, the check for being stuck and the
 * button that explains all ask that one manager, so they follow the same game.
 */
namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>The boat with its side towards us, into which the name is cut, and below it the net with the letters.</summary>
static class GameScene
{
    /// <summary>
    /// The menu hands on this same clip as its sound track, so a change here is heard there too.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 2, Pace: 0.88, Lead: "guitar"));

    public static void Build(Scene scene)
    {
        var crew = new Crew();
        var water = new SceneObject("Water");
        var game = new GameManager(crew, water);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Music), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.35f } },
            new Prop(Pictures.Water),
            crew, water,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(game.LooseLetters, game.Boxes, () => game.IsPlaying), new Stuck(() => game.Found, () => game.IsPlaying) },
            new Canvas
            {
                new SceneObject("Game") { game },
                TopRow.Pause("Game"),
                new SceneObject("Explain", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.OnTutorialButtonClick, radius: 44) },
            });
    }
}
