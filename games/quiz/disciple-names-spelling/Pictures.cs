using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DiscipulosDeJesus;

static class Pictures
{
    /// <summary>From one letter of a name to the next.</summary>
    public const float FishStep = 112;

    /// <summary>Where the rail is in front of whoever leans over it; the boat's side reaches down to <see cref="SideEnds"/>.</summary>
    public const float Rail = 132, SideEnds = 66;

    static readonly SKColor[] colours = [Apricot, Sun, Coral, Meadow, Pal.Sky, Lilac];

    static readonly ConcurrentDictionary<char, Picture> fish = [], hollows = [];

    static readonly SKColor deep = Mix(Night, Cocoa, 0.3f), wood = Mix(Clay, Night, 0.12f);

    static readonly SKPath
        /// <summary>From above: the stern is out of sight on the left, the bow points to the upper right.</summary>
        inside = Shape.Svg($"M-40 -40H1300C1290 90 1230 178 1110 208C900 238 300 242 -40 224Z"),
        rail = Shape.Svg($"M-40 224C300 242 900 238 1110 208C1230 178 1290 90 1300 -40"),
        side = Shape.Svg($"M-40 224C300 242 900 238 1110 208C1230 178 1290 90 1300 -40H1350C1340 120 1270 232 1126 268C900 304 300 306 -40 288Z");

