namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Joshua and a carrier wait at the river, which is full to the brim.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Camp(() => 0),
        new Person(Cast.Joshua, at: (-430, -290), scale: 1.75f, Gesture.Wave),
        new Person(Cast.StoneCarrier, at: (430, -290), scale: 1.7f),
        Camp.Ark(at: (5, -268), scale: 1.15f),
        Camp.Fire(at: (-225, -325), scale: 1.2f),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Camp.Music }));
}
