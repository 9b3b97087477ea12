/*
 * Sets the menu scene: the town, Nuva, the master and a flowering vase for each colour, then the
 * start menu, which leads to "Game0" and shares the game's music.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The master's roof in the morning: Nuva waits with her can among the vases.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        scene.Add(
            new Prop(Pictures.Town),
            new Person(Cast.Nuva with { InRight = Held.WateringCan, Stance = Pose.Hold }, at: (-330, -190), scale: 1.9f),
            new Person(Cast.Master, at: (330, -180), scale: 1.6f, Gesture.Wave));
        // Indexes 0 to 3 give x -450, -150, 150 and 450.
        foreach (Kind kind in Kind.All)
            scene.Add(new SceneObject("Vase", at: (-450 + kind.Index * 300, -330), scale: 1.25f)
            {
                new Prop(kind.Flower, at: (0, Pictures.VaseHeight - 12)), new Prop(kind.Vase),
            });
        scene.Add(new StartMenu(new MenuController { m_nextScene = "Game0", m_soundTrack = GameScene.Music }));
    }
}
