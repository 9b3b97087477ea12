/*
 * Fills the start screen with the yard, a partly filled vat, the waving owner and a menu that
 * leads to the tutorial.
 */
namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The owner beside the vat, in which Kiro stamps.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        // The level outlasts a change of scene, so without this a new game would go on from the
        // level last reached.
        TV2_GrapeManager.Forget();
        scene.Add(
            Yard.Land(),
            Yard.Vat(at: (20, -335), () => 0.7f, () => Plum),
            new Person(Cast.VineyardOwner, at: (-400, -310), scale: 1.5f, Gesture.Wave),
            new Prop(Kind.All[0].Barrel, at: (430, -330)),
            Yard.Leaves(),
            new StartMenu(new MenuController { m_nextScene = "TV2_Tutorial", m_soundTrack = Yard.Music }));
    }
}
