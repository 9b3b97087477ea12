namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Grapes, trampoline, the roof of leaves and the valley behind it.</summary>
static class Pictures
{
    public const float ClothLength = 100;

    const float RoofHeight = 130, HalfRoof = 680;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f);

    public static readonly GrapeSpriteMap
        /// <summary>They hang from their stalk's upper end, at 0.</summary>
        Bunches = GrapeSpriteMap.Of(colour => Pen.Draw(pen => DrawBunch(pen, colour))),
        Icons = GrapeSpriteMap.Of(colour => Ui.Centred(Pen.Draw(pen => DrawBunch(pen, colour)), 104)),
        Signs = GrapeSpriteMap.Of(colour => colour.Spot(36)),
        Cloths = GrapeSpriteMap.Of(colour => Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-2, -13, ClothLength + 4, 26, 6), Cocoa);
            pen.Mark(Shape.Box(-2, -9, ClothLength + 4, 18, 4), colour.Colour);
            pen.Mark(Shape.Box(-2, -9, ClothLength + 4, 6, 3), Light(colour.Colour));
        }));

    public static readonly Picture
        Drop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 10), Mix(Plum, Pomegranate, 0.35f))),
        Bud = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-7f, 16f), (7f, 16f), (0f, 27f) }) pen.Fill(Shape.Oval(x, y, 7, 7), Mix(Meadow, Linen, 0.35f), 2);
        }),
        Gleam = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 62, 72), Clear(Mix(Sun, Milk, 0.6f), 0.55f))),
        LongTwig = Twig(125), ShortTwig = Twig(16),
        Frame = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Fill(Shape.Tube(Shape.Curve(side * 330, 0, side * 350, 92), 18), wood, 5);
                pen.Fill(Shape.Tube(Shape.Curve(side * 330, 0, side * 290, 92), 18), Shade(wood), 5);
            }
            pen.Fill(Shape.Tube(Shape.Curve(-312, 62, 312, 62), 16), wood, 5);
        }),
        Roof = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-HalfRoof, -46, HalfRoof * 2, 26, 6), wood, 5);
            for (int i = 0; i < 11; i++) pen.Fill(Shape.Box(-HalfRoof + i * 132, -62, 22, 70, 8), Shade(wood), 4);
            for (int i = 0; i < 96; i++)
            {
                float x = -HalfRoof + i * 14.4f, y = -RoofHeight / 2 + 8 + 47 * MathF.Sin(i * 2.4f);
                pen.At(x, y, 0.95f + i % 4 * 0.14f, () => Things.VineLeaf(pen), i * 53 % 130 - 65);
            }
        }),
        Spots = Pen.Draw(pen =>
        {
            for (int i = 0; i < 34; i++)
                pen.Mark(Shape.Oval(i * 377 % 1300 - 650, i * 211 % 520 - 160, 15 + i * 7 % 22, 10 + i * 5 % 13), Clear(Mix(Sun, Milk, 0.45f), 0.26f));
        }),
        Shade = Scenery.Vineyard,
        Valley = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(1000, 190, 54);
            land.Clouds(Milk, (210, 210, 1.1f), (560, 150, 0.8f), (860, 250, 0.7f));
            land.Hill(Mix(Denim, Lilac, 0.55f), 340, 290, 330, 360, 320, 280, 330);
            land.Hill(Mix(Meadow, Mint, 0.6f), 390, 350, 370, 400, 370, 345, 380);
            land.Put(Buildings.Tower, Mix(Linen, Sand, 0.4f), (330, 384, 0.7f));
            land.Hill(Mix(Meadow, Mint, 0.3f), 430, 410, 430, 440, 420, 400, 420);
            for (int row = 0; row < 3; row++)
                for (float x = 20 + row * 30; x < 1290; x += 62 + row * 12) land.Put(Growth.Vine, Mix(Olive, Mint, 0.3f - row * 0.1f), (x, 462 + row * 34, 0.42f + row * 0.12f));
            land.Grain();
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-44, -86, 1, () => DrawBunch(pen, SignedColour.Purple));
            pen.At(42, -66, 1, () => DrawBunch(pen, SignedColour.Green));
        });

    static void DrawBunch(Pen pen, SignedColour colour)
    {
        pen.At(0, 122, 1, () => Things.Grapes(pen, colour.Colour));
        pen.At(0, 56, 1, () => colour.Spot(21).Draw(pen.Canvas));
    }

    /// <summary>Hangs down from the roof to 0.</summary>
    static Picture Twig(float length) => Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Curve(4, -length, -7, -length * 0.6f, 7, -length * 0.3f, 0, 6), Chestnut, 8);
        for (float y = -length + 30; y < -14; y += 42) pen.At(y % 4 < -1 ? 16 : -16, y, 0.6f, () => Things.VineLeaf(pen), y * 3);
    });
}
