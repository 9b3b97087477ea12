/*
 * Lays a canvas with two pages over the stormy sea, the first with both arrows beside Kiro, the
 * second with a rock and a lost heart.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>How to change lanes, and what to keep away from.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        // It has to exist before the pages, as each gets it in its constructor; only then can it
        // be given them.
        var tutorial = new JAT1_TutorialController();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("steer"),
                new Prop(RoundButton.Look(Icon.Up, Denim), at: (-280, 60)), new Prop(RoundButton.Look(Icon.Down, Denim), at: (-280, -60)), Kiro(0, -60)),
            new TutorialPage(tutorial, Texts.Get("avoid"), Kiro(-190, -60), new Prop(Pictures.Rock, at: (60, -50)), new Prop(Ui.LostHeart, at: (240, 0), scale: 1.6f)),
        ];
        scene.Add(new Prop(Scenery.StormySea), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Kiro(float x, float y) => new Boat(Hull.Rowing, Cast.Kiro) { Position = new(x, y) };
}
