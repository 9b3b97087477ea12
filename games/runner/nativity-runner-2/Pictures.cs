using SkiaSharp;

namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The wise men's desert before sunrise: violet sand, a well with palms, tents. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    static readonly SKColor sand = Mix(Mix(Lilac, Rose, 0.35f), Heather, 0.35f), dark = Mix(Heather, Plum, 0.4f), dawn = Mix(Apricot, Rose, 0.3f);

    public static readonly Beast Camel = Animals.Camel with { Bell = true };

    public static readonly Living Kiro = new Swaying();

    public static readonly Vista Dunes = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Night, Plum, 0.4f), Mix(Plum, Heather, 0.5f), Mix(Rose, Heather, 0.35f), Mix(Apricot, Rose, 0.35f));
            land.Stars(26, 200, pattern: 3);
            land.Grain(0.6f);
        }),
        Strip(1536, land => land.Hill(Mix(Rose, Heather, 0.5f), 340, 268, 330, 250, 336, 296)),
        Strip(2048, land =>
        {
            land.Hill(Mix(Heather, Rose, 0.3f), 380, 336, 384, 330, 372, 344);
            land.Put(Buildings.Tent, Mix(Coral, Plum, 0.35f), (420, 372, 0.8f), (1500, 366, 0.9f));
            land.Put(Buildings.Tent, Mix(Sun, Plum, 0.4f), (530, 378, 0.65f));
        }),
        Strip(2560, land =>
        {
            land.Hill(Mix(dark, sand, 0.45f), 402, 366, 404, 378, 398, 370);
            land.Put(Growth.Palm, Mix(Plum, Cypress, 0.35f), (300, 400, 1.5f), (390, 402, -1.1f), (1480, 398, 1.4f), (2130, 400, -1.5f));
            land.Put(Buildings.Well, Mix(Lilac, Plum, 0.3f), (500, 402, 0.8f), (1600, 398, 0.8f));
        }));

    public static readonly Picture
        Ground = LaneGround.Of(sand, land =>
        {
            land.Stones(Mix(dark, Lilac, 0.3f), LaneGround.Borders(120, 260, 1.1f));
            land.Put(Growth.Tuft, Mix(dark, Olive, 0.3f), LaneGround.Borders(240, 470));
        }, Mix(sand, Apricot, 0.4f)),
        Well = Pen.Draw(pen => pen.At(0, 0, 0.95f, () => Things.Well(pen))),
        Tent = Pen.Draw(pen => pen.At(0, 0, 0.95f, () => Things.Tent(pen))),
        Snake = Pen.Draw(pen =>
        {
            pen.At(-40, 0, 1.5f, () => Things.Rock(pen));
            pen.At(44, 6, 1.2f, () => Animals.Snake.Draw(pen));
        }),
        NearDune = Pen.Draw(pen =>
        {
            SKColor shade = Mix(Night, Plum, 0.55f);
            pen.Mark(Shape.Blob(-230, 40, -130, -14, -20, -42, 90, -26, 240, 40), shade);
            for (int i = 0; i < 7; i++)
            {
                float x = -62 + i * 14, height = 66 + i * 29 % 34, lean = (i - 3) * 9;
                pen.Mark(Shape.Svg($"M{x - 7} -20Q{x} {-height * 0.6f} {x + lean} {-height}Q{x + 8} {-height * 0.5f} {x + 9} -20Z"), shade);
            }
        }),
        NearPalm = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-180f, -20f), (-130, -66), (-50, -96), (50, -98), (136, -62), (184, -14) })
                pen.Mark(Shape.Blob(0, 40, x * 0.5f - 14, y * 0.9f, x, y, x * 0.55f + 14, y * 0.5f + 10), Mix(Night, Cypress, 0.35f + x % 3 * 0.04f));
        }),
        Star = Pen.Draw(pen => pen.At(0, 0, 1, () => Things.GuidingStar(pen), flip: true)),
        /// <summary>Its rays, far over the sky.</summary>
        StarLight = Pen.Draw(pen =>
        {
            foreach (var (radius, strength) in new[] { (230f, 0.07f), (160, 0.1f), (105, 0.16f) }) pen.Mark(Shape.Oval(0, 0, radius, radius), Pal.Glow(strength));
            pen.Mark(Shape.Star(0, 0, 290, 0.1f, 8, 0.02f), Pal.Glow(0.2f));
        }),
        Cloud = Pen.Draw(Things.Cloud),
        Headband = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(-10, -4, 8, 4, 20, 22, 14, 44), 10), Coral, 3);
            pen.Fill(Shape.Tube(Shape.Curve(-6, -4, -12, 12, -6, 30), 10), Coral, 3);
        }),
        House = Pen.Draw(Things.Cottage),
        Arrival = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Plum, 0.4f), Mix(Plum, Heather, 0.5f), Mix(Rose, Heather, 0.3f), Mix(Apricot, Sun, 0.3f));
            land.Stars(22, 220, pattern: 6);
            land.Hill(Mix(Rose, Heather, 0.5f), 400, 340, 390, 350, 410);
            land.Hill(sand, 470, 452, 466, 450, 470);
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
                pen.At(58, -52, 0.6f, () => Things.GuidingStar(pen), flip: true);
                pen.Mark(Shape.Oval(0, 128, 150, 72), sand);
                pen.At(-10, 90, 0.62f, () => Kiro.Draw(pen, new Moment(0.2f, Moves: true)));
            });
            pen.Stroke(window, Cocoa, 6);
        }, frame: new SKRect(-104, -104, 104, 104));

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Dunes.Sky, Dunes.Far, Dunes.Middle, Dunes.Near, Ground];

    /// <summary>Gold, as the wise men bring it.</summary>
    public static void Letter(Pen pen, string letter) => pen.At(0, 0, 1.4f, () => Things.LetterCoin(pen, letter));

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain(0.6f);
    }, width);

    /// <summary>Its long neck goes to and fro with every leap.</summary>
    sealed record Swaying : Living
    {
        protected override void DrawBody(Pen pen, Moment at) => new Rider(Camel with { Neck = Camel.Neck + at.Swing(13, 0.25f) }, Cast.Kiro).Draw(pen, at);
    }
}
