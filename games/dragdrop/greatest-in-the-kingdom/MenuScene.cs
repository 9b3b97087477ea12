using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>King and child stand on the bench: who is the greatest?</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Room),
        new Person(Peoples[0].Figurine.Person, at: (-400, -300), scale: 2.1f),
        new Person(Peoples[^1].Figurine.Person, at: (390, -300), scale: 1.5f, Gesture.Wave),
        Workshop.Front(),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Workshop.Music }));
}
