/*
 * Lays clock and buttons over the game; HUDController takes the presses, and Lookout decides which
 * hint is seen.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>Clock and buttons; it is there while the child plays.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        var time = new Label("", Plate.Style);
        var hud = new HUDController { m_timerText = time };
        // Farther off than Near, the hint points along the way; from Near inwards the button that
        // lowers the ring is pointed out instead. With no way there is neither.
        var buttons = new Arrows(hud.OnLeftButton, hud.OnRightButton, act: (Icon.Drop, hud.OnShootButton), helps: () => Lookout.Way is float way && MathF.Abs(way) > Lookout.Near ? new Vector2(way, 0) : default);
        SceneObject lower = buttons.Child("Act")!, help = new("Help to lower");
        lower.Add(new Prop(Pictures.Buoy, scale: 0.8f));
        help.Add(new PressHere(first: 0.5f) { { lower, () => Lookout.Way is float way && MathF.Abs(way) <= Lookout.Near } });
        scene.Add(new Canvas("Hud") { new SceneObject("Controls") { hud }, TopRow.Clock(time), buttons, help });
    }
}
