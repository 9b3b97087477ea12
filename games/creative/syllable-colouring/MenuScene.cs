/*
 * Builds the whole menu in a single Add: the garden with loom, carpet, figures and cat, and a
 * start menu whose controller names "Tutorial" as the next scene and takes GameScene's music.
 */
namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Delilah at her loom. Samson has fallen asleep.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Garden),
        new Prop(Pictures.Loom, at: (0, -40), scale: 0.86f),
        new Carpet(at: (0, -150), scale: 0.5f),
        new Person(Cast.Delilah, at: (-440, -330), scale: 1.9f, Gesture.Welcome),
        new Sleeper(at: (424, -280), scale: 1.6f),
        new WoolCat(Place.BottomRight(330, 14), scale: 1.3f),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = GameScene.Music }));
}