    public static readonly Picture
        /// <summary>Black water with the net spread in it, and the boat without its side.</summary>
        Water = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 720, deep, Mix(deep, Lake, 0.4f), Mix(deep, Lake, 0.15f));
            pen.Glow(1160, 190, 700, Clear(Apricot, 0.2f));
            land.Ripples(300, 716, Clear(Pal.Sky, 0.14f), 46);
            land.Glitter(1160, 250, 716, Mix(Sun, Apricot, 0.4f));
            DrawNet(pen);
            pen.Gradient(inside, 0, 240, Mix(Plum, Night, 0.62f), Mix(Plum, Night, 0.4f));
            for (int i = 0; i < 4; i++) pen.Stroke(Shape.Svg($"M-40 {34 + i * 52}H1300"), Clear(Cocoa, 0.3f), 4, inside);
            pen.Inside(inside, () => pen.Glow(1160, 150, 820, Clear(Apricot, 0.5f)));
            land.Grain(0.35f);
        }),
        /// <summary>The side of the boat, in front of everybody in it.</summary>
        Side = Pen.Draw(pen => pen.At(-640, -360, 1, () =>
        {
            pen.Piece(() =>
            {
                pen.Fill(side, wood, 12);
                pen.Stroke(Shape.Svg($"M-40 256C300 274 900 270 1118 238C1250 205 1312 105 1324 -40"), Clear(Cocoa, 0.28f), 4, side);
            });
            pen.Stroke(rail, Line(Straw), 30);
            pen.Stroke(rail, Mix(Straw, Clay, 0.15f), 21);
            pen.Stroke(rail.Move(0, -4), Pal.Light(Straw), 5);
        }), SKRect.Create(-660, -360, 1320, 320)),
        /// <summary>From the lantern, on whoever stands in it.</summary>
        Light = Pen.Draw(pen => pen.Glow(0, 0, 170, Clear(Mix(Sun, Apricot, 0.4f), 0.3f))),
        /// <summary>The sky over the lake, and the boat's side from the water in front of it.</summary>
        Sky = Land.Wide(land =>
        {
            land.NightSky();
            land.Stars(70, 420, pattern: 9);
            land.Grain(0.4f);
        }),
        Hull = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                SKPath planks = Shape.Svg($"M-700 170Q0 64 700 170V420H-700Z");
                pen.Fill(planks, wood, 14);
                for (int i = 1; i < 5; i++) pen.Stroke(Shape.Svg($"M-700 {170 + i * 42}Q0 {64 + i * 50} 700 {170 + i * 42}"), Clear(Cocoa, 0.3f), 5, planks);
            });
            SKPath edge = Shape.Svg($"M-700 170Q0 64 700 170");
            pen.Stroke(edge, Line(Straw), 38);
            pen.Stroke(edge, Mix(Straw, Clay, 0.15f), 28);
            pen.Stroke(edge.Move(0, -6), Pal.Light(Straw), 6);
        }, SKRect.Create(-660, 80, 1320, 290)),
        /// <summary>Black water along the lower edge.</summary>
        Waves = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++)
            {
                float top = i * 34;
                pen.Mark(Shape.Svg($"M-700 {top + 14}Q-600 {top - 16} -500 {top + 8}T-300 {top + 8}T-100 {top + 8}T100 {top + 8}T300 {top + 8}T500 {top + 8}T700 {top + 8}V300H-700Z"), Mix(Mix(Night, Lake, 0.35f - i * 0.13f), Cocoa, i * 0.1f));
            }
        }, SKRect.Create(-680, -20, 1360, 240)),
        /// <summary>It hangs from the rail into the water, and its blade lies deep.</summary>
        Oar = Pen.Draw(pen =>
        {
            SKColor light = Mix(Straw, Clay, 0.35f);
            SKPath blade = Shape.Svg($"M-11 262C-40 300 -46 400 -30 446Q0 468 30 446C46 400 40 300 11 262Z");
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-11, -60, 22, 340, 10), light, 5);
                pen.Fill(blade, light, 9);
                pen.Mark(Shape.Box(-60, 404, 120, 20, 0), Coral, blade);
                pen.Fill(Shape.Box(-17, -8, 34, 26, 10), Mix(Cocoa, Clay, 0.4f), 4);
            });
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-34, -30, 1.15f, () => Things.LetterFish(pen, "A", Apricot), -8);
            pen.At(40, 46, 1.15f, () => Things.LetterFish(pen, "B", Pal.Sky), 6);
        });

    /// <summary>It gleams in the dark water.</summary>
    public static Picture Fish(char letter) => fish.GetOrAdd(letter, _ => Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 66, Clear(Mix(Sun, Milk, 0.4f), 0.4f));
        Things.LetterFish(pen, $"{letter}", ColourOf(letter));
    }));

    /// <summary>This fish belongs here: the place has its colour.</summary>
    public static Picture Hollow(char letter) => hollows.GetOrAdd(letter, _ => Pen.Draw(pen =>
    {
        SKPath place = Shape.Blob(-45, 0, -31, -34, 4, -44, 38, -30, 52, 2, 38, 31, 4, 44, -31, 34).Plus(Shape.Blob(-58, -20, -40, -4, -40, 6, -58, 22, -53, 0));
        SKColor own = ColourOf(letter);
        pen.Mark(place, Clear(Mix(own, Milk, 0.6f), 0.92f));
        pen.Stroke(place, Mix(own, Milk, 0.15f), 6);
    }));

    /// <summary>On the rail.</summary>
    public static Picture Hands(Figure whose) => Pen.Draw(pen =>
    {
        foreach (int way in new[] { -1, 1 })
            pen.Piece(() => pen.Fill(Shape.Box(way * 74 - 21, -18, 42, 35, 17), whose.Skin, 5));
    });

    static SKColor ColourOf(char letter) => colours[letter % colours.Length];

    /// <summary>With corks along its edge.</summary>
    static void DrawNet(Pen pen)
    {
        SKPath net = Shape.Blob(120, 330, 380, 306, 900, 304, 1160, 332, 1204, 500, 1150, 668, 900, 704, 380, 706, 130, 670, 76, 500);
        for (int x = -700; x < 1300; x += 62)
        {
            pen.Stroke(Shape.Svg($"M{x} 280L{x + 440} 720"), Clear(Straw, 0.3f), 3.5f, net);
            pen.Stroke(Shape.Svg($"M{x + 440} 280L{x} 720"), Clear(Straw, 0.3f), 3.5f, net);
        }
        pen.Stroke(net, Clear(Straw, 0.75f), 7);
        using var measure = new SKPathMeasure(net, true);
        for (float at = 0; at < measure.Length - 60; at += 118)
            if (measure.GetPosition(at, out SKPoint cork) && cork.Y > 320) pen.Fill(Shape.Oval(cork.X, cork.Y, 17, 13), Coral, 5);
    }
}
