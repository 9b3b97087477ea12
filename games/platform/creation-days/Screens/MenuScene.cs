namespace Kelmo.Games.ACriacao2;

/// <summary>Light comes over the dark water while Kiro rides on the cloud whale.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -2, Pace: 1.04, Lead: "marimba"));

    public static void Build(Scene scene) => scene.Add(
        new Panorama(Worlds.Heaven),
        new SceneObject("Journey") { new WhenShown(AC2_GameController.SetLevelStart), new EachFrame(() => Camera.Position += new Vector2(60 * Time.Delta, 0)) },
        new Canvas
        {
            new SceneObject("Whale", at: (20, -196))
            {
                new Swing { Vertical = 16, Frequency = 1.1f },
                new Person(Cast.Kiro, at: (-200, 4), scale: 1.4f, Gesture.Cheer, facesLeft: false),
                new Prop(Pictures.SmallSpout, at: (96, 66)), new Prop(Pictures.CloudWhale, scale: 1.05f),
            },
        },
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = music }));
}
