/*
 * Builds the canvas of the play scene around one controller. The hearts, the clock's label and the
 * flash are made first, because the controller is given them and the canvas then shows the same
 * objects. The arrows send -1 or 1 to GetInputs, and the help picks its arrow by the sign of
 * Lookout.WayAround(), so 0 picks neither.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>Hearts, clock and the two arrows, one for each thumb.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(5);
        var flash = new Flash();
        var hud = new GM1_HudController { m_errors = hearts, m_text = time, Light = flash };
        SceneObject left = Arrow("Left", Place.BottomLeft(100, 100), Icon.Left, () => hud.GetInputs(-1));
        SceneObject right = Arrow("Right", Place.BottomRight(100, 100), Icon.Right, () => hud.GetInputs(1));
        scene.Add(new Canvas("Hud")
        {
            hud, TopRow.Pause("Game"), hearts, TopRow.Clock(time), left, right,
            new SceneObject("Help") { new PressHere(patience: 0.5f, notices: 0.8f) { { left, () => Lookout.WayAround() < 0 }, { right, () => Lookout.WayAround() > 0 } } },
            flash,
        });
    }

    static SceneObject Arrow(string name, Place at, Icon icon, Action go) => new(name, at)
    {
        new RoundButton(icon, Denim, go, radius: 76) { AtOnce = true, Sound = null },
    };
}
