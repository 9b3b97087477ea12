/*
 * Draws the closing picture and the small scenes that explain a lost level. Build fills a whole
 * scene, while InABush returns a Why around the picture of the reason it is given; both put their
 * figures together from shared pictures, and what is added later covers what came before.
 */
namespace Kelmo.Games.Semeador1;

/// <summary>The sunflowers have grown up to the clouds, and Nuva sits in one of them as in an armchair. Or she has come down in a bush.</summary>
static class LastPicture
{
    static readonly Picture sky = Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(1090, 120, 56);
        land.Clouds(Clear(Milk, 0.9f), (80, 640, 2.2f), (420, 700, 2.4f), (800, 690, 2.3f), (1180, 650, 2.2f), (300, 220, 0.9f), (760, 170, 0.8f));
        land.Grain();
    });

    /// <summary>Soft seeds to sit on.</summary>
    static readonly Picture cushion = Pen.Draw(pen =>
    {
        SKPath seat = Shape.Oval(0, 0, 104, 104);
        pen.Fill(seat, Mix(Apricot, Sand, 0.6f), 12);
        for (int i = 0; i < 60; i++)
        {
            // Each seed turns 2.4 radians further, about the golden angle, and its distance grows
            // with the root of i, so they lie evenly spread without forming spokes. The last, i =
            // 59, is about 99.9 from the middle, just within the seat's 104.
            var (aside, up) = MathF.SinCos(i * 2.4f);
            pen.Mark(Shape.Oval(13 * MathF.Sqrt(i) * aside, 13 * MathF.Sqrt(i) * up, 4, 4), Mix(Apricot, Clay, 0.5f), seat);
        }
    });

    /// <summary>All three have popped.</summary>
    public static readonly Picture Skins = Pen.Draw(pen =>
    {
        // The middle skin comes last, so it lies over the two at the sides.
        foreach (var (x, y, colour, lean) in new[] { (-62f, 6f, Coral, -24f), (62, 10, Lake, 26), (0, -14, Sun, 4) })
            pen.At(x, y, 1, () =>
            {
                pen.Stroke(Shape.Curve(0, 40, 8, 58, -4, 76), Cocoa, 4);
                pen.Fill(Shape.Round(4, -8, 44, 0, 34, 8, 44), colour, 2);
                pen.Fill(Shape.Round(6, 0, 38, -26, 14, -38, -20, -20, -8, -14, -40, 0, -14, 18, -42, 20, -8, 40, -18, 26, 14), colour, 7);
            }, lean);
    });

    /// <summary>
    /// The armchair is a sunflower with the cushion in place of a face: the petals' brown middle,
    /// 34 * 2.9 = 98.6, disappears under the cushion's 104.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(sky),
        Tall(-30, -220, 1.5f), Tall(520, -40, 1.9f), Tall(310, -170, 1.5f),
        new SceneObject("Armchair", at: (-350, -90), scale: 1.1f)
        {
            new Sway(1.5f, 3), new Prop(Pictures.Stalk), new Prop(Pictures.Petals, scale: 2.9f), new Prop(cushion),
            new Person(Cast.Nuva with { Mood = Mood.Laugh }, at: (0, -92), scale: 2.1f, Gesture.Sit),
        });

    /// <summary>
    /// The bush follows Nuva in the list, so it covers her and she seems to sit in it.
    /// </summary>
    public static Why InABush(Picture reason) => new(reason,
        new Prop(Fields.Still, at: (0, 40), scale: 0.5f),
        new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (130, -70), scale: 1.15f, Gesture.Sit), new Prop(Bush, at: (130, Why.Ground - 14), scale: 1.25f),
        new SceneObject("Bird", at: (0, -20), scale: 0.7f) { new Sway(5), Animals.Sparrow.Moving(), new Prop(Pictures.Seed, at: (56, 34), scale: 0.9f) });

    static readonly Picture Bush = Pen.Draw(pen => Things.Bush(pen, Olive));

    /// <summary>
    /// The place is that of the flower's head, for the stalk's picture starts at 0 and runs 420
    /// down. At size 1.9 that is 798 units, enough to leave no foot in the sky.
    /// </summary>
    static SceneObject Tall(float x, float y, float size) => new("Sunflower", at: (x, y), scale: size)
    {
        new Sway(2, 3.1f), new Prop(Pictures.Stalk), new Prop(Pictures.Petals), new Prop(Pictures.Face),
    };
}
