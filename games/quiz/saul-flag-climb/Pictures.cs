/*
 * Draws the level's scenery, flags and targets in code, with y pointing downwards, so that what
 * stands on the ground has negative heights. Lengths of the scene come from Wall and are divided
 * by Wall.Pixel to become lengths of a picture. The fixed pictures are static fields, set once in
 * the order of the text, so a field that reads another at once has to stand below it. Flag and
 * Card make a new picture per call, because they depend on an answer; Of and SizeOnFlag choose
 * what goes on a flag and how large.
 */
using Kelmo.Films;

namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Flags, the vine, targets and the spear.</summary>
static class Pictures
{
    /// <summary>From the spear's middle to its tip.</summary>
    public const float HalfSpear = 3 / Wall.Pixel;

    /// <summary>
    /// The index is the number of the question. Flags makes one flag per colour and reads this
    /// array while it is being set, so there must be as many colours as SubLevels, and this has to
    /// stay above Flags.
    /// </summary>
    static readonly SKColor[] hems = [Coral, Lake, Sun, Olive, Plum];

    /// <summary>
    /// Shared by Flag and HeartFlag, which lay a smaller white field on it; what stays uncovered is
    /// the coloured hem. Whoever changes this outline has to change that field in both.
    /// </summary>
    static readonly SKPath cloth = Shape.Svg($"M6 -176C40 -192 76 -158 128 -174V-82C76 -66 40 -100 6 -84Z");

    /// <summary>The opening in the wall.</summary>
    public static SKPath Window => Shape.Svg($"M-58 74V-30C-50 -90 50 -90 58 -30V74Z");

    /// <summary>One for each question, still without a picture.</summary>
    public static readonly Picture[] Flags = [.. hems.Select((_, i) => Flag(i, null))];

