/*
 * Fills the menu with the village street, the running team and a StartMenu whose controller leads
 * on to the tutorial.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The friends run on the spot, and the town goes by.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: -1, Lead: "flute"));

    public static void Build(Scene scene)
    {
        // One TeamView serves twice, as the picture shown and as the source of the Animator's run.
        var friends = new TeamView();
        scene.Add(
            new Prop(Scenery.VillageStreet),
            new SceneObject("Friends", at: Place.Bottom(60), scale: 1.7f) { friends, new Animator { { "Run", friends.Through(0.6f, Team.Run) } } },
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = music }));
    }
}
