using System.Collections.Concurrent;

namespace Kelmo.Games.JovemRico;

/// <summary>The golden roofs, and all that money. A unit of the way is 80 wide, and one walks on 0.</summary>
static class Pictures
{
    const float Unit = 80, Long = 1536, Longer = 2048, Longest = 2560;

    static readonly ConcurrentDictionary<(int, int, bool), Picture> roofs = new();

    static readonly SKColor wood = Mix(Straw, Clay, 0.4f);

    public static readonly Vista Roofs = new(Land.Wide(land =>
    {
        land.Sky(Mix(Apricot, Sun, 0.5f), Mix(Sun, Milk, 0.4f), Mix(Linen, Sun, 0.25f), Linen);
        land.Sun(980, 200, 66);
        land.Clouds(Clear(Milk, 0.8f), (260, 150, 0.9f), (640, 210, 0.6f));
        land.Grain();
    }), Strip(Long, land =>
        {
            land.Hill(Mix(Lilac, Apricot, 0.4f), 390, 330, 380, 320, 390, 350);
            land.Put(pen => Buildings.Temple(pen, Mix(Linen, Apricot, 0.35f)), (700, 350, 0.6f));
        }),
        Strip(Longer, land =>
        {
            for (int i = 0; i < 11; i++)
                land.Put(
                    pen => Buildings.TallHouse(pen, Mix(Linen, i % 2 == 0 ? Sun : Rose, 0.3f), Mix(Clay, Apricot, 0.6f)),
                    (i * 186 + 60, 520, 0.85f + i * 3 % 4 * 0.12f));
            land.Put(Growth.Cypress, Mix(Cypress, Straw, 0.45f), (150, 520, 0.9f), (900, 520, 1), (1640, 520, 0.9f));
        }),
        Strip(Longest, land =>
        {
            land.Hill(Mix(Lilac, Plum, 0.35f), 500, 500);
            land.Waves(548, 7, 128, Mix(Lake, Sky, 0.45f));           // what is seen between two roofs is the canal
            land.Put(pen => Buildings.Fence(pen, Mix(Lilac, Milk, 0.35f)), (330, 506, 1.3f), (760, 506, 1.3f), (1500, 506, 1.3f), (1960, 506, 1.3f));
            land.Put(Growth.Palm, Mix(Olive, Straw, 0.35f), (120, 510, 1.2f), (1120, 510, 1.3f), (1240, 510, -1), (2350, 510, 1.2f));
        }));

