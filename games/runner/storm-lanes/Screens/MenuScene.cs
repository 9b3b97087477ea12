/*
 * Shows the start menu over a lake that heaves at a constant 0.7. The friends' boat is small, on
 * layer 1, and Kiro has a larger one to himself; the menu's controller names "Tutorial" as the
 * next scene.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The wind rises, and both boats are out already.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("storm", new Dress(Shift: -2, Pace: 0.92f));

    static readonly Picture land = Scenery.Galilee.In(Daylight.Evening);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0.7f, horizon: -40, land);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.6f) }, x: -400, layer: 1);
        sea.Carry(new Boat(Hull.Rowing, Cast.Kiro) { Scale = new(1.3f) }, x: 250);
        scene.Add(new Prop(land), sea, new StartMenu(new JAT1_MenuController { m_nextScene = "Tutorial", m_soundTrack = music }));
    }
}
