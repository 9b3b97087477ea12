namespace Kelmo.Games.OBomSamaritano2;

/// <summary>He looks out of a shadow, and a robber who looks the other way.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Pace: 0.86, Lead: "pizzicato"));

    public static void Build(Scene scene) => scene.Add(
        new Panorama(Pictures.Valley), new Prop(Pictures.RoadStrip, at: (0, 0)),
        Pictures.Hidden(at: (-330, -215), scale: 1.5f),
        new Prop(Pictures.Beam(Sun, 0.5f), at: (330, 0), scale: 1.6f),
        new Person(Pictures.Robber, at: (290, -225), scale: 1.45f, facesLeft: false),
        new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("OBS2_Tutorial")) },       // it lies over the game at once
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Music }));
}
