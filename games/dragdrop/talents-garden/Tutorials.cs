namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>What a level asks for. The clock runs when its page is closed.</summary>
static class Tutorials
{
    const float Ground = -112;

    public static void Build(Scene scene, int level)
    {
        void Begin()
        {
            Scenes.Remove($"Tutorial{level}");
            PDT1_Clock.Found?.UnpauseTimer();
        }
        Kind red = Kind.All[0], blue = Kind.All[1], orange = Kind.All[2];
        SceneObject[] show = level switch
        {
            0 => [.. Pair(blue, -210), .. Pair(red, 190)],
            1 => [Vase(red, -270, Pictures.Sprout), new Prop(PointingHand.Look(pressing: true), at: (-262, -50)), Nuva(-70), TutorialPage.LeadsTo((80, 0)), Vase(red, 250, red.Flower, 0.9f)],
            _ => [new Prop(orange.Seed, at: (-320, 0), scale: 1.1f), TutorialPage.LeadsTo((-240, 0), 0.7f), Vase(orange, -100, Pictures.Sprout), Nuva(60), TutorialPage.LeadsTo((170, 0), 0.7f), Vase(orange, 300, orange.Flower, 0.9f)],
        };
        scene.Add(new Canvas { new TutorialPage(Texts.Get($"level.{level}"), Begin, say: null, TutorialPage.Window([new Prop(Pictures.Board), .. show])) });
    }

    /// <summary>A seed, and the vase to which it goes.</summary>
    static SceneObject[] Pair(Kind kind, float x) => [new Prop(kind.Seed, at: (x - 120, 0), scale: 1.2f), TutorialPage.LeadsTo((x - 42, 0), 0.8f), Vase(kind, x + 90, Pictures.Sprout)];

    static SceneObject Vase(Kind kind, float x, Picture plant, float scale = 1) => new("Vase", at: (x, Ground), scale) { new Prop(plant, at: (0, Pictures.VaseHeight - 12)), new Prop(kind.Vase) };

    static Person Nuva(float x) => new(Cast.Nuva, at: (x, Ground), scale: 1.25f, Gesture.Pour, facesLeft: false);
}
