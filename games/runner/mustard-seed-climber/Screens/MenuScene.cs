/*
 * Fills the menu scene in one call: sky and farm, the trunk with a twig, the bed with the two
 * birds, Grumo and Nuva below it, and the start menu. The menu's controller gets "Tutorial" as its
 * next scene and Music as its sound track. Music is a static field, so the clip is made once,
 * however often Build runs.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>At the foot of the tree. Up there is a nest, and Nuva wants to go there; Grumo too.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 5, Pace: 1.08, Lead: "kalimba"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Heights.Day), new Prop(Heights.Farm, at: (-250, -250), scale: 1.15f),
        new SceneObject("Tree", at: (600, 0)) { new Prop(Growing.Trunk, scale: 1.15f), new Prop(Growing.LeftTwig, at: (-190, 0), scale: 1.1f) },
        LastPicture.Bed(new(420, 70), 0.82f, new SceneObject("Birds")
        {
            new SceneObject("Dove", at: (-70, -16), scale: 1.1f) { new AnimalView(Animals.Dove) },
            new SceneObject("Sparrow", at: (74, -8), scale: 1.1f) { new AnimalView(Animals.Sparrow) { FacesLeft = true } },
        }),
        new SceneObject("Grumo", at: (-330, -320), scale: 1.5f) { new AnimalView(Animals.Grumo) },
        new Person(Cast.Nuva, at: (90, -330), scale: 1.75f, Gesture.Cheer, facesLeft: false),
        new StartMenu(new GM1_MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
}
