/*
 * Draws the pictures for the river scenes in code and keeps nearly all of them in static fields,
 * so that scenes share them; Stone draws anew for each call, because its width depends on the
 * level. In these drawings y grows downwards, while in a scene it grows upwards. The banks end at
 * -300 and 396 and Water fills exactly that gap. LevelScene lays its road between the same two
 * numbers, so they have to change together.
 */
namespace Kelmo.Games.EliasEliseu1;

/// <summary>Sky, parted river, whirlwind, road and cloaks.</summary>
static class Pictures
{
    /// <summary>How high a stone of the road is.</summary>
    public const float StoneHeight = 240;

    /// <summary>
    /// Static fields are set from top to bottom, so this stands above the banks, which are drawn
    /// with it.
    /// </summary>
    static readonly SKColor earth = Mix(Sand, Clay, 0.3f);

    public static readonly Picture
        /// <summary>The Jordan on a fine day, with the land beyond it.</summary>
        River = Land.Wide(land =>
        {
            // Painted from back to front: the trees and the house stand at 330 to 334, just above
            // the shore at 336, and the water comes after them.
            land.DaySky();
            land.Sun(980, 150, 50);
            land.Hill(Mix(Lilac, Sky, 0.35f), 300, 270, 250, 280, 296, 260, 290);
            land.Hill(Mix(Meadow, Mint, 0.45f), 322, 312, 320, 310, 318, 312, 322);
            land.Put(Growth.Palm, Cypress, (420, 330, 0.7f), (900, 330, -0.7f));
            land.Put(pen => Buildings.House(pen, Milk, Coral), (560, 330, 0.5f));
            land.Put(Growth.Bush, Olive, (660, 334, 0.6f), (790, 334, 0.5f));
            land.Water(336, Mix(Sky, Milk, 0.35f), Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.15f));
            land.Grain();
        }),
        Cloud = Pen.Draw(pen => pen.At(0, 0, 1.1f, () => Land.Cloud(pen, Milk))),
        LeftBank = Bank(-660, -300), RightBank = Bank(396, 660),
        /// <summary>For scenes in which nobody has to cross.</summary>
        Lawn = Pen.Draw(pen =>
        {
            // The upper edge is a shallow curve: 10 at both sides and -12 in the middle, halfway
            // between the ends and the control point at -34.
            pen.Gradient(Shape.Svg($"M-660 10Q0 -34 660 10V400H-660Z"), -10, 280, Mix(Meadow, Mint, 0.35f), Mix(Meadow, Olive, 0.15f));
            foreach (var (x, y, colour) in new[] { (-590f, 150f, Coral), (-200f, 210f, Sun), (-90f, 120f, Milk), (150f, 226f, Rose), (590f, 130f, Sun), (250f, 90f, Milk) })
                pen.At(x, y, 0.6f, () => Things.Flower(pen, colour));
        }),
        /// <summary>So much of the water lies before the stones that are sunken.</summary>
        Water = Pen.Draw(pen =>
        {
            // Half transparent, so that the sunken stones show through.
            pen.Mark(Shape.Box(-300, 0, 696, 240, 0), Clear(Mix(Lake, Sky, 0.3f), 0.45f));
            // Eight arcs of 87 make up the 696 from bank to bank. Each T mirrors the control point
            // before it, so crests and troughs take turns.
            pen.Stroke(Shape.Svg($"M-300 0Q-256 -14 -213 0T-126 0T-39 0T48 0T135 0T222 0T309 0T396 0"), Milk, 9);
        }),
        /// <summary>A dove-grey stone for a page.</summary>
        SmallStone = Stone(168, isRaised: false), SmallRaised = Stone(168, isRaised: true),
        Cloak = Pen.Draw(pen => Things.Cloak(pen, Brick)),
        Chariot = Pen.Draw(Things.Chariot), Whirlwind = Pen.Draw(Things.Whirlwind),
        /// <summary>On which horse and chariot run through the air.</summary>
        Fire = Pen.Draw(pen =>
        {
            // The small outer flames come first and the large middle ones last, so the middle lies
            // in front.
            foreach (var (x, y, size) in new[] { (-150f, 36f, 0.7f), (150f, 34f, 0.75f), (-90f, 42f, 1f), (96f, 42f, 1f), (-24f, 48f, 1.15f), (40f, 48f, 1.05f) })
                pen.At(x, y, size, () => Things.Flames(pen));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // The whirlwind is drawn first, so that both shapes lie before it. They draw straight
            // onto the same canvas, within the place and scale set by At.
            pen.At(0, 88, 1.1f, () => Things.Whirlwind(pen));
            pen.At(-46, 34, 0.75f, () => Form.Of("Triangle").Picture.Draw(pen.Canvas));
            pen.At(46, 24, 0.75f, () => Form.Of("Star").Picture.Draw(pen.Canvas));
        });

    /// <summary>Its middle is 0; raised out of the water it turns golden.</summary>
    public static Picture Stone(float width, bool isRaised) => Pen.Draw(pen =>
    {
        // Width 168 gives a height of 184.8; the limit of 240 takes hold above a width of about
        // 218. The box is 3 narrower on each side, which leaves a gap of 6 between neighbours on
        // the road.
        float high = MathF.Min(StoneHeight, width * 1.1f);
        pen.Fill(Shape.Box(3 - width / 2, -high / 2, width - 6, high, 24), isRaised ? Mix(Sun, Linen, 0.4f) : Mix(Mushroom, Linen, 0.35f), 12);
    });

    /// <summary>Green above, earth with flowers below. Its upper edge is where feet stand.</summary>
    static Picture Bank(float left, float right) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(left, 0, right - left, 400, 16), earth, 10);
        SKPath grass = Shape.Build(b =>
        {
            // The lower edge runs from right to left in tufts 33 wide. Max cuts the last one off
            // at the left edge: the left bank, 360 wide, gets ten full tufts and one of 30.
            // Stopping at left + 1 keeps rounding from adding a sliver.
            b.MoveTo(left, 4);
            b.LineTo(right, 4);
            b.LineTo(right, 26);
            for (float x = right; x > left + 1; x -= 33) b.QuadTo(x - 16.5f, 56, MathF.Max(left, x - 33), 26);
            b.Close();
        });
        pen.Mark(grass, Mix(Meadow, Mint, 0.2f));
        SKColor[] colours = [Coral, Rose, Sun];
        // One flower each 110, from 60 inside the left edge to 30 before the right one: the left
        // bank gets three, at -600, -490 and -380, the right bank two.
        for (int i = 0; left + 60 + i * 110 < right - 30; i++) pen.At(left + 60 + i * 110, 200 + i % 2 * 34, 0.75f, () => Things.Flower(pen, colours[i % 3]));
    });

    /// <summary>From the tip upwards: bands of wind, which make a funnel when they lie on each other.</summary>
    public static readonly Picture[] Rings = [.. Enumerable.Range(0, 9).Select(i => Pen.Draw(pen =>
    {
        // Half the width of a band at its lower and upper edge. The upper value of i is the lower
        // one of i + 1, so the bands fit together: 16 to 32.3, then 32.3 to 51.2, and at last
        // 219.2 to 256.3.
        float lower = 16 + i * 15 + i * i * 1.3f, upper = 16 + (i + 1) * 15 + (i + 1) * (i + 1) * 1.3f, sag = 10 + i * 3.4f;
        SKPath band = Shape.Svg($"""
            M{-upper} -34C{-upper} {sag - 30} {upper} {sag - 30} {upper} -34C{upper + 10} -10 {lower + 8} 10 {lower} 26
            C{lower} {26 + sag} {-lower} {26 + sag} {-lower} 26C{-lower - 8} 10 {-upper - 10} -10 {-upper} -34Z
            """);
        // Two colours take turns, so that neighbouring bands can be told apart.
        SKColor wind = i % 2 == 0 ? Mix(Lilac, Milk, 0.55f) : Mix(Pal.Sky, Milk, 0.6f);
        pen.Gradient(band, -34, 40 + sag, Clear(Mix(wind, Milk, 0.5f), 0.92f), Clear(wind, 0.92f), Clear(Mix(wind, Plum, 0.35f), 0.92f));
        pen.Stroke(Shape.Curve(-lower * 0.7f, 8 + sag * 0.3f, 0, 12 + sag * 0.7f, lower * 0.8f, 4 + sag * 0.2f), Clear(Milk, 0.85f), 6, band);
    }))];

    static readonly IReadOnlyDictionary<SKColor, Picture> cloaks = new[] { Brick, Sun }.ToDictionary(colour => colour, colour => Pen.Draw(pen =>
    {
        SKPath cloak = Shape.Svg($"M10 -12C-30 -26 -52 -2 -84 -18C-104 -26 -112 -8 -122 -4C-104 14 -116 30 -104 48C-78 40 -60 66 10 58Z");
        pen.Fill(cloak, colour, 7);
        pen.Stroke(Shape.Curve(4, 16, -44, 18, -96, 14), Shade(colour), 5, cloak);
    }));

    /// <summary>
    /// Only Brick and Sun are drawn beforehand; another colour throws a KeyNotFoundException.
    /// </summary>
    public static Picture BlownCloak(SKColor colour) => cloaks[colour];
}
