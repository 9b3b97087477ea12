/*
 * Holds the pictures around the end of the game. Build makes the closing scene: an evening
 * landscape, lamps that light up one by one, and the figures in front. The two other views are
 * small windows for the panels of ResultScenes, one for a won board and one for a lost one. They
 * reuse the mountainside and the card back, so a change to those drawings shows here too.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>How the game ends: Jesus sits in the grass with the children, and in the town below the lamps go on. Or the wind was quicker.</summary>
static class LastPicture
{
    /// <summary>
    /// Each x is that of a house in Evening less 640: 418 gives -222, 330 gives -310, 512 gives
    /// -128 and 860 gives 220. Move a house and its lamp has to follow. The order here is the order
    /// of lighting.
    /// </summary>
    static readonly (float X, float Y)[] lamps = [(-222, -8), (-310, -14), (-128, -12), (220, -10)];

    static readonly Picture
        Evening = Land.Wide(land =>
        {
            land.Sky(Mix(Denim, Lilac, 0.5f), Mix(Lilac, Rose, 0.5f), Mix(Apricot, Rose, 0.4f), Mix(Apricot, Milk, 0.5f));
            land.Clouds(Mix(Rose, Milk, 0.4f), (170, 150, 1), (1090, 130, 0.9f));
            land.Hill(Mix(Plum, Lilac, 0.5f), 330, 290, 320, 280, 330);
            SKPath lake = land.Ridge(360, 356, 360, 358, 362);
            // The gradient begins at 356, the smallest height of the ridge; change both together.
            land.Pen.Gradient(lake, 356, 520, Mix(Apricot, Lilac, 0.4f), Mix(Lake, Denim, 0.5f));
            land.InLight(Plum, 0.35f, () =>
            {
                land.Put(pen => Buildings.House(pen, Milk, Coral), (330, 402, 0.9f), (418, 396, 1.05f), (512, 400, 0.85f), (860, 398, 0.8f));
                // Drawn after the houses, so that it lies over them where they meet.
                land.Hill(Mix(Meadow, Olive, 0.2f), 470, 430, 420, 420, 430, 470);
                land.Put(Growth.OliveTree, Olive, (90, 470, 1.7f), (1200, 470, -1.7f));
                land.Hill(Mix(Meadow, Olive, 0.4f), 560, 540, 530, 530, 540, 560);
                land.Grow(Olive);
            });
            land.Grain();
        }),
        Lamp = Pen.Draw(pen =>
        {
            // The glow comes first, so that the lamp itself stays bright on top of it.
            pen.Mark(Shape.Oval(0, 0, 17, 17), Glow(0.4f));
            pen.Mark(Shape.Box(-5, -6, 10, 12, 4), Sun);
        });

    /// <summary>
    /// The lamps pop in after 1, 1.8, 2.6 and 3.4 seconds.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Evening),
        new SceneObject("Town") { lamps.Select((at, i) => new Prop(Lamp, at: at) { new PopIn(1 + 0.8f * i) }) },
        new Person(Cast.Jesus with { Mood = Mood.Laugh }, at: (0, -300), scale: 2.1f, Gesture.Sit),
        new SceneObject("Sparrow", at: (176, -120), scale: 0.8f) { Animals.Sparrow.View(flip: true), new Sway(5, 0.9f) },
        new Person(Cast.Kiro, at: (-250, -320), scale: 1.6f, Gesture.Sit),
        new Person(Cast.ChildWithLamb, at: (-70, -345), scale: 1.1f, Gesture.Sit),
        new Person(Cast.Nuva, at: (260, -320), scale: 1.6f, Gesture.Sit));

    /// <summary>The next board has more of them.</summary>
    public static SceneWindow MoreCards() => EndPanel.Window(
        Mountainside.View(),
        new SceneObject("Cards")
        {
            Enumerable.Range(0, 7).Select(i => new Prop(Pictures.Back, at: (i * 58 - 174, -6 - MathF.Abs(i - 3) * 5), scale: 0.62f) { Angle = 12 - i * 4 }),
        },
        new Person(Cast.Kiro, at: (-226, -92), scale: 1, Gesture.Cheer), new Person(Cast.Nuva, at: (226, -92), scale: 1, Gesture.Cheer));

    /// <summary>The wind carries the cards away, and Kiro runs after them.</summary>
    public static Why Blown() => new(Why.Time,
        Mountainside.View(),
        new SceneObject("Wind") { BlownCard(130, 74, 20), BlownCard(200, 10, -14), BlownCard(262, 66, 32), BlownCard(258, -40, 10) },
        new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (50, Why.Ground), scale: 1.1f, Gesture.Run));

    static Prop BlownCard(float x, float y, float angle) => new(Pictures.Back, at: (x, y), scale: 0.42f) { Angle = angle };
}
