namespace Kelmo.Games.BatismoNuva;

/// <summary>The ostrich can't wait.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("desert", new Dress(Shift: -3, Lead: "ney"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Desert.Sky), new Prop(Pictures.Desert.Far), new Prop(Pictures.Desert.Middle), new Prop(Pictures.Desert.Near), new Prop(Pictures.Ground),
        new Prop(Pictures.Cactus, at: (420, -170), scale: 1.7f),
        new SceneObject("Nuva", at: (-330, -300), scale: 1.9f) { Pictures.Nuva.Moving(seconds: 0.7f) },
        new Foreground(Front.Thorns, Corner.Right, size: 0.6f),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));
}
