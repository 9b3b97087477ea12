/*
 * Composes two still groups from figures the game already has. Build adds the happy ending
 * straight to a scene, while ByTheSignpost returns its objects for the caller to add. Both change
 * the son's mood on a copy and show Piglet.Look, so a change to either animal or son in the levels
 * is seen here as well.
 */
namespace Kelmo.Games.OFilhoProdigo;

/// <summary>The father brings his son robe, ring and sandals.</summary>
static class LastPicture
{
    /// <summary>
    /// Robe and SandalsAndRing are passed as drawing methods for his hands. The copy leaves
    /// Cast.Father as the levels use it.
    /// </summary>
    static readonly Figure father = Cast.Father with { Mood = Mood.Laugh, InRight = Robe, InLeft = SandalsAndRing, Stance = Pose.Welcome };

    /// <summary>
    /// The unlit signpost of the levels, drawn again at one and a half times its size.
    /// </summary>
    static readonly Picture stone = Pen.Draw(pen => pen.At(0, 0, 1.5f, () => Pictures.Signpost.Draw(pen.Canvas)));

    /// <summary>The land in which they meet, far from the father's house: he has seen his son from there.</summary>
    static readonly Picture fields = Art.Land.Wide(land =>
    {
        land.Sky(Mix(Sky, Milk, 0.2f), Mix(Sky, Milk, 0.6f), Mix(Sun, Milk, 0.55f));
        land.Hill(Mix(Lake, Sky, 0.6f), 400, 350, 390, 340, 400);
        land.Hill(Mix(Sun, Straw, 0.4f), 470, 440, 452, 440, 470);
        // The nearest hill is drawn last, over the two behind it, and its outline is kept because
        // the road needs it.
        SKPath ground = land.Hill(Mix(Meadow, Mint, 0.25f), 520, 500, 492, 500, 520);
        land.Road(ground, 0.2f, 640, 490, 60, 640, 560, 260, 640, 640, 480, 640, 760, 760);
        land.Put(Growth.OliveTree, Olive, (150, 560, 1.6f), (1130, 560, -1.6f));
        land.Grain();
    });

    public static void Build(Scene scene) => scene.Add(
        new Prop(fields),
        new Prop(Pictures.Sunrise, at: (0, 60), scale: 1.2f),
        new SceneObject("Father", at: (-170, -300), scale: 2.5f)
        {
            new SceneObject("Comes") { new FigureView(father, Gesture.WalkDown), new Swing { Vertical = 5, Frequency = 8 } },
        },
        new Person(Pictures.Son with { Mood = Mood.Laugh }, at: (250, -316), scale: 2.3f, Gesture.Cheer, facesLeft: true),
        new SceneObject("Piglet", at: (450, -326), scale: 1.9f)
        {
            new AnimalView(Piglet.Look) { FacesLeft = true }, new Swing { Vertical = 10, Frequency = 7 },
        },
        new Foreground(Front.Wheat, Corner.Left, size: 0.7f));

    /// <summary>By a signpost, without a heart; the piglet lays its snout on his knee.</summary>
    public static SceneObject[] ByTheSignpost() =>
    [
        new Prop(stone, at: (60, Why.Ground + 36), scale: 0.9f),
        new Person(Pictures.Son with { Mood = Mood.Sad }, at: (130, Why.Ground), scale: 1.25f, Gesture.Sit),
        new SceneObject("Piglet", at: (218, Why.Ground - 6), scale: 0.95f) { new AnimalView(Piglet.Look) { FacesLeft = true } },
    ];

    static void Robe(Pen pen) => pen.At(4, 62, 0.62f, () => Things.Robe(pen, Coral));

    /// <summary>
    /// One hand holds both things, so they are set 50 apart, at 44 and -6.
    /// </summary>
    static void SandalsAndRing(Pen pen)
    {
        pen.At(0, 44, 0.5f, () => Things.Sandals(pen));
        pen.At(0, -6, 0.5f, () => Things.Ring(pen));
    }
}
