namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The camel is saddled, the star waits.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 4, Lead: "ney"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Dunes") { Pictures.Layers.Select(layer => new Prop(layer)) },
        new Prop(Pictures.StarLight, at: (505, 140)) { new Sway(3, 7) },
        new Prop(Pictures.Star, at: (505, 140), scale: 1.6f) { new Sway(2, 4) },
        new Prop(Pictures.Tent, at: (440, -250), scale: 1.7f),
        new SceneObject("Kiro", at: (-360, -320), scale: 1.9f) { Pictures.Kiro.View() },
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));
}
