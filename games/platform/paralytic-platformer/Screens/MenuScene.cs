/*
 * Builds the title picture: the friends run on the spot on a canvas while the camera moves past
 * the town, which makes them seem to travel. The start menu leads on to the tutorial.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The friends run, and the town goes by.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: -1, Lead: "flute"));

    public static void Build(Scene scene)
    {
        // Per second; multiplied by the frame's time, it gives the same pace at any frame rate.
        const float Speed = 300;
        Team team = Team.Now;
        var friends = new TeamView(team.Run);
        scene.Add(
            new Panorama(Vistas.Town),
            new SceneObject("Journey") { new EachFrame(() => Camera.Position += new Vector2(Speed * Time.Delta, 0)) },
            new Canvas
            {
                new SceneObject("Friends", at: Place.Bottom(34), scale: 2.3f) { friends, new Animator { { "Run", friends.Through(0.6f, team.Run) } } },
            },
            new Canvas { new Prop(Pictures.Canopy, at: Place.Top(0)) },
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = music }));
    }
}
