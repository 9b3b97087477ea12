/*
 * Draws what the wise men's ride shows: the dune layers, the ground, three obstacles, the carpet,
 * the coins with letters, the backdrop of the last picture and the icon. The pictures are static
 * fields, made once and filled from top to bottom, so keep GameIcon below the colours and Kiro,
 * which it draws. Rider and carpet move: Swaying draws the camel anew for each moment, and Carpet
 * puts Pattern and Roll into a new trail.
 */
using SkiaSharp;

namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The wise men's desert on a bright morning, and the carpet for who rides to a king. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    /// <summary>
    /// The ground, the front hill of Arrival and the icon share sand.
    /// </summary>
    static readonly SKColor sand = Mix(Sand, Straw, 0.55f), lane = Mix(Sand, Linen, 0.35f), dawn = Mix(Apricot, Rose, 0.3f);

    public static readonly Beast Camel = Animals.Camel with { Bell = true };

    public static readonly Living Kiro = new Swaying();

    public static readonly Vista Dunes = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Denim, 0.15f), Sky, Mix(Sky, Milk, 0.6f), Mix(Peach, Milk, 0.4f));
            land.Grain(0.6f);
        }),
        Strip(1536, land => land.Hill(Mix(Rose, Milk, 0.3f), 340, 268, 330, 250, 336, 296)),
        Strip(2048, land => land.Hill(Mix(Peach, Rose, 0.35f), 380, 336, 384, 330, 372, 344)),
        Strip(2560, land =>
        {
            land.Hill(Mix(Sand, Peach, 0.5f), 402, 366, 404, 378, 398, 370);
            land.Put(Growth.Palm, Mix(Olive, Meadow, 0.35f), (300, 400, 1.3f), (390, 402, -0.9f), (1480, 398, 1.2f), (2130, 400, -1.3f));
        }));

    public static readonly Picture
        Ground = LaneGround.Of(sand, land =>
        {
            land.Stones(Mix(Sand, Clay, 0.35f), LaneGround.Borders(120, 260, 1.1f));
            land.Put(Growth.Tuft, Mix(Olive, Meadow, 0.3f), LaneGround.Borders(240, 470));
        }, lane),
        Thorns = Pen.Draw(pen => pen.At(0, 0, 1.35f, () => Things.Thorns(pen))),
        Rocks = Pen.Draw(pen =>
        {
            pen.At(26, 0, 1.5f, () => Things.Rock(pen));
            pen.At(-50, 6, 0.95f, () => Things.Rock(pen));
        }),
        Snake = Pen.Draw(pen =>
        {
            // The rock comes first, so that the snake lies before it.
            pen.At(-40, 0, 1.5f, () => Things.Rock(pen));
            pen.At(44, 6, 1.2f, () => Animals.Snake.Draw(pen));
        }),
        Pattern = Pen.Draw(pen =>
        {
            // Both diamonds have the same middle; the blue one, 28 by 24, leaves a pale edge of
            // the one below, 50 by 42.
            pen.Mark(Shape.Svg($"M-25 0L0 -21L25 0L0 21Z"), Milk);
            pen.Mark(Shape.Svg($"M-14 0L0 -12L14 0L0 12Z"), Lake);
        }),
        /// <summary>What of the carpet is still rolled up.</summary>
        Roll = Pen.Draw(pen => pen.Piece(() =>
        {
            // The roll is 118 high, more than the 94 of the carpet's widest band, so it hides the
            // end of the carpet. The two golden bands are wider than the roll, 60 against 46, and
            // get its outline to keep them inside. Each lies 18 from its end of the roll: -48 + 66
            // and 52 - 34.
            SKPath roll = Shape.Box(-23, -66, 46, 118, 20);
            pen.Fill(roll, Pomegranate, 8);
            foreach (float y in new[] { -48f, 26 }) pen.Mark(Shape.Box(-30, y, 60, 8, 2), Sun, roll);
        })),
        Star = Pen.Draw(pen => pen.At(0, 0, 1, () => Things.GuidingStar(pen), flip: true)),
        Cloud = Pen.Draw(Things.Cloud),
        House = Pen.Draw(Things.Cottage),
        Arrival = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Plum, 0.4f), Mix(Plum, Heather, 0.5f), Mix(Rose, Heather, 0.3f), Mix(Apricot, Sun, 0.3f));
            land.Stars(22, 220, pattern: 6);
            land.Hill(Mix(Rose, Heather, 0.5f), 400, 340, 390, 350, 410);
            land.Hill(sand, 470, 452, 466, 450, 470);
            // The beam widens from 20 to 400 around x = 860, where the pool of light lies too.
            // LastPicture places its star and house to match, so move them together.
            land.Pen.Gradient(Shape.Svg($"M850 110L1060 600H660L870 110Z"), 110, 600, Pal.Glow(0.55f), Pal.Glow(0.2f));
            land.Pen.Mark(Shape.Oval(860, 590, 220, 34), Pal.Glow(0.4f));
            land.Grain(0.7f);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Mix(Plum, Night, 0.3f), dawn);
            pen.Inside(window, () =>
            {
                // Flipped as in Star, so that icon and ride show it the same way round.
                pen.At(58, -52, 0.6f, () => Things.GuidingStar(pen), flip: true);
                pen.Mark(Shape.Oval(0, 128, 150, 72), sand);
                pen.At(-10, 90, 0.62f, () => Kiro.Draw(pen, new Moment(0.2f, Moves: true)));
            });
            pen.Stroke(window, Cocoa, 6);
        }, frame: new SKRect(-104, -104, 104, 104));

    /// <summary>
    /// The bands go from wide to narrow, each over the one before: 84 on 94 leaves an edge of 5 on
    /// either side, and 68 on 84 a golden one of 8. In the other order the widest would cover the
    /// rest.
    /// </summary>
    public static LaneTrail Carpet() => new()
    {
        Bands = [(94, Line(Pomegranate)), (84, Sun), (68, Pomegranate)],
        Ahead = Clear(Milk, 0.5f), Leads = 2.7f, Guessed = 4.6f, Mark = Pattern, MarksApart = 1.1f, Head = Roll,
    };

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Dunes.Sky, Dunes.Far, Dunes.Middle, Dunes.Near, Ground];

    /// <summary>Gold, as the wise men bring it.</summary>
    public static void Letter(Pen pen, string letter) => pen.At(0, 0, 1.4f, () => Things.LetterCoin(pen, letter));

    /// <summary>
    /// Grain is added after the drawing, so that it covers hills and palms too; Dunes' sky and
    /// Arrival add their own.
    /// </summary>
    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain(0.6f);
    }, width);

    /// <summary>Its long neck goes to and fro with every leap.</summary>
    sealed record Swaying : Living
    {
        /// <summary>
        /// The swing is added to the neck of a copy, starting from Camel's own value each time, so
        /// it can't build up from one drawing to the next.
        /// </summary>
        protected override void DrawBody(Pen pen, Moment at) => new Rider(Camel with { Neck = Camel.Neck + at.Swing(13, 0.25f) }, Cast.Kiro).Draw(pen, at);
    }
}
