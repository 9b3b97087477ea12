namespace Kelmo.Games.JovemRico;

/// <summary>Kiro on the roof, with more money than he can carry.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 3, Pace: 0.97f, Lead: "harp"));

    public static void Build(Scene scene) => scene.Add(
        new Panorama(Pictures.Roofs),
        new Prop(Pictures.Roof(16, 2, isLate: false), at: (-640, -230)),
        new Prop(Pictures.Heap, at: (330, -228), scale: 2.4f),
        new Prop(Pictures.Heap, at: (470, -240), scale: 1.7f),
        new Prop(Pictures.Bag, at: (-420, -232), scale: 2.6f),
        new Person(Cast.Kiro, at: (-215, -234), scale: 1.75f, Gesture.Cheer, facesLeft: false),
        new Foreground(Front.Curtain, Corner.Left),
        new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("Tutorial")) },       // it lies over the game at once
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));
}
