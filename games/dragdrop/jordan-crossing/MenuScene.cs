namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Joshua and a carrier wait at the river, which is full to the brim.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Camp(() => 0),
        new Person(Cast.Joshua, at: (-370, -290), scale: 1.75f, Gesture.Wave),
        new Person(Cast.StoneCarrier, at: (390, -290), scale: 1.7f),
        new Prop(Pictures.Ark, at: (0, -230), scale: 1.35f),
        Camp.Fire(at: (-150, -335), scale: 1.2f),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Camp.Music }));
}