    public static readonly Picture
        Vine = Pen.Draw(pen =>
        {
            // The height of the wall in units of the picture. It is negated in the path because up
            // is minus; the stem ends 20 above the wall's edge.
            float height = (Wall.Edge - Wall.Ground) / Wall.Pixel;
            SKPath stem = Shape.Svg($"M4 4C-24 -80 26 -150 0 -230S-22 -370 4 {-height - 20}");
            pen.Fill(Shape.Tube(stem, 22), Mix(Cypress, Chestnut, 0.45f), 5);
            // Leaves change sides, even ones left and odd ones right, each tilted its own way. The
            // first is at -20 and the last, i = 14, at -20 - (height - 20) = -height, so they fill
            // the stem for any height.
            for (int i = 0; i < 15; i++) pen.At(i % 2 == 0 ? -34 : 34, -20 - i * (height - 20) / 14, 0.92f, () => Things.VineLeaf(pen), i % 2 == 0 ? -50 : 50);
            pen.At(0, 14, 1.2f, () => Things.FlowerPot(pen, Coral));
        }),
        /// <summary>Light that comes from the flags above the vine and fills the screen.</summary>
        Rays = Pen.Draw(pen =>
        {
            // Low - Edge, not Edge - Low, turns the scene's upward y into the picture's downward
            // one; the further 90 lifts the centre from the edge of the wall to the flags.
            const float X = Wall.VineX / Wall.Pixel, Y = (Wall.Low - Wall.Edge) / Wall.Pixel - 90, Far = 1500;
            SKPath screen = Shape.Box(-660, -380, 1320, 760, 0);
            pen.Mark(screen, Mix(Sun, Milk, 0.35f));
            for (int i = 0; i < 16; i++)
            {
                // Each ray is a 32nd of a turn wide and starts a 16th after the one before, so
                // gaps are as wide as rays: ray 1 goes from 22.5 to 33.75 degrees.
                float from = i * MathF.Tau / 16, to = from + MathF.Tau / 32;
                pen.Mark(Shape.Round(0, X, Y, X + Far * MathF.Cos(from), Y + Far * MathF.Sin(from), X + Far * MathF.Cos(to), Y + Far * MathF.Sin(to)), Mix(Sun, Milk, 0.7f), screen);
            }
            // The smaller disc lies on the larger one, so the light grows towards the middle in
            // two steps.
            foreach (var (radius, light) in new[] { (260f, 0.4f), (170, 0.6f) }) pen.Mark(Shape.Oval(X, Y, radius, radius), Clear(Milk, light), screen);
        }),
        /// <summary>A socket for a flag.</summary>
        Holder = Pen.Draw(pen =>
        {
            pen.Shadow(0, 4, 44);
            pen.Fill(Shape.Svg($"M-34 8Q-38 -22 -22 -24H22Q38 -22 34 8Z"), Mix(Heather, Linen, 0.45f), 6);
            pen.Mark(Shape.Oval(0, -20, 13, 5), Mix(Cocoa, Heather, 0.3f));
        }),
        Room = Pen.Draw(pen => pen.Gradient(Shape.Box(-70, -90, 140, 180, 0), -90, 90, Mix(Plum, Night, 0.4f), Mix(Plum, Rose, 0.35f))),
        Frame = Pen.Draw(pen =>
        {
            pen.Stroke(Window, Mix(Heather, Linen, 0.35f), 11);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(5, side * 62, -34, side * 84, -46, side * 84, 84, side * 62, 72), Lake, 5);
            // Flowers stand at x = -56, -28, 0, 28 and 56, the outer two larger. The box is filled
            // after them, so that it hides their lower parts.
            for (int i = 0; i < 5; i++) pen.At(i * 28 - 56, 72, i is 0 or 4 ? 0.5f : 0.28f, () => Things.Flower(pen, i % 2 == 0 ? Coral : Sun));
            pen.Fill(Shape.Box(-76, 66, 152, 28, 8), Chestnut, 6);
        }),
        Spear = Pen.Draw(pen => DrawSpear(pen, isBent: false)), HitSpear = Pen.Draw(pen => DrawSpear(pen, isBent: true)),
        /// <summary>Saul's hand around it.</summary>
        Grip = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 11, 11), Cast.Paul.Skin, 4)),
        /// <summary>The shaft of the broken spear with its new flag.</summary>
        HeartFlag = Pen.Draw(pen =>
        {
            // The zigzag between -196 and -208 is where the shaft broke; SpearTip has the matching
            // jagged end on its left.
            pen.Fill(Shape.Svg($"M-6 0V-196L-1 -206L2 -196L6 -208V0Z"), Chestnut, 3);
            pen.Piece(() =>
            {
                pen.Fill(cloth, Coral, 7);
                pen.Mark(Shape.Svg($"M14 -166C44 -180 78 -148 120 -162V-92C78 -78 44 -110 14 -94Z"), Milk, cloth);
            });
            pen.At(67, -130, 0.62f, () => Things.Heart(pen, Coral));
        }),
        SpearTip = Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-60 -6L-66 0L-56 2L-62 7H40V-6Z"), Chestnut, 3);
            pen.Fill(Shape.Round(4, 30, -17, 84, 0, 30, 17, 42, 0), Silver, 4);
        }), 12)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // Vine stands earlier in this same declaration, so it is set by the time this runs.
            // Kiro and the flag follow, to lie in front of it.
            pen.At(-40, 96, 0.5f, () => Vine!.Draw(pen.Canvas));
            pen.At(-36, 92, 0.86f, () => Cast.Kiro.Draw(pen, Pose.Climb(0), shadow: false));
            pen.At(8, 94, 0.98f, () => Things.Flag(pen, Coral));
        });

    /// <summary>Targets of straw, each with what its level tells: the letters in his bag, the city, new life. A spear hits them, so nobody looks out of them.</summary>
    public static readonly Picture[] Targets =
    [
        Target(Coral, Wardrobe.Picture("Scroll"), 1), Target(Lake, Pen.Draw(Things.City), 2), Target(Olive, Pen.Draw(Things.Sprout), 3),
    ];

    /// <summary>Of a person only the head, else nobody would see who is angry.</summary>
    public static Picture Of(Answer answer) => Wardrobe.Head(answer.Drawn!.Now) ?? answer.Picture!;

    /// <summary>The longer side of what fills the white of a flag.</summary>
    public static float SizeOnFlag(Picture shown) => MathF.Min(94, 70 * MathF.Max(1, shown.Bounds.Width / shown.Bounds.Height));

    /// <summary>
    /// The number picks the hem, so it has to be 0 to 4. Without an answer the white field stays
    /// empty.
    /// </summary>
    public static Picture Flag(int number, Picture? answer) => Pen.Draw(pen =>
    {
        // The pole reaches from x = -5 to 6, just where the cloth begins.
        pen.Fill(Shape.Box(-5, -186, 11, 188, 5), Chestnut, 3);
        pen.Fill(Shape.Oval(0, -188, 9, 9), Sun, 2);
        pen.Piece(() =>
        {
            pen.Fill(cloth, hems[number], 7);
            pen.Mark(Shape.Svg($"M14 -166C44 -180 78 -148 120 -162V-92C78 -78 44 -110 14 -94Z"), Milk, cloth);
        });
        // By SizeOnFlag a square or tall answer gets 70, one 1.2 times as wide as high gets 84,
        // and from about 1.34 times on it stays at 94.
        if (answer is not null) pen.At(67, -128, 1, () => Ui.Centred(answer, SizeOnFlag(answer)).Draw(pen.Canvas));
    });

    /// <summary>An answer as the cards of the game look, for the tutorial.</summary>
    /// <param name="isRight">None while it isn't judged.</param>
    public static Picture Card(Picture shown, bool? isRight) => Pen.Draw(pen =>
    {
        Wood.Box(pen, 170, 190, 24, Milk, 8, gleam: false);
        Ui.Centred(shown, 140).Draw(pen.Canvas);
        // A card that isn't judged ends here, without coloured frame or sign.
        if (isRight is not bool right) return;
        pen.Stroke(Shape.Box(-88, -98, 176, 196, 28), right ? Olive : Pomegranate, 11);
        pen.At(76, -86, 1, () => (right ? Ui.Right : Ui.Wrong).Draw(pen.Canvas));
    });

    static void DrawSpear(Pen pen, bool isBent) => pen.Piece(() =>
    {
        // Only the tail and the middle move, to 14 and -14; the point is at y = 0 in both
        // pictures, so that a spear keeps its place in the target when it bends.
        float bend = isBent ? 14 : 0;
        pen.Fill(Shape.Tube(Shape.Svg($"M{-HalfSpear} {bend}Q0 {-bend} {HalfSpear - 40} 0"), 11), Chestnut, 3);
        pen.Fill(Shape.Round(4, HalfSpear - 50, -16, HalfSpear, 0, HalfSpear - 50, 16, HalfSpear - 38, 0), Silver, 4);
    });

    /// <summary>
    /// The disc with the number comes last, because it sits on the rim, at y = 104 of a radius of
    /// 112, and has to cover it.
    /// </summary>
    static Picture Target(SKColor colour, Picture told, int number) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 112, 112), colour, 10);
        pen.Mark(Shape.Oval(0, 0, 92, 92), Milk);
        pen.Mark(Shape.Oval(0, 0, 80, 80), Mix(Sky, Milk, 0.5f));
        Ui.Centred(told, 140).Draw(pen.Canvas);
        pen.Fill(Shape.Oval(0, 104, 31, 31), Sun, 6);
        new TextBlock($"{number}", new TextStyle(44, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 104);
    });
}
