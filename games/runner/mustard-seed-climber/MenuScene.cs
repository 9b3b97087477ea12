namespace Kelmo.Games.GraoMostarda1;

/// <summary>In the evening at the foot of the tree, which ends somewhere above the clouds.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 5, Pace: 1.08, Lead: "kalimba"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Heights.Evening), new Prop(Heights.Farm, at: (0, -330), scale: 1.9f),
        new SceneObject("Tree", at: (-330, 0)) { new Prop(Growing.Trunk), new Prop(Growing.LeftTwig, at: (-180, 0)), new Prop(Growing.RightTwig, at: (180, 0)) },
        new Person(Cast.Nuva, at: (-150, -170), scale: 1.4f, Gesture.Climb),
        new SceneObject("Grumo", at: (420, -330), scale: 1.5f) { new AnimalView(Animals.Grumo with { Mischief = Mischief.Sneak }) },
        new StartMenu(new GM1_MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
}
