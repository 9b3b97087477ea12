using SkiaSharp;

namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The shepherds' hills in a blue night, with the few lights of Bethlehem far below. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    static readonly SKColor grass = Mix(Mix(Cypress, Denim, 0.5f), Night, 0.18f), stone = Mix(Lilac, Denim, 0.35f);

    public static readonly Beast Donkey = Animals.Donkey with { Fur = Mix(Mushroom, Chestnut, 0.35f), Muzzle = Mix(Mushroom, Linen, 0.35f), ManeColour = Chestnut };

    public static readonly Rider Kiro = new(Donkey, Cast.Kiro);

    public static readonly Vista Hills = new(
        Land.Wide(land =>
        {
            land.NightSky();
            land.Stars(70, 330, pattern: 9);
            land.Grain(0.5f);
        }),
        Strip(1536, land => land.Hill(Mix(Denim, Lilac, 0.2f), 330, 250, 320, 262, 340, 280)),
        Strip(2048, land =>
        {
            land.Hill(Mix(Denim, Night, 0.3f), 372, 350, 380, 352, 366, 356);
            foreach (float x in new[] { 520f, 1540 })
            {
                land.Glow(x + 40, 350, 190, Sun, 0.35f);
                land.Put(pen => Buildings.House(pen, Mix(Lilac, Denim, 0.5f), Mix(Denim, Night, 0.3f), lit: true), (x - 40, 366, 0.55f), (x + 90, 370, 0.6f), (x + 150, 366, 0.45f));
                land.Put(pen => Buildings.TallHouse(pen, Mix(Lilac, Denim, 0.4f), Mix(Denim, Night, 0.3f), lit: true), (x + 26, 366, 0.6f));
            }
        }),
        Strip(2560, land =>
        {
            land.Hill(Mix(grass, Night, 0.35f), 400, 372, 402, 380, 396, 374);
            land.Put(Growth.OliveTree, Mix(Cypress, Night, 0.45f), (160, 396, 1.3f), (1010, 398, 1.1f), (1900, 396, 1.4f));
            land.Put(pen => Buildings.Fence(pen, Mix(Clay, Night, 0.55f)), (620, 402, 0.8f), (1420, 400, 0.8f), (2300, 400, 0.8f));
        }));

    public static readonly Picture
        Ground = LaneGround.Of(grass, land =>
        {
            land.Put(Growth.Tuft, Mix(Mint, Denim, 0.5f), LaneGround.Borders(60, 130, 1.1f));
            land.Stones(stone, LaneGround.Borders(240, 390));
        }, Mix(Mix(Mint, Denim, 0.55f), grass, 0.45f)),
        Hedge = Pen.Draw(pen =>
        {
            pen.Shadow(0, 2, 104);
            foreach (var (x, y, size) in new[] { (-54f, -48f, 62f), (58, -46, 58), (2, -72, 74) })
            {
                pen.Fill(Shape.Star(x, y, size, 0.68f, 13, 0.02f), Mix(Cypress, Olive, 0.35f), 8);
                foreach (float turn in new[] { 0.4f, 2.5f, 4.6f })
                    pen.Mark(Shape.Star(x + size * 0.4f * MathF.Cos(turn), y + size * 0.4f * MathF.Sin(turn), 13, 0.3f, 3, 0), Straw);
            }
        }),
        Wall = Pen.Draw(pen =>
        {
            pen.Shadow(0, 2, 100);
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
        NearGrass = Pen.Draw(pen =>
        {
            for (int i = 0; i < 13; i++)
            {
                float x = -120 + i * 20, height = 44 + i * 29 % 46, lean = (i % 5 - 2) * 8;
                pen.Mark(Shape.Svg($"M{x - 11} 20Q{x} {-height * 0.5f} {x + lean} {-height}Q{x + 10} {-height * 0.4f} {x + 13} 20Z"), Mix(Night, Cypress, 0.3f + i % 3 * 0.08f));
            }
        }),
        NearPost = Pen.Draw(pen =>
        {
            SKColor wood = Mix(Night, Chestnut, 0.4f);
            pen.Mark(Shape.Round(8, -200, -40, 200, -56, 200, -38, -200, -22), Mix(wood, Night, 0.2f));
            foreach (float x in new[] { -120f, 130 }) pen.Mark(Shape.Round(7, x - 17, 30, x - 15, -86, x, -98, x + 16, -84, x + 18, 30), wood);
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
            pen.Stroke(window, Cocoa, 6);
        }, frame: new SKRect(-104, -104, 104, 104));

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Hills.Sky, Hills.Far, Hills.Middle, Hills.Near, Ground];

    /// <summary>It shines in the night.</summary>
    public static void Letter(Pen pen, string letter)
    {
        pen.Mark(Shape.Oval(0, 0, 58, 58), Pal.Glow(0.3f));
        Things.LetterStone(pen, letter);
    }

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain(0.5f);
    }, width);
}
