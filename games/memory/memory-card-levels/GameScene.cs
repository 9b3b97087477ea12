/*
 * Assembles the scene around the controller, which gets the clock, the friend and the flowers. The
 * garden asks it for Progress through a delegate, so the tomb follows the game.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>The garden, which stays from level to level; boards, previews and results come over it.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var clock = new Label("05:00", Plate.Style);
        Person kiro = new(Cast.Kiro, at: (96, -345), scale: 1.15f, Gesture.Sit, also: [Gesture.Hop, Gesture.Cheer]);
        // Shared by the controller and the garden: with two instances, the flowers opened wouldn't
        // be those on the stone.
        var flowers = new Flowers();
        var game = new JRL1_GameController
        {
            m_timerText = clock, m_wrong = Sounds.Effect("wrong"), m_right = Sounds.Effect("right"), friends = [kiro.View], Flowers = flowers,
        };
        scene.Add(
            new SceneObject("Game") { game, new BackgroundMusic(Garden.Music) },
            Garden.View(() => game.Progress, flowers),
            kiro,
            new Canvas { TopRow.Clock(clock), TopRow.Pause("Game") });
    }
}
