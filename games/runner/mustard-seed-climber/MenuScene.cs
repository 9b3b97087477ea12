/*
 * Sets up the start scene from props, Nuva and Grumo, with the start menu added last; its
 * controller names the tutorial as the next scene.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>In the evening at the foot of the tree, which ends somewhere above the clouds.</summary>
static class MenuScene
{
    /// <summary>
    /// The same piece, shift and lead as during the climb, only slower: 1.08 here, 1.16 there.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 5, Pace: 1.08, Lead: "kalimba"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Heights.Evening), new Prop(Heights.Farm, at: (190, -330), scale: 1.15f),
        new SceneObject("Tree", at: (-600, 0)) { new Prop(Growing.Trunk), new Prop(Growing.RightTwig, at: (196, 0), scale: 1.2f) },
        new Person(Cast.Nuva, at: (-404, -250), scale: 1.75f, Gesture.Climb),
        new SceneObject("Grumo", at: (-130, -340), scale: 1.7f) { new AnimalView(Animals.Grumo with { Mischief = Mischief.Sneak }) { FacesLeft = true } },
        new Prop(Growing.NearLeaves, at: (560, -300), flip: true),
        new StartMenu(new GM1_MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
}
