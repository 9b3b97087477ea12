namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The son on his way, and far off his father before the house.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: -2, Pace: 0.9f, Lead: "ney"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Hills), House(at: (330, -76), scale: 0.66f),
        new Person(Pictures.Son, at: (-260, -300), scale: 2.1f, Gesture.Walk, facesLeft: false),
        new Foreground(Front.Wheat, Corner.Right, Daylight.Noon, size: 0.9f),
        Weather.Wind(() => 0.3f, Carried.Leaves),
        new StartMenu(new MenuController { m_nextScene = "Story", m_soundTrack = Music }));

    /// <summary>The father looks out from his roof.</summary>
    public static SceneObject House(Place at, float scale) => new("House", at, scale)
    {
        new Prop(Pictures.Halo, at: (0, Pictures.RoofHeight + 50), scale: 1.2f),
        new Person(Cast.Father, at: (0, Pictures.RoofHeight - 8), scale: 0.72f, Gesture.Wave), new Prop(Pictures.House),
    };
}
