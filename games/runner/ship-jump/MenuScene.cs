/*
 * Builds the menu's storm with a torn ship and its crew of three, and gives the start menu its
 * music and the name of the scene to go to.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The ship rides high on the waves.</summary>
static class MenuScene
{
    /// <summary>
    /// The same tune as in the game, but slower: pace 0.95 against 1.08 there.
    /// </summary>
    static readonly AudioClip music = Sounds.Music("victory", new Dress(Shift: -3, Pace: 0.95, Lead: "horn"));

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0.6f, horizon: -40, Pictures.StormSky, Daylight.Storm);
        sea.Carry(new Boat(Hull.Ship, Cast.Peter, Cast.Kiro, Cast.Andrew) { Scale = new(0.95f), IsTorn = true }, x: 90);
        JAT2_MainMenu menu = new() { m_nextScene = "Game", m_soundTrack = music };
        scene.Add(new Prop(Pictures.StormSky), new Prop(StormClouds.Near, at: (-380, 250)), new Prop(StormClouds.Dark, at: (420, 290)), sea, new StartMenu(menu));
    }
}
