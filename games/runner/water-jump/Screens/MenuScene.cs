/*
 * Builds the menu: Kiro and the boat ride on one gently moving lake, with the shark's shadow
 * below, and the start button leads to "Tutorial".
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro stands on the water, and a shadow glides by below him.</summary>
static class MenuScene
{
    /// <summary>
    /// Public because the tutorial plays the same clip.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 2, Lead: "clarinet"));

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0.3f, horizon: -40, Pictures.Lake);
        var kiro = new Person(Cast.Kiro, scale: 1.6f, gesture: Gesture.Cheer);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.55f) }, x: -420, layer: 1);
        // Layer 3 against the boat's layer 1 keeps Kiro and the distant boat on different waves.
        sea.Carry(kiro, x: 330, layer: 3, draught: 4, width: 110);
        scene.Add(
            new Prop(Pictures.Lake), sea,
            new Prop(Pictures.WholeShark, at: (230, -270)) { Alpha = 0.7f },
            new StartMenu(new JAA1_MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
    }
}
