/*
 * Draws the pictures of the game about the lake: backgrounds, boat, waves, and a fish and a hollow
 * for each letter asked for. Backgrounds and boat parts are static fields, while Fish and Hollow
 * draw a letter when it is first wanted and keep it. Both take their colour from ColourOf, which
 * is how a child can match a fish to its place. Paths are written with y growing downwards, so a
 * negative y is higher up.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DiscipulosDeJesus;

static class Pictures
{
    /// <summary>From one letter of a name to the next.</summary>
    public const float FishStep = 112;

    /// <summary>How high the rail is in its middle; towards both ends it rises.</summary>
    public const float Rail = 62;

    static readonly SKColor[] colours = [Apricot, Sun, Coral, Meadow, Pal.Sky, Lilac];

    /// <summary>
    /// Keyed by letter alone, so a letter that occurs twice in a name shares one picture. Two
    /// threads may both draw a new letter, but GetOrAdd keeps and returns a single result.
    /// </summary>
    static readonly ConcurrentDictionary<char, Picture> fish = [], hollows = [];

    /// <summary>
    /// Static fields get their values from top to bottom. This one stands above Side and Hull,
    /// whose drawing reads it, so that it is set even if they are drawn at once.
    /// </summary>
    static readonly SKColor wood = Mix(Straw, Clay, 0.2f);

    public static readonly Picture
        /// <summary>The lake by day, with the net spread in it.</summary>
        Water = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(330, 120, 48);
            land.Clouds(Milk, (540, 110, 0.8f), (900, 80, 1), (1130, 180, 0.7f));
            land.Hill(Mix(Lilac, Pal.Sky, 0.35f), 250, 214, 240, 220, 236, 210, 244);
            land.Hill(Mix(Meadow, Pal.Sky, 0.25f), 280, 262, 268, 256, 264, 260, 276);
            land.Pen.Gradient(Shape.Box(-4, 276, 1288, 450, 0), 276, 720, Mix(Lake, Pal.Sky, 0.4f), Lake, Mix(Lake, Denim, 0.3f));
            land.Ripples(470, 716, Clear(Milk, 0.35f), 26);
            DrawNet(land.Pen);
            land.Grain(0.35f);
        }),
        /// <summary>The side of the boat, in front of everybody in it, with room for a name.</summary>
        Side = Pen.Draw(pen =>
        {
            // A curve passes halfway between its ends and its control point: with Rail at 62 the
            // control is at 4, so the middle lies at (-118 + 4) / 2 = -57. The light line, 5
            // higher, is then at -62, which is Rail. The path runs to 700 on both sides but the
            // picture ends at 660, which keeps the cut ends out of sight.
            SKPath side = Shape.Svg($"M-700 -118Q0 {-Rail + 66} 700 -118V66Q0 204 -700 66Z"), rail = Shape.Svg($"M-700 -118Q0 {-Rail + 66} 700 -118");
            pen.Piece(() =>
            {
                pen.Fill(side, wood, 14);
                // The seams bend a little more the lower they are: each lies 46 below the last at
                // the ends and 49 in the middle.
                for (int i = 1; i < 4; i++) pen.Stroke(Shape.Svg($"M-700 {-118 + i * 46}Q0 {4 + i * 52} 700 {-118 + i * 46}"), Clear(Chestnut, 0.35f), 5, side);
            });
            pen.Stroke(rail, Line(Clay), 34);
            pen.Stroke(rail, Mix(Clay, Coral, 0.2f), 24);
            pen.Stroke(rail.Move(0, -5), Pal.Light(Clay), 5);
        }, SKRect.Create(-660, -180, 1320, 340)),
        Plate = Pen.Draw(pen => Wood.Box(pen, 250, 56, 26, Milk, 5, gleam: false)),
        /// <summary>From the lantern, on whoever stands in it.</summary>
        Light = Pen.Draw(pen => pen.Glow(0, 0, 170, Clear(Mix(Sun, Apricot, 0.4f), 0.3f))),
        /// <summary>The sky over the lake, and the boat's side from the water in front of it.</summary>
        Sky = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(1060, 120, 48);
            land.Clouds(Milk, (200, 170, 0.9f), (860, 220, 0.8f));
            land.Hill(Mix(Lilac, Pal.Sky, 0.35f), 430, 380, 410, 370, 400, 380, 420);
            land.Pen.Mark(Shape.Box(-4, 424, 1288, 300, 0), Mix(Lake, Pal.Sky, 0.35f));
            land.Grain(0.4f);
        }),
        Hull = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                SKPath planks = Shape.Svg($"M-700 170Q0 64 700 170V420H-700Z");
                pen.Fill(planks, wood, 14);
                // Same seams as on Side, here 42 apart at the ends and 46 in the middle.
                for (int i = 1; i < 5; i++) pen.Stroke(Shape.Svg($"M-700 {170 + i * 42}Q0 {64 + i * 50} 700 {170 + i * 42}"), Clear(Cocoa, 0.3f), 5, planks);
            });
            SKPath edge = Shape.Svg($"M-700 170Q0 64 700 170");
            pen.Stroke(edge, Line(Straw), 38);
            pen.Stroke(edge, Mix(Straw, Clay, 0.15f), 28);
            pen.Stroke(edge.Move(0, -6), Pal.Light(Straw), 6);
        }, SKRect.Create(-660, 80, 1320, 290)),
        /// <summary>Water along the lower edge.</summary>
        Waves = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++)
            {
                // Each row starts 34 lower and is mixed darker, covering the foot of the one
                // before. T mirrors the last control point, so crests and troughs take turns
                // without being written out.
                float top = i * 34, low = top + 8;
                pen.Mark(Shape.Svg($"M-700 {top + 14}Q-600 {top - 16} -500 {low}T-300 {low}T-100 {low}T100 {low}T300 {low}T500 {low}T700 {low}V300H-700Z"), Mix(Lake, Denim, i * 0.22f));
            }
        }, SKRect.Create(-680, -20, 1360, 240)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-34, -30, 1.15f, () => Things.LetterFish(pen, "A", Apricot), -8);
            pen.At(40, 46, 1.15f, () => Things.LetterFish(pen, "B", Pal.Sky), 6);
        });

    public static Picture Fish(char letter) => fish.GetOrAdd(letter, _ => Pen.Draw(pen => Things.LetterFish(pen, $"{letter}", ColourOf(letter))));

    /// <summary>A letter that a place waits for.</summary>
    public static readonly TextStyle Wanted = new(54, Clear(Cocoa, 0.8f), Weight.Bold);

    /// <summary>This fish belongs here: its form is cut into the wood, in its colour.</summary>
    public static Picture Hollow(char letter) => hollows.GetOrAdd(letter, _ => Pen.Draw(pen =>
    {
        // Body and tail as one outline. It is filled dark, then again in the letter's pale colour
        // 5 lower and kept within the outline, which leaves a dark strip at the upper edge like
        // the shadow in a carving.
        SKPath place = Shape.Blob(-45, 0, -31, -34, 4, -44, 38, -30, 52, 2, 38, 31, 4, 44, -31, 34).Plus(Shape.Blob(-58, -20, -40, -4, -40, 6, -58, 22, -53, 0));
        SKColor own = ColourOf(letter);
        pen.Mark(place, Mix(Chestnut, Cocoa, 0.4f));
        pen.Mark(place.Move(0, 5), Mix(own, Milk, 0.3f), place);
        pen.Stroke(place, Mix(Chestnut, Cocoa, 0.3f), 4);
    }));

    /// <summary>On the rail.</summary>
    public static Picture Hands(Figure whose) => Pen.Draw(pen =>
    {
        foreach (int way in new[] { -1, 1 })
            pen.Piece(() => pen.Fill(Shape.Box(way * 74 - 21, -18, 42, 35, 17), whose.Skin, 5));
    });

    /// <summary>
    /// The same letter has the same colour everywhere: 'A' is 65, and 65 % 6 = 5 gives Lilac, while
    /// 'B' gives Apricot. Adding or reordering colours changes what most letters get, but fish and
    /// hollow still agree.
    /// </summary>
    static SKColor ColourOf(char letter) => colours[letter % colours.Length];

    /// <summary>With corks along its edge.</summary>
    static void DrawNet(Pen pen)
    {
        SKPath net = Shape.Blob(90, 510, 640, 540, 1190, 510, 1250, 620, 1190, 704, 640, 712, 90, 704, 30, 620);
        // Each line leans 440 to the side on its way down, so the first must start far left of the
        // net to fill its lower left corner.
        for (int x = -700; x < 1300; x += 62)
        {
            pen.Stroke(Shape.Svg($"M{x} 280L{x + 440} 720"), Clear(Milk, 0.2f), 3.5f, net);
            pen.Stroke(Shape.Svg($"M{x + 440} 280L{x} 720"), Clear(Milk, 0.2f), 3.5f, net);
        }
        pen.Stroke(net, Clear(Milk, 0.5f), 6);
        using var measure = new SKPathMeasure(net, true);
        // The outline is closed, so its end is its beginning. Stopping 60 short keeps the last
        // cork from crowding the first.
        for (float at = 0; at < measure.Length - 60; at += 118)
            if (measure.GetPosition(at, out SKPoint cork)) pen.Fill(Shape.Oval(cork.X, cork.Y, 14, 11), Coral, 4);
    }
}
