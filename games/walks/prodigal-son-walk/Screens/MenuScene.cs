namespace Kelmo.Games.OFilhoProdigo;

/// <summary>He sets out, and the piglet wants to come too.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("desert", new Dress(Shift: 3, Pace: 0.92f, Lead: "guitar"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.RoadWithWell),
        new Person(Pictures.Son, at: (-270, -316), scale: 2.1f, Gesture.Run, facesLeft: false),
        new SceneObject("Piglet", at: (-500, -318), scale: 1.8f) { new AnimalView(Piglet.Look), new Swing { Vertical = 14, Frequency = 7 } },
        Weather.Wind(() => 0.4f, Carried.Dust),
        new StartMenu(new MenuController { m_nextScene = "FP2_Game", m_soundTrack = Music }));
}
