/*
 * Holds the artwork of the game in two ways. Scenery, lamp, windows and house are static fields,
 * drawn from code with Pen and Land. Pictures that depend on a letter or a number come from Pane,
 * Stone and Houses, which draw at the first request and keep the result in a dictionary. Static
 * fields are set from top to bottom, so colours stand above the pictures that use them, and Glow,
 * Stand and LitGlass above those that draw them again.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The town in the evening, its lamps, and the stones to spell with.</summary>
static class Pictures
{
    /// <summary>
    /// GetOrAdd may draw a stone twice when two threads ask at once, but both receive the one that
    /// was stored. The same holds for panes and houses.
    /// </summary>
    static readonly ConcurrentDictionary<char, Picture> stones = [];

    /// <summary>
    /// The flag belongs to the key because one letter has two looks, lit and dark.
    /// </summary>
    static readonly ConcurrentDictionary<(char, bool), Picture> panes = [];

    static readonly ConcurrentDictionary<(int, bool), Picture> houses = [];

    /// <summary>
    /// Most of the landscape is mixed with dusk to look like evening. It has to come before rock,
    /// which reads it.
    /// </summary>
    static readonly SKColor dusk = Mix(Denim, Plum, 0.5f), rock = Mix(Mix(Meadow, Lake, 0.3f), dusk, 0.32f),
        path = Mix(Sand, Rose, 0.3f), metal = Mix(Sun, Clay, 0.45f);

    public static readonly Picture
        Glow = Pen.Draw(pen =>
        {
            using SKShader shader = SKShader.CreateRadialGradient(
                default, 150, [Clear(Sun, 0.62f), Clear(Apricot, 0.28f), Clear(Apricot, 0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            pen.Canvas.DrawCircle(0, 0, 150, paint);
        }),
        Sky = Land.Tall(land =>
        {
            land.Sky(Mix(Denim, Plum, 0.35f), Mix(Lilac, Denim, 0.2f), Mix(Rose, Lilac, 0.25f), Mix(Apricot, Rose, 0.4f));
            land.Stars(46, 420, pattern: 4);
            land.Moon(178, 104, 40);
            land.Grain(0.4f);
        }),
        /// <summary>Other hills of the same night. Here and there somebody is still awake.</summary>
        Beside = Land.Around(land =>
        {
            // The same four sky colours and the same star pattern as in Sky, so that both show one
            // night: change them together.
            land.Sky(Mix(Denim, Plum, 0.35f), Mix(Lilac, Denim, 0.2f), Mix(Rose, Lilac, 0.25f), Mix(Apricot, Rose, 0.4f));
            land.Stars(110, 420, pattern: 4);
            land.Hill(Mix(rock, Lilac, 0.22f), 560, 470, 590, 480, 480, 570, 460, 540);
            land.Hill(Mix(rock, Lilac, 0.1f), 700, 640, 560, 600, 600, 560, 660, 690);
            foreach (var (x, y, size) in new[] { (180f, 690f, 0.8f), (420, 640, 0.75f), (640, 600, 0.7f), (1660, 610, 0.7f), (1870, 640, 0.8f), (2120, 690, 0.85f) })
                land.Put(pen => Buildings.House(pen, Mix(Linen, dusk, 0.55f), Mix(Brick, dusk, 0.5f), lit: true), (x, y, size));
            land.Put(Growth.Cypress, Mix(Cypress, dusk, 0.45f), (90, 700, 0.9f), (520, 640, 0.8f), (1770, 640, 0.8f), (2220, 710, 0.9f));
            // Painted from far to near: this hill comes after the houses and cypresses and covers
            // what reaches below its edge, and bushes and tufts follow in front of it.
            land.Hill(Mix(Cypress, dusk, 0.35f), 800, 760, 780, 770, 760, 790);
            land.Put(Growth.Bush, Mix(Olive, dusk, 0.5f), (120, 860, 1.6f), (600, 900, 1.2f), (1700, 890, 1.3f), (2160, 850, 1.7f));
            land.Put(Growth.Tuft, Mix(Meadow, dusk, 0.4f), (330, 1000, 1.6f), (520, 1160, 1.9f), (1780, 1010, 1.6f), (1990, 1180, 2));
            land.Grain(0.4f);
        }),
        /// <summary>From its foot, which is at 0, to its top 560 above. On both sides it goes on beyond the screen.</summary>
        Mountain = Pen.Draw(pen =>
        {
            SKPath hill = Shape.Svg($"M-420 60V-150C-360 -190 -330 -300 -250 -360C-210 -470 -120 -500 -60 -520C-20 -560 40 -560 70 -520C150 -490 220 -450 250 -350C320 -300 350 -190 420 -150V60Z");
            pen.Gradient(hill, -560, 60, Mix(rock, Lilac, 0.12f), rock, Mix(rock, Cocoa, 0.3f));
            pen.Stroke(hill.Move(6, 6), Clear(Mix(Lilac, Milk, 0.4f), 0.4f), 8, hill);
            foreach (var (x, y, wide) in new[] { (-260f, -300f, 120f), (90f, -470f, 110f), (230f, -300f, 90f), (-330f, -120f, 130f), (60f, -130f, 150f) })
                pen.Mark(Shape.Oval(x, y, wide, 16), Clear(Lilac, 0.12f), hill);
            pen.Stroke(
                Shape.Curve(
                    420, 30, 236, -8, 20, -20, -212, -30, -330, -80, -300, -160, -196, -186, -6, -176, 196, -190, 290, -240, 250, -320, 132, -336, -28, -340, -146, -336),
                path, 30, hill);
        }),
        /// <summary>On the top, above all lamps.</summary>
        DarkTemple = Pen.Draw(pen => Buildings.Temple(pen, Mix(Linen, dusk, 0.62f))),
        LitTemple = Pen.Draw(pen =>
        {
            // The glow comes first so that it lies behind the temple. Its radius of 150 grows to
            // 240 here.
            pen.At(0, -100, 1.6f, () => Glow.Draw(pen.Canvas));
            Buildings.Temple(pen, Mix(Linen, Apricot, 0.12f));
        }),
        /// <summary>In front of the mountain's foot: there the stones lie.</summary>
        Ground = Pen.Draw(pen =>
        {
            SKPath ground = Shape.Svg($"M-420 40Q-240 -24 0 0T420 -10V700H-420Z");
            pen.Gradient(ground, -20, 600, Mix(Meadow, dusk, 0.35f), Mix(Mix(Meadow, Cypress, 0.4f), dusk, 0.4f));
            foreach (var (x, y, wide) in new[] { (-150f, 60f, 80f), (130f, 46f, 90f), (-40f, 180f, 90f) })
                pen.Mark(Shape.Oval(x, y, wide, 9), Clear(Lilac, 0.12f), ground);
            foreach (var (x, y, size) in new[] { (-280f, 300f, 1.5f), (270f, 270f, 1.3f), (-210f, 480f, 1.8f), (300f, 470f, 1.9f), (170f, 560f, 1.6f), (-310f, 560f, 1.6f) })
                pen.At(x, y, size, () => Growth.Tuft(pen, Mix(Meadow, Cypress, 0.4f)));
            foreach (var (x, y, colour) in new[] { (-240f, 330f, Lilac), (310f, 320f, Sun), (-300f, 440f, Rose), (250f, 520f, Lilac), (-170f, 560f, Sun), (200f, 380f, Rose) })
            {
                // Five petals, each turned 72 further, close the circle of 360. Each is drawn 9
                // above the flower's middle before it is turned.
                for (int petal = 0; petal < 5; petal++) pen.At(x, y, 1, () => pen.Mark(Shape.Oval(0, -9, 6, 7), Mix(colour, dusk, 0.2f)), petal * 72);
                // After the petals, so that it covers their inner ends.
                pen.Mark(Shape.Oval(x, y, 5, 5), Straw);
            }
        }),
        /// <summary>At the foot of the mountain, with the light of the town on it. Its shore is at 0.</summary>
        Water = Pen.Draw(pen =>
        {
            SKPath lake = Shape.Svg($"M-760 20Q-300 -14 0 4T760 0V700H-760Z");
            pen.Gradient(lake, 0, 560, Mix(Denim, Night, 0.4f), Night, Mix(Night, Cocoa, 0.35f));
            // The fixed seed gives the same reflections each time the lake is drawn. Another order
            // of the calls to NextSingle would change them all.
            var chance = new Random(8);
            for (int i = 0; i < 70; i++)
            {
                // The band of light widens and fades with the distance from the shore: the first
                // streak lies at y 24 within 130 of the middle at strength 0.6, the last at y 576
                // within 406 at about 0.19. These are the centres; each streak is 30 to 120 wide.
                float y = 24 + i * 8, wide = 30 + chance.NextSingle() * 90, x = (chance.NextSingle() - 0.5f) * (260 + i * 8);
                pen.Mark(Shape.Box(x - wide / 2, y, wide, 6, 3), Clear(i % 3 == 0 ? Apricot : Sun, 0.6f - i * 0.006f), lake);
            }
        }),
        /// <summary>Without its flame.</summary>
        Stand = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 32);
            pen.Line = 3.6f;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-5, -60, 10, 46, 4), metal, 3);
                pen.Fill(Shape.Round(4, -24, -100, 24, -100, 17, -54, -17, -54), metal, 4);
                // The dark glass uses the shape that LitGlass fills, so LitGlass covers it exactly
                // when both are drawn at the same place and scale.
                pen.Mark(Glass(), Mix(Night, Denim, 0.3f));
                pen.Fill(Shape.Round(4, -30, -98, 0, -122, 30, -98), metal, 4);
                pen.Fill(Shape.Box(-21, -27, 42, 28, 8), Mix(Linen, Lilac, 0.25f), 4);
            });
        }),
        /// <summary>Behind the flame.</summary>
        LitGlass = Pen.Draw(pen => pen.Mark(Glass(), Mix(Sun, Milk, 0.35f))),
        Box = Window(Mix(Clay, Linen, 0.3f)),
        /// <summary>Another word has this letter too.</summary>
        SharedBox = Window(Sun),
        RightBox = Window(Meadow),
        WrongBox = Window(Pomegranate),
        /// <summary>Up from its foot: a gable with a window for the clue, and a wall for the letters.</summary>
        House = Pen.Draw(pen =>
        {
            // Heights are negative because y grows downwards in a picture and the foot is at 0.
            const float Half = 326, Eaves = -330, Top = -672;
            SKColor wall = Mix(Linen, Apricot, 0.14f), roof = Coral;
            pen.Line = 6;
            pen.Shadow(0, 0, Half + 20);
            // From -350 to 4: the wall begins 20 above the eaves, and the roof that is drawn after
            // it hides that edge.
            pen.Fill(Shape.Box(-Half, Eaves - 20, 2 * Half, 24 - Eaves, 8), wall, 12);
            foreach (var (x, y) in new[] { (-290f, -130f), (-250f, -40f), (236, -96), (262, -30), (-60, -124) })
                pen.Mark(Shape.Box(x, y, 46, 14, 7), Mix(wall, Clay, 0.25f));
            pen.Fill(Shape.Round(16, -Half - 20, Eaves, -210, -520, 210, -520, Half + 20, Eaves), roof, 10);
            // Four rows of tiles, one on each side of the gable. Odd rows move 20 to the right:
            // row 1 has its tiles at x -242 and 238, y -408.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 2; i++) pen.Mark(Shape.Box((i == 0 ? -262 : 218) + row % 2 * 20, Eaves - 40 - row * 38, 40, 9, 4.5f), Shade(roof));
            pen.Fill(Shape.Round(10, -176, Eaves - 18, -176, -500, 0, Top + 46, 176, -500, 176, Eaves - 18), wall, 8);
            SKPath ridge = Shape.Tube(Shape.Svg($"M-206 -490L0 {Top + 30}L206 -490"), 42);
            pen.Fill(ridge, roof, 8);
            // The clue's window, with its middle at 448 above the foot. LitHouse sets the foot at
            // -186, which gives its GableAt of 262; whoever moves one has to move the other.
            pen.Fill(Shape.Box(-108, -556, 216, 216, 22), Mix(Lake, Milk, 0.7f), 8);
            // The ledge below the letters. Their row is 228 above the foot, which is WindowsAt 42
            // less the foot's -186.
            pen.Fill(Shape.Box(-Half + 14, -166, 2 * Half - 28, 24, 10), Mix(Clay, Straw, 0.3f), 6);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            Glow.Draw(pen.Canvas);
            // At this place and scale the lamp's glass reaches from about -79 to -14, and the
            // flame below is set at -42 to burn inside it.
            pen.At(0, 100, 1.9f, () =>
            {
                Stand.Draw(pen.Canvas);
                LitGlass.Draw(pen.Canvas);
            });
            pen.Fill(Shape.Drop(0, -42, 19), Apricot, 4);
            pen.Mark(Shape.Drop(0, -37, 10), Sun);
        });

    /// <summary>A letter to copy, in its dark window.</summary>
    public static readonly TextStyle Wanted = new(66, Clear(Milk, 0.45f), Weight.Bold);

    static SKPath Glass() => Shape.Round(3, -17, -94, 17, -94, 12, -60, -12, -60);

    /// <summary>
    /// A window with a round top, made smaller on all sides by inner, or larger if it is negative.
    /// Arch(7) is 37 wide to each side and ends at 45 below; Arch(-3) has 47 and 55. The curve
    /// starts at -14 in both, so the rim between them is even.
    /// </summary>
    static SKPath Arch(float inner) => Shape.Svg($"M{inner - 44} {52 - inner}V-14A{44 - inner} {44 - inner} 0 0 1 {44 - inner} -14V{52 - inner}Z");

    /// <summary>
    /// A property and not a field: the windows above are made while the static fields are still
    /// being set, and a field down here would be empty then.
    /// </summary>
    static SKColor Dark => Mix(Denim, Night, 0.25f);

    /// <summary>Dark, until it has its letter.</summary>
    static Picture Window(SKColor frame) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        // The frame is the larger arch; the dark one over it leaves a rim of 10 to see.
        pen.Fill(Arch(-3), frame, 4);
        pen.Mark(Arch(7), Dark);
    });

    /// <summary>A letter in its window.</summary>
    /// <param name="isLit">All go out when the word is wrong.</param>
    public static Picture Pane(char letter, bool isLit) => panes.GetOrAdd((letter, isLit), _ => Pen.Draw(pen =>
    {
        // The same arch as the dark inside of Window, so a pane fills its window and leaves the
        // coloured frame free.
        pen.Mark(Arch(7), isLit ? Mix(Sun, Milk, 0.15f) : Dark);
        new TextBlock($"{letter}", new TextStyle(66, isLit ? Cocoa : Mix(Lilac, Milk, 0.4f), Weight.Bold)).Draw(pen.Canvas, 0, 4);
    }));

    public static Picture Stone(char letter) => stones.GetOrAdd(letter, _ => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}")));

    /// <summary>Two houses and a tree, each time others.</summary>
    public static Picture Houses(int number, bool lit) => houses.GetOrAdd((number, lit), _ => Pen.Draw(pen =>
    {
        // The number picks the colours and must not be negative, since the remainder would be a
        // negative index. Number 1 gives a Linen tall house with an Apricot roof, and a Sand house
        // with a Clay one. After twelve numbers the pictures repeat.
        SKColor[] walls = [Milk, Linen, Sand, Rose], roofs = [Coral, Clay, Lake, Apricot];
        // Lit walls and roofs take a little warm light; unlit ones sink further into the dusk.
        SKColor At(SKColor colour) => lit ? Mix(colour, Apricot, 0.18f) : Mix(colour, dusk, 0.4f);
        SKColor wall = At(walls[number % 4]), roof = At(roofs[number * 3 % 4]);
        pen.At(38, -6, 0.72f, () => Growth.Cypress(pen, At(Cypress)));
        pen.At(6, 0, 0.74f, () => Buildings.TallHouse(pen, wall, roof, lit));
        // Drawn last, so it stands in front, at x -2, 24 or 50 by the number's remainder of 3.
        pen.At(-2 + number % 3 * 26, 8, 0.7f, () => Buildings.House(pen, At(walls[(number + 1) % 4]), At(roofs[number % 4]), lit));
    }));
}
