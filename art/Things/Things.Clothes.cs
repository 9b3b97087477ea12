/*
 * Draws garments and a suit of armour with Pen calls, each piece around x 0 so that a caller can
 * place it. Robe and ColourfulCoat differ only in what they hand to Coat, and Armour puts together
 * Breastplate, Helmet and Shield through pen.At. Within a piece the base shape comes first and is
 * then passed along to bound the folds, stripes and seams that run past its edge.
 */
namespace Art;

public static partial class Things
{
    public static void Robe(Pen pen, SKColor colour) => Coat(pen, colour, []);

    /// <summary>Joseph's coat.</summary>
    public static void ColourfulCoat(Pen pen) => Coat(pen, Coral, [Sun, Lake, Milk, Meadow, Plum]);

    /// <summary>
    /// Stripes are 23 apart and 12 wide, so 11 of the coat's own colour shows between them. The
    /// first starts at -114 and the fifth at -22; a sixth would start at 1, at the hem, so five is
    /// what fits. An empty array gives one light line near the hem instead.
    /// </summary>
    static void Coat(Pen pen, SKColor colour, SKColor[] stripes)
    {
        pen.Piece(() =>
        {
            SKPath coat = Shape.Svg($"M-20 -140Q0 -128 20 -140L46 -130L84 -74L56 -54L42 -74L52 0Q0 10 -52 0L-42 -74L-56 -54L-84 -74L-46 -130Z");
            pen.Fill(coat, colour, 8);
            for (int i = 0; i < stripes.Length; i++) pen.Stroke(Shape.Curve(-90, -114 + i * 23, 0, -108 + i * 23, 90, -114 + i * 23), stripes[i], 12, coat);
            if (stripes.Length == 0) pen.Stroke(Shape.Curve(-60, -10, 0, -4, 60, -10), Light(colour), 9, coat);
            pen.Stroke(Shape.Svg($"M0 -134V8"), Shade(colour), 4.5f, coat);
        });
        // The belt comes last, to lie over the stripes and the seam in the middle.
        pen.Fill(Shape.Svg($"M-44 -70Q0 -60 44 -70V-57Q0 -47 -44 -57Z"), Straw, 3);
    }

    public static void Sandals(Pen pen)
    {
        foreach (float x in new[] { -26f, 26f })
            pen.Piece(() =>
            {
                // The sole is built around x, so both sandals have the same outline and are not
                // mirrored. The straps follow as a second fill on top.
                pen.Fill(Shape.Blob(x, 0, x - 19, -12, x - 16, -44, x - 20, -72, x, -86, x + 20, -72, x + 16, -44, x + 19, -12), Sand, 5);
                pen.Fill(Shape.Tube(Shape.Svg($"M{x - 17} -52Q{x} -72 {x + 17} -52M{x} -64V-80M{x - 16} -20Q{x} -32 {x + 16} -20"), 8), Chestnut, 2);
            });
    }

    public static void Cloak(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath cloak = Shape.Svg($"M-22 -132Q0 -120 22 -132C48 -120 58 -60 64 -4Q40 8 20 -2Q0 8 -20 -2Q-40 8 -64 -4C-58 -60 -48 -120 -22 -132Z");
        pen.Fill(cloak, colour, 8);
        // A fold starts at x 12 and ends at 20, so the two spread as the cloth does.
        foreach (float x in new[] { -20f, 20f }) pen.Stroke(Shape.Curve(x * 0.6f, -92, x, -14), Shade(colour), 5, cloak);
        pen.Fill(Shape.Oval(0, -122, 10, 9), Sun, 3);
    });

    public static void Belt(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-80 -34Q0 -14 80 -34V-8Q0 12 -80 -8Z"), Chestnut, 5);
        // The box is turned into a ring 8 thick, so the leather shows through the middle of the
        // buckle.
        pen.Fill(Shape.Tube(Shape.Box(-17, -28, 34, 32, 7), 8), Sun, 2);
    });

    public static void Helmet(Pen pen)
    {
        // The plume comes before the helmet, which hides its root.
        pen.Fill(Shape.Svg($"M-8 -84C-40 -112 -70 -90 -72 -60C-52 -76 -34 -70 -10 -70Z"), Pomegranate, 5);
        pen.Piece(() =>
        {
            SKPath helmet = Shape.Svg($"M-46 -8C-56 -60 -30 -88 2 -88C34 -88 54 -62 48 -30L28 -36V-12L14 -2L10 -36H-14Q-20 -10 -30 0Z");
            pen.Fill(helmet, Silver, 8);
            pen.Stroke(Shape.Curve(-54, -40, 0, -50, 54, -38), Straw, 9, helmet);
        });
    }

    public static void Shield(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath shield = Shape.Svg($"M0 -118Q28 -104 54 -106C58 -50 40 -16 0 4C-40 -16 -58 -50 -54 -106Q-28 -104 0 -118Z");
        pen.Fill(shield, Straw, 5);
        // The coloured field is drawn smaller than the shield, by 16 at the top and 12 at the
        // sides, and what is left of the straw colour forms the rim.
        pen.Inlay(Shape.Svg($"M0 -102Q22 -92 42 -92C44 -48 30 -22 0 -9C-30 -22 -44 -48 -42 -92Q-22 -92 0 -102Z"), colour, shield, 6);
        pen.Mark(Shape.Star(0, -58, 24), Sun);
    });

    public static void Breastplate(Pen pen) => pen.Piece(() =>
    {
        SKPath plate = Shape.Svg($"M-52 -100L-24 -108Q0 -84 24 -108L52 -100Q42 -76 50 -58C54 -30 46 0 36 0H-36C-46 0 -54 -30 -50 -58Q-42 -76 -52 -100Z");
        pen.Fill(plate, Silver, 8);
        pen.Stroke(Shape.Svg($"M-52 -22Q0 -10 52 -22M0 -90V-16"), Mix(Silver, Heather, 0.5f), 5, plate);
        pen.Mark(Shape.Heart(0, -54, 16), Pomegranate);
    });

    /// <summary>A blunt toy sword, its tip upwards.</summary>
    public static void Sword(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Round(8, -10, -34, -10, -124, 0, -138, 10, -124, 10, -34), Silver, 5);
        pen.Fill(Shape.Box(-6, -36, 12, 32, 4), Chestnut, 2);
        // The guard covers -42 to -30 and so hides the joint of blade and grip, which meet at
        // about -35. It must follow both.
        pen.Fill(Shape.Box(-30, -42, 60, 12, 6), Sun, 3);
        pen.Fill(Shape.Oval(0, -3, 9, 8), Sun, 2);
    });

    public static void Armour(Pen pen)
    {
        pen.At(0, -2, 1, () => Breastplate(pen));
        // At this place the helmet's lowest point is -112, just above the shoulders at -110. The
        // shield follows last, as it overlaps the right side of the breastplate.
        pen.At(4, -112, 0.85f, () => Helmet(pen));
        pen.At(52, 0, 0.72f, () => Shield(pen, Denim));
    }
}
