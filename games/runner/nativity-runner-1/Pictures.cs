/*
 * Draws what the shepherds' ride shows: the hill layers, the ground, three obstacles, the letters,
 * the trail of light and the game's icon. The pictures are static fields, made once and shared,
 * and they are filled from top to bottom, so keep Kiro below Donkey, and GameIcon below grass and
 * Kiro. NativityRunner1 hands Letter and Wool to its LaneRun as methods and calls Path for a fresh
 * trail.
 */
using SkiaSharp;

namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The shepherds' hills in the angels' light, with Bethlehem far below. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    /// <summary>
    /// The ground and the hill in GameIcon share grass, so a change here keeps the two alike.
    /// </summary>
    static readonly SKColor grass = Mix(Meadow, Olive, 0.45f), lane = Mix(Meadow, Mint, 0.25f);

    public static readonly Beast Donkey = Animals.Donkey with
    {
        Fur = Mix(Mushroom, Chestnut, 0.35f),
        Muzzle = Mix(Mushroom, Linen, 0.35f),
        ManeColour = Chestnut,
    };

    public static readonly Rider Kiro = new(Donkey, Cast.Kiro);

    public static readonly Vista Hills = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Sun, Milk, 0.35f), Mix(Sun, Peach, 0.6f), Mix(Peach, Milk, 0.4f), Mix(Rose, Milk, 0.3f));
            land.Grain(0.5f);
        }),
        Strip(1536, land => land.Hill(Mix(Mint, Sand, 0.3f), 330, 250, 320, 262, 340, 280)),
        Strip(2048, land =>
        {
            land.Hill(Mix(Mint, Meadow, 0.4f), 372, 350, 380, 352, 366, 356);
            // The two groups of houses stand 1020 apart, and from the second across the strip's
            // end to the first it is 2048 - 1540 + 520 = 1028, so the gaps are nearly even where
            // end and start meet.
            foreach (float x in new[] { 520f, 1540 })
            {
                land.Put(pen => Buildings.House(pen, Linen, Clay, lit: true), (x - 40, 366, 0.55f), (x + 90, 370, 0.6f), (x + 150, 366, 0.45f));
                land.Put(pen => Buildings.TallHouse(pen, Sand, Clay, lit: true), (x + 26, 366, 0.6f));
            }
        }),
        Strip(2560, land =>
        {
            land.Hill(Mix(Meadow, Olive, 0.2f), 400, 372, 402, 380, 396, 374);
            land.Put(Growth.OliveTree, Olive, (160, 396, 1.3f), (1010, 398, 1.1f), (1900, 396, 1.4f));
        }));

    /// <summary>
    /// Y grows downwards for the pen, so the obstacles are built up from 0 with negative y.
    /// </summary>
    public static readonly Picture
        Ground = LaneGround.Of(grass, land => land.Put(Growth.Tuft, Mix(Olive, Cypress, 0.3f), LaneGround.Borders(60, 130, 1.1f)), lane),
        Hedge = Pen.Draw(pen =>
        {
            pen.Shadow(0, 2, 104);
            foreach (var (x, y, size) in new[] { (-54f, -48f, 62f), (58, -46, 58), (2, -72, 74) })
            {
                pen.Fill(Shape.Star(x, y, size, 0.68f, 13, 0.02f), Mix(Cypress, Olive, 0.35f), 8);
                // The three turns are 2.1 radians apart, about a third of a circle, so the straw
                // spreads evenly around the middle of its bush, at 0.4 of its size.
                foreach (float turn in new[] { 0.4f, 2.5f, 4.6f })
                    pen.Mark(Shape.Star(x + size * 0.4f * MathF.Cos(turn), y + size * 0.4f * MathF.Sin(turn), 13, 0.3f, 3, 0), Straw);
            }
        }),
        Wall = Pen.Draw(pen =>
        {
            pen.Shadow(0, 2, 100);
            // Even rows hold four stones and odd rows three, moved 22 to the right, about half the
            // step of 46, so that the joints don't meet: row 0 starts at -88, row 1 at -66. Row 0
            // spans y from -32 to 0 and so stands on the ground; the step of 31 lets rows 32 high
            // overlap by 1.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 4 - row % 2; i++)
                {
                    float x = -88 + i * 46 + row % 2 * 22, y = -32 - row * 31;
                    pen.Fill(Shape.Box(x, y, 44 - i % 2 * 3, 32, 10), Mix(Linen, Mushroom, 0.25f + (i * 3 + row) % 3 * 0.2f), 5);
                }
        }),
        Fire = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, -50, 130, 100), Pal.Glow(0.18f));
            pen.At(0, 0, 1.45f, () => Things.Campfire(pen));
        }),
        Star = Pen.Draw(Things.GuidingStar),
        /// <summary>From very close, with straw over its edge and the child in it.</summary>
        Manger = Pen.Draw(pen => pen.At(0, 0, 2, () => Things.ChildInManger(pen))),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Night, Denim);
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(0, 128, 150, 72), grass);
                pen.At(-66, 84, 0.62f, () => (Animals.Sheep with { Gallops = true }).Draw(pen, new Moment(0.4f, Moves: true)));
                pen.At(18, 88, 0.78f, () => Kiro.Draw(pen, new Moment(0.2f, Moves: true)));
            });
            // The rim comes last, so that it covers the edge where sheep, donkey and hill are cut
            // off.
            pen.Stroke(window, Cocoa, 6);
        }, frame: new SKRect(-104, -104, 104, 104));

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Hills.Sky, Hills.Far, Hills.Middle, Hills.Near, Ground];

    public static void Letter(Pen pen, string letter) => pen.At(-6, 50, 0.95f, () => new LetterSheep(letter).Draw(pen));

    public static void Wool(Pen pen, string letter)
    {
        pen.Fill(Shape.Fluff(0, 0, 42, 38, 9), Milk, 5);
        new TextBlock(letter, new TextStyle(54, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }

    /// <summary>Flowers open where the light has been.</summary>
    public static LaneTrail Path() => new()
    {
        Bands = [(78, Mix(Sand, Linen, 0.5f))], Ahead = Clear(Linen, 0.45f), Leads = 1.6f, SownApart = 1.1f,
        Sown = [.. new[] { Coral, Milk, Apricot, Heather, Milk }.Select(colour => Pen.Draw(pen => pen.At(0, 0, 1.6f, () => Growth.Flower(pen, colour))))],
    };

    /// <summary>
    /// The grain goes on after the drawing and so lies over hills, houses and trees alike. The sky
    /// doesn't pass through here and brings its own.
    /// </summary>
    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain(0.5f);
    }, width);
}
