/*
 * Puts the Galilee land in storm light, a sea that heaves at a constant 0.7 and one boat with
 * three people behind a start menu, whose controller names "Tutorial" as the next scene.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The boat is still on the beach, and the weather is coming.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("storm", new Dress(Shift: -2, Pace: 0.92f));

    static readonly Picture land = Scenery.Galilee.In(Daylight.Storm);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0.7f, horizon: -40, land, Daylight.Storm);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Kiro, Cast.Andrew), x: -40);
        scene.Add(new Prop(land), sea, new StartMenu(new JAT1_MenuController { m_nextScene = "Tutorial", m_soundTrack = music }));
    }
}
