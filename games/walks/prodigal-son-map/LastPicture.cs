/*
 * Holds the two pictures a game can end with: Build fills a scene with the hug in the evening
 * yard, and ByTheBridge gives the objects for the sad one, which FP1_HudController shows when the
 * time is up. Both lay the same bundle beside the son, and the drawn pictures are static, shared
 * by each showing.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Father and son hug in the yard, and have one long shadow together.</summary>
static class LastPicture
{
    static readonly Picture yard = Scenery.Farm.In(Daylight.Evening);

    /// <summary>
    /// It starts under the feet and runs some 600 to the left. Build places it at the same x, 30,
    /// as the pair, so the two must be moved together.
    /// </summary>
    static readonly Picture shadow = Pen.Draw(pen => pen.Mark(Shape.Blob(90, -12, -20, -24, -200, 14, -400, 40, -560, 58, -590, 104, -430, 122, -200, 92, -30, 52, 80, 24), Clear(Night, 0.5f)));

    public static void Build(Scene scene) => scene.Add(
        new Prop(yard),
        new Prop(shadow, at: (30, -236)),
        new SceneObject("Hug", at: (30, -262), scale: 2.5f) { new Pair(Cast.Father, Pictures.Son with { InRight = null }, Touch.Hug).View() },
        new Prop(bundle, at: (330, -290), scale: 2),
        new Foreground(Front.Wheat, Corner.Left, Daylight.Evening, size: 0.6f),
        Weather.Wind(() => 0.3f, Carried.Leaves));

    /// <summary>The sun is down: he sits by the broken bridge, and far off a single window is lit.</summary>
    public static SceneObject[] ByTheBridge() =>
    [
        new Prop(night),
        new Prop(bundle, at: (196, Why.Ground + 4), scale: 1.1f),
        new Person(Pictures.Son with { Mood = Mood.Sad, InRight = null }, at: (110, Why.Ground), scale: 1.25f, Gesture.Sit),
    ];

    static readonly Picture bundle = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Blob(-26, 0, -30, -24, -8, -40, 10, -40, 30, -22, 26, 0), Lake, 5);
        pen.Fill(Shape.Round(3, -8, -38, -20, -56, 0, -48, 18, -58, 8, -38), Lake, 3);
        foreach (var (x, y) in new[] { (-12f, -22f), (6f, -28f), (14f, -12f), (-4f, -10f) }) pen.Mark(Shape.Oval(x, y, 3, 3), Milk);
    });

    static readonly Picture night = Pen.Draw(pen =>
    {
        SKPath window = Shape.Box(-300, -118, 600, 236, 24);
        pen.Gradient(window, -118, 60, Mix(Night, Denim, 0.3f), Mix(Heather, Rose, 0.35f));
        // The hills reach beyond the 600 wide window, and so its path is passed along with them.
        pen.Mark(Shape.Oval(150, 150, 420, 130), Mix(Night, Heather, 0.5f), window);
        // At 0.4 of its size the house of 100 by 90 becomes 40 by 36. The glow comes before the
        // lit window, which would otherwise lie beneath it.
        pen.At(250, 6, 0.4f, () =>
        {
            pen.Mark(Shape.Box(-50, -60, 100, 90, 8), Mix(Night, Plum, 0.6f));
            pen.Glow(0, -16, 70, Sun);
            pen.Mark(Shape.Box(-14, -34, 28, 34, 6), Sun);
        });
        pen.Mark(Shape.Oval(-100, 190, 500, 130), Mix(Night, Chestnut, 0.45f), window);
    });
}
