/*
 * Draws the pictures of the grape game from shapes and mixed colours. What looks the same
 * throughout is a static field, while what depends on the colour of the grapes comes from a method
 * that draws anew at each call, so a caller should keep the result. The private Draw methods hold
 * what several pictures share, such as the bunch and the worm. Static initialisers run from top to
 * bottom, so the two shared colours have to stay above the pictures that use them. Within a
 * picture, what is drawn later covers what came before.
 */
using SkiaSharp;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Bunches, vat, funnel, the box with the worms, and barrels.</summary>
static class Pictures
{
    /// <summary>
    /// Both the frame of the track and its drawing are laid out from this, centred on 0, so they
    /// reach from -27 to 27 and stay in step when it changes.
    /// </summary>
    public const float TrackHeight = 54;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), juice = Mix(Plum, Pomegranate, 0.35f);

    public static readonly Picture
        SmallBarrel = Ui.Centred(Pen.Draw(Things.Barrel), 56),
        /// <summary>The yard before the vineyard. It is pale, so that every colour of grapes stands out.</summary>
        Ground = Pen.Draw(pen => pen.Gradient(Shape.Svg($"M-660 16Q0 -22 660 16V320H-660Z"), 0, 260, Mix(Sand, Linen, 0.35f), Mix(Sand, Apricot, 0.35f))),
        VatBack = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 260);
            pen.Fill(Shape.Oval(0, -150, 262, 40), Mix(wood, Cocoa, 0.3f), 6);
        }),
        VatFront = Pen.Draw(pen => pen.Fill(Shape.Svg($"M-262 -150C-250 -98 250 -98 262 -150L234 -8C200 14 -200 14 -234 -8Z"), wood, 10)),
        /// <summary>An opening in its front, through which one sees the feet and how high the juice stands.</summary>
        Opening = Pen.Draw(pen => pen.Mark(Shape.Box(-206, -45, 412, 90, 18), Mix(Sand, Linen, 0.4f))),
        Edge = Pen.Draw(pen => pen.Stroke(Shape.Box(-206, -45, 412, 90, 18), Cocoa, 6)),
        /// <summary>Its level is at 0.</summary>
        Juice = Pen.Draw(pen =>
        {
            // Kept pale because Yard.Vat tints it with the colour of the grapes. It reaches 150
            // below its level and 240 to each side, so it still fills the opening, 412 by 90, when
            // the level has risen to its highest.
            pen.Mark(Shape.Svg($"M-240 2Q-180 -10 -120 2T0 2T120 2T240 2V150H-240Z"), Clear(Milk, 0.8f));
            // A second layer along the wave, 10 deep, makes the surface stand out from the juice
            // below it.
            pen.Mark(Shape.Svg($"M-240 2Q-180 -10 -120 2T0 2T120 2T240 2V12Q180 0 120 12T0 12T-120 12T-240 12Z"), Clear(Milk, 0.6f));
        }),
        /// <summary>Leads down to the left, into the vat. Its mouth is 110 above its place.</summary>
        Funnel = Pen.Draw(pen =>
        {
            SKColor board = Mix(wood, Straw, 0.35f);
            pen.Line = 6;
            // The pipe comes before the cone, whose lower end at -38 then hides the start of the
            // pipe at -50.
            pen.Fill(Shape.Tube(Shape.Svg($"M6 -50V-20Q0 34 -70 26L-152 4"), 66), board, 9);
            // The pipe ends at (-152, 4). A dark oval there, turned by 14 degrees to lie across
            // it, makes the end look open.
            pen.At(-156, 3, 1, () => pen.Fill(Shape.Oval(0, 0, 17, 40), Mix(Plum, Cocoa, 0.5f), 0), degrees: 14);
            pen.Fill(Shape.Svg($"M-122 -112H122L44 -38H-34Z"), board, 9);
            pen.Fill(Shape.Oval(0, -112, 124, 30), Mix(board, Milk, 0.4f), 4);
            // Smaller than the pale oval before it, 100 to 124, so a rim stays visible around the
            // dark mouth.
            pen.Mark(Shape.Oval(0, -110, 100, 20), Mix(Plum, Cocoa, 0.5f));
        }),
        /// <summary>In it live those who like what is spoiled.</summary>
        Bin = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 110);
            // The worms come before the box, whose upper edge is at -152, so that its front hides
            // their feet. The middle one stands right at that edge and shows nearly whole.
            foreach (var (x, y) in new[] { (-62f, -136f), (64f, -132f), (0f, -152f) }) pen.At(x, y, 1.15f, () => DrawWorm(pen));
            pen.Piece(() =>
            {
                SKPath box = Shape.Round(8, -116, -152, 116, -152, 98, 0, -98, 0);
                pen.Fill(box, Mix(Meadow, Olive, 0.4f), 9);
                // The bands run from -120 to 120, wider than the box, which narrows from 116 to 98
                // on each side. The box is handed over as well, to keep them within its slanting
                // sides.
                foreach (int y in new[] { -104, -54 }) pen.Stroke(Shape.Curve(-120, y, 120, y), Cypress, 6, box);
            });
        }),
        Track = new(canvas => DrawTrack(new Pen(canvas)), frame: SKRect.Create(0, -TrackHeight / 2, 80, TrackHeight)) { Repeats = true },
        BurstBarrel = Pen.Draw(pen => pen.At(0, 0, 0.86f, () =>
        {
            pen.Mark(Shape.Fluff(0, 66, 118, 26, 9), juice);
            // Each stave is drawn upwards from 0, so it turns about its foot. The angles grow from
            // the middle outwards, -16 and 18, then -46 and 48, which makes the staves fan out.
            foreach (var (x, turn) in new[] { (-62f, -46f), (-24f, -16f), (26f, 18f), (66f, 48f) }) pen.At(x, 60, 1, () => pen.Fill(Shape.Box(-13, -120, 26, 120, 10), wood, 5), turn);
            // Comes after the staves, so that the hoop lies across their feet.
            pen.Fill(Shape.Tube(Shape.Oval(0, 44, 62, 15), 8), Silver, 2);
            foreach (var (x, y) in new[] { (-92f, -50f), (0f, -88f), (88f, -56f) }) pen.Fill(Shape.Drop(x, y, 15), juice, 3);
        })),
        LongShadow = Pen.Draw(pen => pen.Mark(Shape.Svg($"M-34 0C-20 12 30 12 40 0L190 62C176 86 132 84 112 70Z"), Clear(Plum, 0.35f))),
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Apricot, Linen, 0.4f), Mix(Rose, Linen, 0.35f));
            pen.Mark(Shape.Box(-390, 92, 780, 60, 0), Mix(Clay, Linen, 0.35f));
        }),
        /// <summary>Between his head and what he thinks of.</summary>
        Thought = Pen.Draw(pen =>
        {
            // The bubbles shrink towards the right, from 18 to 13 to 9, so the thought belongs on
            // the left and the head on the right.
            pen.Fill(Shape.Oval(-40, -8, 18, 16), Milk, 4);
            pen.Fill(Shape.Oval(2, 4, 13, 12), Milk, 4);
            pen.Fill(Shape.Oval(34, 12, 9, 8), Milk, 4);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // The purple bunch comes first, so the smaller green one stands in front of it where
            // they overlap.
            pen.At(-34, 64, 1.15f, () => DrawBunch(pen, SignedColour.Purple));
            pen.At(46, 74, 0.95f, () => DrawBunch(pen, SignedColour.Green));
        });

    /// <summary>Full of juice, which still runs down his forehead from the bunch on his head.</summary>
    public static readonly Figure PurpleKiro = Cast.Kiro with
    {
        Cloth = Mix(Plum, Lilac, 0.3f),
        Legs = Plum,
        HeadCloth = Plum,
        OnHead = pen =>
        {
            // Each streak starts at -26 and ends at its length less 16: the longest, 26, runs down
            // to 10, the shortest, 9, only to -7. The bunch is drawn afterwards and lies over
            // their upper ends.
            foreach (var (x, length) in new[] { (-24f, 20f), (-8f, 9f), (10f, 14f), (26f, 26f) }) pen.Mark(Shape.Box(x - 4, -26, 8, length + 10, 4), juice);
            pen.At(0, -22, 0.36f, () => Things.Grapes(pen, Plum));
        },
    };

    public static Picture Bunch(SignedColour colour) => Pen.Draw(pen => DrawBunch(pen, colour));

    public static Picture SpoiledBunch(SignedColour colour) => Pen.Draw(pen => DrawSpoiled(pen, colour));

    /// <summary>Splashes where the bunches are trodden.</summary>
    public static Picture JuiceDrop(SignedColour colour) => Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 9), colour.Colour));

    public static Picture Barrel(SignedColour colour) => Pen.Draw(pen =>
    {
        pen.At(0, 0, 2, () => Things.Barrel(pen));
        // Drawn outside the doubled scale of the barrel, so its 38 is not enlarged with it.
        pen.At(0, -96, 1, () => colour.Spot(38).Draw(pen.Canvas));
    });

    /// <summary>Stands on its tip, about 160 high.</summary>
    static void DrawBunch(Pen pen, SignedColour colour)
    {
        pen.At(0, 0, 1.12f, () => Things.Grapes(pen, colour.Colour));
        // Has to follow the grapes, or they would cover the sign of the colour.
        pen.At(36, -28, 1.15f, () => colour.Spot(17).Draw(pen.Canvas));
    }

    /// <summary>Pale and dull, and somebody lives in it already.</summary>
    static void DrawSpoiled(Pen pen, SignedColour colour)
    {
        // Little of the grapes' own colour goes in, and no sign is drawn: the bin takes a spoiled
        // bunch of whatever kind, so its colour decides nothing there.
        pen.At(0, 0, 1.12f, () => Things.Grapes(pen, Mix(Mix(Olive, Mushroom, 0.55f), colour.Colour, 0.15f)));
        pen.At(34, -8, 0.9f, () => DrawWorm(pen));
    }

    /// <summary>Looks up, glad of everything that is spoiled. Its foot is at 0.</summary>
    static void DrawWorm(Pen pen)
    {
        SKColor skin = Mix(Sun, Mint, 0.3f);
        // The same path serves three times: it is filled, outlined and then given to the rings, so
        // that they follow the body when its curve changes.
        SKPath body = Shape.Tube(Shape.Curve(-12, 6, -8, -24, 6, -50), 30);
        pen.Fill(body, skin, 5);
        foreach (int y in new[] { -6, -24 }) pen.Stroke(Shape.Curve(-30, y - 2, 16, y + 6), Mix(skin, Olive, 0.6f), 5, body);
        pen.Fill(Shape.Oval(8, -62, 27, 26), skin, 5);
        // Mirrors the face about 8, the middle of the head: the eyes come to -2 and 18, the cheeks
        // to -10 and 26.
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(8 + side * 10, -68, 4.5f, 6), Cocoa);
            pen.Mark(Shape.Oval(8 + side * 18, -57, 5, 3.5f), Clear(Coral, 0.6f));
        }
        pen.Stroke(Shape.Svg($"M0 -55Q8 -46 16 -55"), Cocoa, 4);
    }

    static void DrawTrack(Pen pen)
    {
        // The tile is 80 wide but is painted from -2 to 82, so that no gap shows where it is
        // repeated.
        pen.Mark(Shape.Box(-2, -TrackHeight / 2, 84, TrackHeight, 0), Mix(Cocoa, Plum, 0.35f));
        pen.Mark(Shape.Box(-2, -TrackHeight / 2, 84, 22, 0), Mix(Linen, Clay, 0.35f));
        pen.Mark(Shape.Box(34, -TrackHeight / 2, 6, 22, 0), Clear(Chestnut, 0.6f));
        // The wheel sits at 40, the middle of the tile, so wheels follow each other at even steps
        // of 80 along the belt.
        pen.Mark(Shape.Oval(40, 12, 13, 13), Silver);
        pen.Mark(Shape.Oval(40, 12, 5, 5), Cocoa);
    }
}
