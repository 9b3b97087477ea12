/*
 * Builds the page shown before a level: a small window in which props and a pointing or carrying
 * hand act out the task, beside the level's text. Closing the page calls Begin, which removes the
 * scene and lets the clock run.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>What a level asks for. The clock runs when its page is closed.</summary>
static class Tutorials
{
    /// <summary>
    /// Where a carried seed is let go, just above the rim: -112 + 134 + 8 = 30.
    /// </summary>
    const float Ground = -112, Mouth = Ground + Pictures.VaseHeight + 8;

    public static void Build(Scene scene, int level)
    {
        void Begin()
        {
            // The name must match the one the scene is listed under, such as Tutorial0.
            Scenes.Remove($"Tutorial{level}");
            PDT1_Clock.Found?.UnpauseTimer();
        }
        Kind red = Kind.All[0], blue = Kind.All[1], orange = Kind.All[2];
        // In level 0 the blue seed goes to x = 60, where the blue vase stands, so the example
        // shows matching colours.
        SceneObject[] show = level switch
        {
            0 => [Seed(red, -310), Empty(blue, 60), Empty(red, 260), TutorialPage.Carry(Seed(blue, -190), new(60, Mouth))],
            1 => [Vase(red, -270, Pictures.Sprout), Nuva(-70),
                TutorialPage.LeadsTo((80, 0)), Vase(red, 250, red.Flower, 0.9f), new("Hand") { new PointingHand(new Vector2(-250, 12)) }],
            _ => [Vase(orange, -100, Pictures.Sprout), Nuva(60),
                TutorialPage.LeadsTo((170, 0), 0.7f), Vase(orange, 300, orange.Flower, 0.9f), TutorialPage.Carry(Seed(orange, -310), new(-100, Mouth))],
        };
        // The board is put first, as the background for the rest.
        scene.Add(new Canvas { new TutorialPage(Texts.Get($"level.{level}"), Begin, say: null, TutorialPage.Window([new Prop(Pictures.Board), .. show])) });
    }

    static Prop Empty(Kind kind, float x) => new(kind.Vase, at: (x, Ground));

    static Prop Seed(Kind kind, float x) => new(kind.Seed, at: (x, 0), scale: 0.85f);

    static SceneObject Vase(Kind kind, float x, Picture plant, float scale = 1) => new("Vase", at: (x, Ground), scale)
    {
        new Prop(plant, at: (0, Pictures.VaseHeight - 12)), new Prop(kind.Vase),
    };

    static Person Nuva(float x) => new(Cast.Nuva, at: (x, Ground), scale: 1.25f, Gesture.Pour, facesLeft: false);
}
