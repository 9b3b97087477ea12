/*
 * Draws fires and lamps with Pen calls, from the light at the back to the solid parts in front. A
 * flame is drawn before the thing that carries it, so that logs, spout or candle hide its foot.
 * DrawLamp and DrawStand are the unlit parts: OilLamp adds flame and shadow to the first, and the
 * two lamp stands combine both, with or without light.
 */
namespace Art;

public static partial class Things
{
    /// <summary>Flames that rise from 0.</summary>
    public static void Flames(Pen pen) => pen.Piece(() =>
    {
        // Three flames lie inside each other, 108, 74 and 44 high. The inner ones start 2 and 3
        // above the outer, so a rim of the darker colour stays around them.
        pen.Fill(Shape.Svg($"M0 0C-40 0 -52 -26 -40 -52C-34 -44 -28 -42 -24 -44C-30 -72 -8 -92 4 -108C6 -88 22 -78 24 -58C30 -60 32 -66 32 -74C48 -54 50 0 0 0Z"), Coral, 6);
        pen.Mark(Shape.Svg($"M0 -2C-26 -2 -30 -24 -20 -38C-14 -34 -10 -36 -8 -42C-8 -58 0 -66 4 -74C8 -58 26 -42 24 -22C22 -8 14 -2 0 -2Z"), Apricot);
        pen.Mark(Shape.Svg($"M1 -3C-12 -3 -14 -16 -6 -26C-2 -32 2 -36 3 -44C10 -32 16 -24 14 -14C12 -6 8 -3 1 -3Z"), Sun);
    });

    public static void Campfire(Pen pen)
    {
        pen.Shadow(0, 0, 62);
        pen.At(0, -12, 1, () => Flames(pen));
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                // Each log rises from 6 above the ground on one side to 22 on the other, and the
                // mirrored second log crosses over the first. The pale oval at the raised end is
                // its cut face.
                pen.Fill(Shape.Limb(side * -48, -6, 0, -14, side * 40, -22, 17, 17), Chestnut, 5);
                pen.Fill(Shape.Oval(side * 42, -22, 8, 9), Sand, 2);
            });
    }

    public static void OilLamp(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Fill(Shape.Drop(52, -52, 13), Apricot, 3);
        pen.Mark(Shape.Drop(52, -48, 7), Sun);
        DrawLamp(pen);
    }

    /// <summary>A lamp high on its stand, with its light.</summary>
    public static void LampStand(Pen pen)
    {
        // The glow comes first to lie behind everything. Its centre is close to the flame, which
        // the scaling puts at x 46.8 and y -178.8.
        pen.Mark(Shape.Oval(40, -184, 62, 62), Glow(0.45f));
        DrawStand(pen);
        pen.At(0, -132, 0.9f, () => OilLamp(pen));
    }

    /// <summary>A lamp high on its stand that has gone out.</summary>
    public static void LampStandWithoutLight(Pen pen)
    {
        DrawStand(pen);
        pen.At(0, -132, 0.9f, () =>
        {
            // A dark wick stands where the flame would be. DrawLamp is called directly, as OilLamp
            // would bring the flame along, and covers the lower end of the wick.
            pen.Mark(Shape.Box(47, -54, 9, 20, 4), Cocoa);
            DrawLamp(pen);
        });
    }

    static void DrawStand(Pen pen)
    {
        pen.Shadow(0, 0, 36);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-6, -124, 12, 120, 5), Straw, 3);
            pen.Fill(Shape.Svg($"M-34 0Q0 -28 34 0Z"), Straw, 4);
            // The top of this plate is at -132, the height at which both lamp stands place their
            // lamp. The three numbers must stay equal.
            pen.Fill(Shape.Box(-40, -132, 80, 12, 5), Straw, 3);
        });
    }

    /// <summary>Of clay, with a handle.</summary>
    static void DrawLamp(Pen pen)
    {
        Rod(pen, $"M-36 -26C-62 -40 -62 -8 -38 -12", Clay, 7);
        pen.Piece(() =>
        {
            SKPath lamp = Shape.Svg($"M-42 -22Q-44 -36 -24 -36H20L54 -40Q62 -28 46 -20C32 2 -36 4 -42 -22Z");
            pen.Fill(lamp, Clay, 7);
            pen.Stroke(Shape.Curve(-44, -20, 0, -14, 40, -20), Linen, 5, lamp);
        });
    }

    public static void Candle(Pen pen)
    {
        pen.Fill(Shape.Drop(0, -112, 14), Apricot, 3);
        pen.Mark(Shape.Drop(0, -108, 7), Sun);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-15, -88, 30, 78, 6), Milk, 6);
            pen.Fill(Shape.Box(-40, -14, 80, 14, 7), Straw, 4);
        });
        Rod(pen, $"M38 -8C60 -12 60 -34 42 -30", Straw, 7);
    }
}
