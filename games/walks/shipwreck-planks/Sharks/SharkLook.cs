namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>A shark below the surface, seen from above: it looks to the right, its tail beats, and its fin cuts the water.</summary>
static class SharkLook
{
    const float Root = -92;

    static readonly SkiaSharp.SKColor back = Mix(Mix(Heather, Denim, 0.45f), Sea.Jade, 0.22f), rim = Mix(Night, Plum, 0.3f), belly = Mix(back, Milk, 0.3f);

    static readonly Picture
        tail = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Svg($"M16 -30C-20 -22 -60 -12 -88 -7L-142 -62C-146 -30 -132 -14 -126 0C-132 14 -146 30 -142 62L-88 7C-60 12 -20 22 16 30Z"), back, 5);
        })),
        body = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SkiaSharp.SKPath trunk = Shape.Svg($"M204 0C196 -34 120 -60 40 -54C-20 -50 -70 -38 -104 -27Q-112 0 -104 27C-70 38 -20 50 40 54C120 60 196 34 204 0Z");
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Fill(Shape.Svg($"M62 {side * 40}C40 {side * 70} 0 {side * 112} -48 {side * 128}C-46 {side * 96} -34 {side * 66} -22 {side * 38}Z"), back, 5);
                pen.Fill(trunk, back, 9);
            });
            pen.Mark(Shape.Svg($"M184 0C150 -22 80 -32 20 -28C-30 -24 -70 -14 -100 0C-70 14 -30 24 20 28C80 32 150 22 184 0Z"), Clear(belly, 0.55f), trunk);
            foreach (int side in new[] { -1, 1 })
            {
                foreach (float x in new[] { 66f, 80f, 94f }) pen.Stroke(Shape.Curve(x, side * 34, x - 7, side * 42, x - 4, side * 50), rim, 4, trunk);
                pen.Fill(Shape.Oval(142, side * 30, 13, 11), Milk, 1);
                pen.Mark(Shape.Oval(147, side * 28, 6, 6.5f), Cocoa);
            }
        }),
        fin = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(-112, side * 30, -40, side * 20, 36, side * 3), Sea.FoamColour, 8);
            pen.Fill(Shape.Svg($"M-58 0C-24 -17 22 -15 46 0C22 15 -24 17 -58 0Z"), rim, 2);
        });

    public static SceneObject Swimming() => new("Look")
    {
        new SceneObject("Tail", at: (Root, 0)) { new Image(tail), new Sway(11, 1.2f) }, new Prop(body), new Prop(fin),
    };
}