    public static readonly Picture
        Coin = Pen.Draw(pen => Ui.Centred(Pen.Draw(Things.Coin), 78).Draw(pen.Canvas)),
        Heap = Pen.Draw(Things.PileOfCoins),
        Chest = Pen.Draw(pen => pen.At(0, 0, 1.1f, () => Things.OpenChest(pen))),
        Bag = Pen.Draw(Things.MoneyBag),
        KiroHead = Pen.Draw(pen => Portraits.Round(Cast.Kiro, Sun).Draw(pen.Canvas)),
        JesusHead = Pen.Draw(pen => Portraits.Round(Cast.Jesus, Sky).Draw(pen.Canvas)),
        Card = Pen.Draw(pen => Wood.Box(pen, 606, 516, 38, Milk, lip: 14, gleam: false)),
        /// <summary>Around a card that the pointer is over.</summary>
        Gleam = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Box(-313, -268, 626, 536, 46), Clear(Sun, 0.45f), 26);
            pen.Stroke(Shape.Box(-306, -261, 612, 522, 41), Sun, 11);
        }),
        Raft = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-160, 0, 320, 34, 12), Straw, 7);
            pen.Fill(Shape.Svg($"M-148 30H148L116 66H-116Z"), wood, 8);
            for (int i = -2; i <= 2; i++) pen.Mark(Shape.Oval(i * 56, 17, 9, 9), Coral);
        })),
        Lift = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 148} 6L{side * 40} -900"), wood, 7);
            pen.Fill(Shape.Box(-160, 0, 320, 38, 14), Coral, 7);
            pen.Mark(Shape.Box(-146, 24, 292, 7, 3), Sun);
        }),
        Wheel = Pen.Draw(pen =>
        {
            for (int i = 0; i < 8; i++)
                pen.At(0, 0, 1, () =>
                {
                    pen.Fill(Shape.Box(-7, -196, 14, 196, 6), wood, 4);
                    pen.Fill(Shape.Box(-30, -226, 60, 36, 8), Clay, 6);
                }, i * 45);
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, 176, 176), 22), Straw, 6);
            pen.Fill(Shape.Oval(0, 0, 42, 42), Sun, 8);
        }),
        /// <summary>What lies under the waves; it repeats.</summary>
        DeepWater = new(canvas => DrawDeepWater(new Pen(canvas)), new SkiaSharp.SKRect(-60, -60, 60, 60)) { Repeats = true },
        Fountain = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-4, -150, -40, -190, -86, -60), Mix(Sky, Milk, 0.3f), 9);
            pen.Stroke(Shape.Curve(4, -150, 40, -190, 86, -60), Mix(Sky, Milk, 0.3f), 9);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-13, -150, 26, 130, 8), Linen, 6);
                pen.Fill(Shape.Svg($"M-60 -112H60C52 -84 -52 -84 -60 -112Z"), Linen, 7);
                pen.Fill(Shape.Svg($"M-118 -58H118L100 0H-100Z"), Mix(Linen, Straw, 0.4f), 9);
                pen.Fill(Shape.Box(-126, -68, 252, 20, 9), Sun, 5);
            });
        }),
        /// <summary>All his money lies on him; only the headband looks out.</summary>
        Buried = Pen.Draw(pen =>
        {
            pen.At(0, -6, 1.25f, () => Cast.Kiro.Draw(pen, Pose.Stand, shadow: false));
            pen.At(-80, 4, 1.5f, () => Things.PileOfCoins(pen));
            pen.At(84, 4, 1.5f, () => Things.PileOfCoins(pen));
            pen.At(0, 12, 1.9f, () => Things.PileOfCoins(pen));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 104, 96), Clear(Sun, 0.4f));
            pen.At(44, 84, 1.35f, () => Things.MoneyBag(pen));
            pen.At(-38, 88, 0.95f, () => Cast.Kiro.Draw(pen, Pose.Stand, shadow: false));
        });

    /// <summary>A house with a roof to walk on, whose blue tiles let all the gold on them shine; its upper left corner is at 0.</summary>
    public static Picture Roof(int wide, int high, bool isLate) => roofs.GetOrAdd((wide, high, isLate), _ => Pen.Draw(pen =>
    {
        float width = wide * Unit, deep = high * Unit + 60;
        var (wall, edge, dark) = isLate
            ? (Mix(Apricot, Plum, 0.3f), Mix(Lake, Plum, 0.45f), Mix(Sun, Apricot, 0.4f))
            : (Mix(Linen, Straw, 0.35f), Mix(Lake, Mint, 0.25f), Mix(Clay, Plum, 0.4f));
        pen.Mark(Shape.Box(0, 8, width, deep, 0), wall);
        for (float x = 40; x + 40 <= width; x += Unit)
            pen.Mark(Shape.Svg($"M{x - 20} {deep}V76C{x - 20} 48 {x + 20} 48 {x + 20} 76V{deep}Z"), Clear(dark, isLate ? 0.4f : 0.75f));     // bright arches that run by flash
        pen.Mark(Shape.Box(0, 0, width, 34, 0), edge);
        for (float x = Unit / 4; x < width; x += Unit / 2) pen.Mark(Shape.Svg($"M{x - 11} 18L{x} 8L{x + 11} 18L{x} 28Z"), Mix(Sun, Milk, 0.3f));
        pen.Mark(Shape.Box(0, 34, width, 7, 0), Mix(edge, Night, 0.3f));
        pen.Stroke(Shape.Svg($"M0 0H{width}"), Cocoa, 5);
    }));

    static void DrawDeepWater(Pen pen) => pen.Mark(Shape.Box(-80, -80, 160, 160, 0), Mix(Mix(Lake, Denim, 0.25f), Night, 0.15f));

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);
}
