/*
 * Draws the vector pictures of the painting wall, the street house, the tools, the cat and the
 * game's icon. Each picture is a static field or method result built from a drawing function, and
 * several share the mixed colours at the top. Small pictures are put together into larger ones,
 * here in the icon and also in the tool bar and scenes, so a changed size or origin shows in
 * several places. The private helpers draw parts of the wall and the bands of the colour field.
 * Inside a drawing y grows downwards, while positions in a scene grow upwards.
 */
using Painting;
using SkiaSharp;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    /// <summary>
    /// Static fields get their values in textual order, so these stay above the pictures that use
    /// them; read too early, they would still be the transparent default.
    /// </summary>
    static readonly SKColor wash = Mix(Sky, Milk, 0.25f), tile = Mix(Coral, Apricot, 0.3f), stones = Mix(Mix(Sky, Lilac, 0.4f), Linen, 0.35f);

    /// <summary>Where the wall can be painted, in units of the screen.</summary>
    public static readonly Area WallRoom = new(new(-640, -236), new(640, 250));

    /// <summary>All that the camera may show.</summary>
    public static readonly Picture Frame = new(_ => { }, SKRect.Create(-640, -360, 1280, 720));

    /// <summary>Light blue, with tiles on top, flowers that hang over it, and a painted border at its foot. An olive tree throws its shadow on it.</summary>
    public static readonly Picture Wall = Land.Sized(1280, 610, land =>
    {
        // The wall hangs at y -55 in the scene, so its 610 units run from 250 down to -360. The
        // painted border starts at 486, which falls on -236, the lower end of WallRoom. Move one
        // of these numbers and the others must follow.
        Pen pen = land.Pen;
        // Two units stick out on either side, so no bare edge shows. The box ends at 508, below
        // the street's start at 490, which is drawn over it later.
        pen.Gradient(Shape.Box(-2, 8, 1284, 500, 0), 8, 490, Mix(wash, Milk, 0.4f), wash);
        TreeShadow(pen, 900, 60);
        Bricks(pen, 560, 452);
        Bricks(pen, 60, 300);
        Bricks(pen, 1212, 330);
        // Each tile ends in a half ellipse whose lowest point is 14 + 26 = 40. The lighter tile of
        // the next pass ends at 8 + 24 = 32, so 8 units of this darker one remain as its rim. The
        // step of 64 leaves a gap of 4, and the last tile, at 1260, reaches past the right edge.
        for (float x = -20; x < 1290; x += 64) pen.Mark(Shape.Svg($"M{x} -6H{x + 60}V14A30 26 0 0 1 {x} 14Z"), Mix(tile, Cocoa, 0.12f));
        for (float x = -20; x < 1290; x += 64) pen.Mark(Shape.Svg($"M{x} -6H{x + 58}V8A29 24 0 0 1 {x} 8Z"), tile);
        for (float x = -20; x < 1290; x += 64) pen.Mark(Shape.Box(x + 9, 0, 14, 20, 7), Clear(Milk, 0.35f));
        HangingFlowers(pen, 0, 190, Rose, Coral);
        // A negative reach grows to the left, here from 1280 to 1050.
        HangingFlowers(pen, 1280, -230, Lilac, Plum);
        Pavement(pen);
        // Comes last, so that the grain lies over everything drawn before.
        land.Grain(0.5f);
    });

    /// <summary>The house on whose wall one paints, seen from the street.</summary>
    public static readonly Picture HouseWall = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Shadow(0, 322, 620);
        pen.Piece(() =>
        {
            SKPath house = Shape.Box(-520, -250, 1040, 570, 12);
            pen.Fill(house, wash, 10);
            // Ten units wider than the house on either side and 16 deeper; the house's path is
            // handed over to bound it.
            pen.Mark(Shape.Box(-530, 236, 1060, 100, 0), Lake, house);
            // The diamonds are centred on 278, halfway between the band's top at 236 and the
            // house's foot at 320. The last one starts at 492 and would end at 532, beyond the
            // wall at 520, so it needs the bound too.
            for (float x = -500; x < 520; x += 62) pen.Mark(Shape.Round(3, x, 278, x + 20, 256, x + 40, 278, x + 20, 300), Clear(Milk, 0.8f), house);
        });
        // Drawn after the walls, because it overlaps their top by 18 units.
        pen.Fill(Shape.Box(-550, -276, 1100, 44, 14), tile, 8);
    });

    /// <summary>Painted stones around the picture.</summary>
    public static readonly Picture Frieze = Pen.Draw(pen =>
    {
        SKPath edge = Shape.Box(-438, -176, 876, 344, 10);
        // Both strokes follow one path, so the wider dark one shows 4 units on each side of the
        // lighter one. Its inner edge, at 428, covers the rim of a painting shown 860 wide, which
        // ends at 430.
        pen.Stroke(edge, Cocoa, 20);
        pen.Stroke(edge, Straw, 12);
    });

    public static readonly Picture Pot = Pen.Draw(pen =>
    {
        pen.Shadow(0, 50, 52);
        pen.Piece(() =>
        {
            SKPath pot = Shape.Round(12, -48, -34, 48, -34, 38, 50, -38, 50);
            pen.Fill(pot, Lake, 8);
            // At this height the pot is only about 40 wide to each side, so the curve's ends at 48
            // overshoot and are bounded by the pot's path.
            pen.Stroke(Shape.Curve(-48, 30, -24, 22, 0, 32, 24, 22, 48, 30), Sun, 8, pot);
            pen.Fill(Shape.Oval(0, -34, 52, 17), Mix(Lake, Sky, 0.5f), 4);
        });
    });

    /// <summary>White: it takes the colour in use.</summary>
    public static readonly Picture Paint = Pen.Draw(pen =>
    {
        SKPath paint = Shape.Blob(-42, -34, -20, -44, 20, -44, 42, -34, 36, -24, 30, 4, 20, 6, 16, -18, -6, -20, -14, -6, -24, -8, -26, -22);
        pen.Mark(paint, SKColors.White);
        pen.Mark(Shape.Oval(-14, -36, 13, 3.5f), new SKColor(255, 255, 255));
    });

    /// <summary>
    /// Kept apart from the pot, so that the tinted paint can be drawn between the two and the
    /// handle stands in front of it.
    /// </summary>
    public static readonly Picture BrushInPot = Pen.Draw(pen => pen.At(10, -38, 1, () =>
    {
        pen.Fill(Shape.Box(-5, -62, 11, 58, 5), Straw, 3);
    }, degrees: 24));

    /// <summary>
    /// White, because the falling drop is tinted with the colour of the stroke taken back.
    /// </summary>
    public static readonly Picture Drop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 16), SKColors.White));

    /// <summary>
    /// Leaves a wooden rim of 30 units around the colour field of 600 by 340.
    /// </summary>
    public static readonly Picture Palette = Pen.Draw(pen => Wood.Box(pen, 660, 400, 50, Honey, 9));

    /// <summary>All colours: from light to dark, and below them those of skin, wood and stone.</summary>
    public static readonly Picture Colours = new(canvas =>
    {
        SKColor[] hues = [Pomegranate, Coral, Apricot, Sun, Meadow, Olive, Cypress, Lake, Sky, Denim, Plum, Lilac, Rose];
        SKColor[] earths = [Milk, Peach, Honey, Almond, Walnut, Chestnut, Cocoa, Mushroom, Silver];
        using var clip = new SKRoundRect(SKRect.Create(-300, -170, 600, 340), 34);
        // Must precede the drawing it cuts. Without antialiasing a pixel at the round corners is
        // either fully coloured or empty, never a faded mixture.
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, antialias: false);
        Band(canvas, SKRect.Create(-300, -170, 600, 258), hues);
        // Whitens the hues at the top and darkens them at the bottom. Between the stops 0.42 and
        // 0.6, about y -62 to -15, both are fully clear and the pure hue shows. Two clear stops
        // let each fade keep its own colour.
        using (SKShader light = SKShader.CreateLinearGradient(new(0, -170), new(0, 88),
            [Clear(Milk, 0.75f), Clear(Milk, 0), Clear(Night, 0), Clear(Night, 0.55f)], [0, 0.42f, 0.6f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light }) canvas.DrawRect(SKRect.Create(-300, -170, 600, 258), paint);
        Band(canvas, SKRect.Create(-300, 88, 600, 82), earths);
    }, SKRect.Create(-300, -170, 600, 340));

    /// <summary>Around the tool in use.</summary>
    public static readonly Picture InUse = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 3, 53, 53), Sun, 9));

    public static readonly Picture CatBody = Pen.Draw(pen =>
    {
        pen.Shadow(0, -2, 66);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-34, -84, 0, -94, 34, -84, 50, -30, 44, -2, 0, 2, -44, -2, -50, -30), Apricot, 8);
            pen.Fill(Shape.Oval(-18, -6, 16, 11), Milk, 3);
            pen.Fill(Shape.Oval(18, -6, 16, 11), Milk, 3);
        });
        pen.Mark(Shape.Oval(0, -46, 21, 28), Milk);
    });

    /// <summary>
    /// Starts inside the body's outline, so it is drawn first and the body hides its root.
    /// </summary>
    public static readonly Picture CatTail = Pen.Draw(pen => pen.Fill(Shape.Tube(Shape.Curve(34, -12, 72, -22, 80, -58, 66, -80), 17), Apricot, 4));

    /// <summary>Somebody has painted here before; it stands on its foot.</summary>
    public static readonly Picture Rainbow = Pen.Draw(pen =>
    {
        // The radii are 27 apart and the strokes 29 wide, so neighbours overlap by 2 and no gap
        // shows. The ends lie on y 0, which is the foot.
        foreach (var (radius, colour) in new[] { (200, Pomegranate), (173, Sun), (146, Meadow), (119, Denim) }) pen.Stroke(Shape.Svg($"M{-radius} 0A{radius} {radius} 0 0 1 {radius} 0"), colour, 29);
    });

    /// <summary>The cat before a wall that is full of colours.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-104, -92, 208, 176, 16), wash, 5);
        (float Y, SKColor Colour)[] bows = [(0, Pomegranate), (17, Sun), (34, Meadow), (51, Denim)];
        // Bows are 17 wide and 17 apart at the top, so they touch. Lower ones also start further
        // in: the last, with y 51, begins at (-60.5, 26.4).
        foreach (var (y, colour) in bows) pen.Stroke(Shape.Curve(-86 + y * 0.5f, 6 + y * 0.4f, -20, -76 + y, 60, -60 + y, 88, -20 + y), colour, 17);
        pen.At(-38, 92, 0.92f, () =>
        {
            CatTail.Draw(pen.Canvas);
            CatBody.Draw(pen.Canvas);
            pen.At(4, -104, 1.1f, () => Animals.Cat.DrawHead(pen), degrees: -8);
        });
        pen.At(62, 52, 0.85f, () =>
        {
            Pot.Draw(pen.Canvas);
            Tinted.Draw(pen, Paint, Pomegranate);
            BrushInPot.Draw(pen.Canvas);
        });
    });

    /// <summary>How wide a stroke is.</summary>
    public static Picture Dot(float width) => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, width / 2, width / 2), Chestnut));

    /// <summary>
    /// The colours are spread evenly between points 20 units inside the edges, and clamping keeps
    /// the first and last one plain out there. Over 600 units, 13 hues lie about 47 apart and 9
    /// earths 70.
    /// </summary>
    static void Band(SKCanvas canvas, SKRect room, SKColor[] colours)
    {
        using SKShader shader = SKShader.CreateLinearGradient(new(room.Left + 20, 0), new(room.Right - 20, 0), colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }

    /// <summary>The street before the wall, behind the tools.</summary>
    static void Pavement(Pen pen)
    {
        const float Foot = 490;
        pen.Gradient(Shape.Box(-2, Foot, 1284, 130, 0), Foot, 610, Mix(stones, Milk, 0.25f), stones);
        // Odd rows start 46 further left, half a step, so the joints alternate. The third row ends
        // at 490 + 26 + 68 + 26 = 610, exactly the picture's foot.
        for (int row = 0; row < 3; row++)
            for (float x = row % 2 * -46 - 20; x < 1290; x += 92) pen.Mark(Shape.Box(x, Foot + 26 + row * 34, 84, 26, 12), Clear(Milk, 0.35f));
        pen.Mark(Shape.Box(-2, Foot - 4, 1284, 18, 0), Lake);
        for (float x = 6; x < 1290; x += 40) pen.Mark(Shape.Round(2, x, Foot + 5, x + 9, Foot - 2, x + 18, Foot + 5, x + 9, Foot + 12), Sun);
    }

    /// <summary>Here the paint has come off.</summary>
    static void Bricks(Pen pen, float x, float y) => pen.At(x, y, 1, () =>
    {
        foreach (var (left, top) in new[] { (-34f, -9f), (2f, -9f), (-16f, 9f) }) pen.Mark(Shape.Box(left, top, 32, 14, 4), Clear(tile, 0.35f));
    });

    /// <summary>A climber from the neighbours' garden, densest in the corner.</summary>
    static void HangingFlowers(Pen pen, float corner, float reach, SKColor light, SKColor strong)
    {
        // The fixed seed gives the same plant at each drawing. Adding or dropping one call to it
        // changes all that follows.
        var chance = new Random(8);
        const int Leaves = 46;
        for (int i = 0; i < Leaves; i++)
        {
            // The square lets the plant hang deep at the corner and thin out along the wall: at
            // most 202 at the corner, 59.5 halfway and 12 at the far end.
            float along = chance.NextSingle(), x = corner + reach * along, y = 12 + (1 - along) * (1 - along) * 190 * chance.NextSingle();
            pen.At(x, y, 1, () => pen.Mark(Shape.Oval(0, 0, 17, 9), Mix(i % 2 == 0 ? Olive : Meadow, Cypress, 0.25f * chance.NextSingle())), degrees: chance.Next(180));
        }
        for (int i = 0; i < Leaves / 2; i++)
        {
            float along = chance.NextSingle(), x = corner + reach * along, y = 14 + (1 - along) * (1 - along) * 184 * chance.NextSingle();
            pen.Draw(Badge.Flower, x, y, 13, i % 3 == 0 ? strong : light);
            pen.Mark(Shape.Oval(x, y, 4.5f, 4.5f), Sun);
        }
    }

    /// <summary>A twig with long leaves, as the sun paints it.</summary>
    static void TreeShadow(Pen pen, float x, float y)
    {
        SKColor shadow = Clear(Plum, 0.12f);
        pen.Stroke(Shape.Curve(x + 120, y - 30, x - 60, y + 30, x - 250, y + 50), shadow, 9);
        // Nine pairs of leaves follow the twig to the left and slightly down. Each leaf is drawn
        // 40 off the twig and turned with its side, to 40 or -24 degrees.
        for (int i = 0; i < 9; i++)
            foreach (int side in new[] { -1, 1 })
                pen.At(x + 50 - i * 34, y + 2 + i * 5.4f, 1, () => pen.Mark(Shape.Oval(0, side * 40, 11, 31), shadow), degrees: 8 + side * 32);
    }
}
