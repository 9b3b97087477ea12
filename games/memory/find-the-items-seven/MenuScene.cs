namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>First sun at the gate. Kiro looks for the little dog, which looks for somebody else.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Jericho.Gate),
        new SceneObject("Camel", at: (20, -130), scale: 1.2f) { Animals.Camel.View() }, new SceneObject("Camel", at: (250, -120), scale: 1.2f) { Animals.Camel.View(flip: true) },
        new Person(Cast.Kiro, at: (-400, -330), scale: 2, Gesture.Think),
        new SceneObject("Dog", at: (430, -325), scale: 2) { new AnimalView(Animals.Dog) },
        new Prop(Pictures.Sack, at: (580, -350), scale: 1.9f),
        new StartMenu(new MenuController { m_soundTrack = Pictures.Song, m_showsLoading = true }));
}
