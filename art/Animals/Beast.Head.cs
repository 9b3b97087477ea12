/*
 * Draws the head of a beast from its settings, with x growing to the right and y downwards.
 * DrawFace is the way in, for cards and for whole bodies alike, and calls the other methods in
 * painting order: what comes later covers what came before. Horns and ears therefore start inside
 * the skull's outline and are hidden there by the skull. Methods with a side get -1 for left and 1
 * for right and multiply x by it to mirror the shape. The features are centred on x = 3 or 4 and
 * not on 0, which turns the face a little to the right.
 */
namespace Art;

// The head lies around 0 and is 68 wide.
public sealed partial record Beast
{
    /// <summary>Camels and horses: the muzzle hangs below the face.</summary>
    bool LongFace => Nose == Nose.Broad && Snout > 1.25f;

    /// <summary>
    /// The order is the rule here: mane, spines, horns, ears and beard go behind the skull, then
    /// come muzzle, hair, eyes, nose and whiskers. Moving a call up or down changes what is
    /// covered.
    /// </summary>
    protected override void DrawFace(Pen pen, Moment at)
    {
        // The skull reaches 34 to each side, so a ruff of 45 by 43 shows as a rim all round it.
        if (Mane == Mane.Ruff) pen.Fill(Shape.Fluff(0, 0, 45, 43, 12), ManeColour, 8);
        // Only the part that runs down the back of the head, on the left; the forelock must lie
        // over the skull and is drawn by DrawTopHair.
        if (Mane == Mane.Crest) pen.Fill(Shape.Blob(0, -44, -30, -38, -48, -12, -46, 20, -36, 42, -20, 30, -16, 0), ManeColour, 6);
        // Shifted to the left and up, so that the spines stand out behind and above, while the
        // right edge at 36 hardly passes the skull's 34.
        if (Pelt == Pelt.Spines) pen.Fill(Spiky(-8, -10, 44, 40), Pattern, 6);
        // Horns come before ears, so an ear lies over the foot of its horn.
        foreach (int side in new[] { -1, 1 }) DrawHorn(pen, side);
        foreach (int side in new[] { -1, 1 }) DrawEar(pen, side);
        if (Beard) pen.Fill(Shape.Blob(-8, 26, 4, 24, 16, 26, 10, 44, 4, 52, -2, 44), Mix(Muzzle, ManeColour, 0.25f), 4);
        pen.Piece(() =>
        {
            SKPath skull = Shape.Blob(-34, 0, -25, -25, 0, -34, 25, -25, 34, 0, 27, 22, 0, 32, -27, 22);
            pen.Fill(skull, Skin, 7);
            if (Mask) pen.Inlay(Shape.Svg($"M4 34C-24 34 -34 14 -24 2C-30 -16 -10 -28 4 -16C18 -28 38 -16 32 2C42 14 32 34 4 34Z"), Muzzle, skull, 4);
            // One patch over the right eye's side. Long necks go without: a Giraffe has Patches
            // too, but its Neck is 120.
            if (Pelt == Pelt.Patches && Neck < 40) pen.Mark(Shape.Blob(8, -36, 40, -34, 38, 2, 22, 8, 8, -6), Pattern, skull);
            DrawMuzzle(pen);
        });
        // The right cheek gets a size of its own; the two lie around x = 2.5, in line with the
        // turned face.
        pen.Cheek(-22, 10);
        pen.Cheek(27, 10, 6);
        DrawTopHair(pen);
        if (Badge is Badge badge) pen.Draw(badge, 3, -23, 7.5f, Mix(Milk, Fur, 0.08f));
        if (Flower) pen.FlowerInHair(-22, -28);
        // A sleeper's eyes stay shut whatever the moment says. The lashes below repeat the same
        // condition, because they belong to open eyes; the two must change together.
        pen.Eyes(3, -5, 13, 6.2f, Temper, at.Blink || Does == Doing.Sleep);
        if (Lashes && !at.Blink && Does != Doing.Sleep) DrawLashes(pen);
        DrawNoseAndMouth(pen);
        // Two whiskers on each side, mirrored around x = 4. On the right they run from 24 to 42,
        // the upper one from y 12 up to 9, the lower one from 20 to 21.
        if (Whiskers)
            foreach (int side in new[] { -1, 1 })
                foreach (int down in new[] { 0, 8 }) pen.Stroke(Shape.Curve(4 + side * 20, 12 + down, 4 + side * 38, 9 + down * 1.5f), Cocoa, 3);
    }

    /// <summary>
    /// Paints only the patch under nose and mouth, which DrawNoseAndMouth fills in later.
    /// </summary>
    void DrawMuzzle(Pen pen)
    {
        float s = Snout;
        // These need no patch: a mask has already coloured the face, and the disc and the trunk
        // are painted together with the nose.
        if (Pelt == Pelt.Wool || Mask || Nose is Nose.Disc or Nose.Trunk) return;
        // Fixed in size: past the limit of LongFace, a larger Snout changes nothing more here. The
        // lower edge at 47 hangs well below the skull's 32.
        if (LongFace) pen.Fill(Shape.Blob(-18, 6, 4, 0, 27, 6, 31, 28, 20, 44, 4, 47, -13, 44, -23, 28), Muzzle, 6);
        else pen.Fill(Shape.Blob(4 - 21 * s, 15, 4 - 14 * s, 4, 4, 1, 4 + 14 * s, 4, 4 + 21 * s, 15, 4 + 15 * s, 28 * s, 4, 31 * s, 4 - 15 * s, 28 * s), Muzzle, 5);
    }

    void DrawNoseAndMouth(Pen pen)
    {
        switch (Nose)
        {
            case Nose.Broad:
                // Nostrils and mouth move down together on a long face: the mouth is at 22 + 13 =
                // 35 there, else at 15 + 9 = 24.
                float down = LongFace ? 22 : 15;
                pen.Mark(Shape.Oval(-5, down, 3.4f, 4.4f), Cocoa);
                pen.Mark(Shape.Oval(13, down, 3.4f, 4.4f), Cocoa);
                pen.Mouth(4, down + (LongFace ? 13 : 9), 20, Temper, 3.8f);
                break;
            case Nose.Disc:
                // The mouth comes first, so that the disc lies over it where they meet.
                pen.Mouth(4, 25, 16, Temper);
                pen.Fill(Shape.Blob(-12, 12, -8, 3, 4, 1, 16, 3, 20, 12, 16, 20, 4, 22, -8, 20), Muzzle, 3);
                pen.Mark(Shape.Oval(-1, 12, 2.8f, 4), Cocoa);
                pen.Mark(Shape.Oval(9, 12, 2.8f, 4), Cocoa);
                break;
            case Nose.Trunk:
                // Tusks come before the trunk, which hangs over them. No mouth is drawn in this
                // case, so a Temper shows in the eyes alone.
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(4 + side * 17, 20, 4 + side * 19, 30, 4 + side * 25, 34, 9, 5), Milk, 2);
                pen.Piece(() =>
                {
                    SKPath trunk = Shape.Tube(Shape.Svg($"M4 12C4 40 6 62 24 62Q38 61 38 46"), 18);
                    pen.Fill(trunk, Fur, 5);
                    foreach (var (x, y) in new[] { (4f, 26f), (5f, 38f), (9f, 50f) }) pen.Stroke(Shape.Curve(x - 12, y + 1, x, y + 3, x + 12, y - 1), Shade(Fur), 3.4f, trunk);
                    // Covers the upper end of the trunk, which starts at (4, 12), with the colour
                    // of the fur, so that it grows out of the face.
                    pen.Mark(Shape.Oval(4, 10, 9.5f, 9), Fur);
                });
                break;
            default:
                pen.Mark(Shape.Blob(-4, 9, 4, 6, 12, 9, 7, 15, 1, 15), Cocoa);
                // Sad, Angry and Surprised need a mouth of their own, the surprised one higher up
                // at 19. The other tempers share the fixed smile below.
                if (Temper is Temper.Sad or Temper.Angry or Temper.Surprised) pen.Mouth(4, Temper == Temper.Surprised ? 19 : 24, 15, Temper);
                else pen.Stroke(Shape.Svg($"M4 15V18M-5 18Q-1 25 4 19Q9 25 13 18"), Cocoa, 3.6f);
                break;
        }
        // Front teeth have no setting of their own: they come with the paddle tail, and another
        // tail takes them away. Being after the switch, they lie over the mouth.
        if (Tail == BeastTail.Paddle) pen.Fill(Shape.Box(-1, 23, 10, 10, 3), Milk, 0);
        if (Tooth) pen.Mark(Shape.Round(1, 10, 20, 16, 19, 13.5f, 27), Milk);
    }

    void DrawTopHair(Pen pen)
    {
        // The first match wins, so wool hides any mane setting. A tuft between long ears is a
        // narrow lock, elsewhere a wide fluff. A ruff adds nothing on top.
        if (Pelt == Pelt.Wool) pen.Fill(Shape.Fluff(1, -36, 23, 10, 7), Fur, 4);
        else if (Mane == Mane.Tuft && Ears == Ears.Long) pen.Fill(Shape.Blob(-12, -30, -6, -44, 4, -40, 12, -44, 14, -28, 4, -18), ManeColour, 3);
        else if (Mane == Mane.Tuft) pen.Fill(Shape.Fluff(1, -33, 15, 7, 6), ManeColour, 3);
        else if (Mane == Mane.Crest) pen.Fill(Shape.Blob(-14, -32, 0, -42, 14, -34, 12, -22, 4, -14, -2, -22), ManeColour, 3);
    }

    void DrawLashes(Pen pen)
    {
        // Mirrored around x = 3, where the eyes are centred: the upper lash goes from 20 to 26 on
        // the right and from -14 to -20 on the left.
        foreach (int side in new[] { -1, 1 })
            pen.Stroke(Shape.Svg($"M{3 + side * 17} {-10}L{3 + side * 23} {-15}M{3 + side * 18.5f} {-5}L{3 + side * 25} {-7}"), Cocoa, 3);
    }

    /// <summary>
    /// Ears.None has no case and draws nothing. A new kind needs its root inside the skull's
    /// outline, or a gap shows between ear and head.
    /// </summary>
    void DrawEar(Pen pen, int side)
    {
        float x = side * 22;
        switch (Ears)
        {
            case Ears.Point or Ears.Drooping:
                pen.Piece(() =>
                {
                    // One shape serves both kinds: the drop pushes the tip out and down. On the
                    // right it is at (31, -60) for a pointed ear and at (51, -34) for a drooping
                    // one.
                    float drop = Ears == Ears.Drooping ? 20 : 0;
                    pen.Fill(Shape.Round(5, x - side * 15, -18, x + side * (9 + drop), -60 + drop * 1.3f, x + side * 14, -8), Skin, 4);
                    pen.Mark(Shape.Round(3, x - side * 6, -22, x + side * (7 + drop * 0.9f), -48 + drop * 1.2f, x + side * 9, -16), Rose);
                });
                break;
            case Ears.Round:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(x * 1.2f, -27, 12, 12), Skin, 3);
                    pen.Mark(Shape.Oval(x * 1.2f, -26, 6.5f, 6.5f), Rose);
                });
                break;
            case Ears.Side:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(side * 36, -2, 13, 14), Skin, 3);
                    pen.Mark(Shape.Oval(side * 37, -1, 7, 8), Muzzle);
                });
                break;
            case Ears.Big:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(side * 31, -31, 20, 20), Skin, 4);
                    pen.Mark(Shape.Oval(side * 31, -30, 12, 12), Rose);
                });
                break;
            case Ears.Long:
                // The ear is drawn upright around its own root and then turned 20 degrees
                // outwards. It is the same on both sides, so only place and turn need the side.
                pen.At(x * 0.7f, -22, 1, () => pen.Piece(() =>
                {
                    pen.Fill(Shape.Blob(-10, 0, -12, -28, 0, -54, 12, -28, 10, 0), Skin, 4);
                    pen.Mark(Shape.Blob(-4, -6, -5, -28, 0, -42, 5, -28, 4, -6), Rose);
                }), side * 20);
                break;
            case Ears.Flop:
                // The turn lowers the tip on both sides; the leaf ear is turned the other way,
                // which lifts it.
                pen.At(x * 1.25f, -8, 1, () => pen.Fill(Shape.Blob(0, -8, side * 20, -7, side * 27, 3, side * 15, 9, 0, 6), Skin, 3), side * 14);
                break;
            case Ears.Hanging:
                // On a patched coat the ears take the colour of the patches: the Dog has Chestnut
                // ears on Straw fur.
                pen.Fill(Shape.Blob(side * 20, -30, side * 34, -28, side * 45, -6, side * 44, 18, side * 33, 20, side * 28, -4), Pelt == Pelt.Patches ? Pattern : Skin, 5);
                break;
            case Ears.Leaf:
                pen.At(x * 1.1f, -16, 1, () => pen.Piece(() =>
                {
                    pen.Fill(Shape.Blob(0, 7, side * 10, -9, side * 34, -12, side * 24, 8), Skin, 3);
                    pen.Mark(Shape.Blob(side * 8, 2, side * 14, -4, side * 26, -7, side * 19, 3), Rose);
                }), side * -12);
                break;
            case Ears.Sail:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Blob(side * 16, -26, side * 40, -38, side * 62, -20, side * 60, 12, side * 42, 28, side * 20, 16), Skin, 6);
                    pen.Mark(Shape.Blob(side * 28, -18, side * 42, -26, side * 52, -14, side * 50, 8, side * 40, 16, side * 28, 8), Mix(Skin, Rose, 0.6f));
                });
                break;
        }
    }

    /// <summary>
    /// Horns.None has no case and draws nothing. The feet of the horns are covered by ears and
    /// skull, which come later.
    /// </summary>
    void DrawHorn(Pen pen, int side)
    {
        switch (Horns)
        {
            case Horns.Short: pen.Fill(Shape.Svg($"M{side * 10} -26C{side * 16} -32 {side * 20} -38 {side * 17} -48C{side * 32} -42 {side * 32} -22 {side * 22} -16Z"), Linen, 3); break;
            case Horns.Long: pen.Fill(Shape.Svg($"M{side * 12} -26C{side * 22} -30 {side * 32} -40 {side * 28} -56C{side * 44} -44 {side * 40} -20 {side * 22} -14Z"), Linen, 3); break;
            case Horns.Straight: pen.Fill(Shape.Limb(side * 12, -24, side * 14, -48, side * 28, -62, 13, 6), Sand, 3); break;
            case Horns.Knobs:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Limb(side * 10, -26, side * 11, -40, side * 14, -48, 8, 8), Fur, 2);
                    pen.Fill(Shape.Oval(side * 14, -50, 7, 7), ManeColour, 2);
                });
                break;
            case Horns.Antlers:
                // The beam and its two tines are one path, so they get a single outline with no
                // lines across the forks.
                pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"""
                    M{side * 12} -26C{side * 14} -46 {side * 30} -48 {side * 34} -74M{side * 19} -44Q{side * 12} -54 {side * 14} -66
                    M{side * 30} -56Q{side * 42} -56 {side * 48} -66
                    """), 8), Clay, 2));
                break;
            case Horns.Curled:
                pen.Piece(() =>
                {
                    SKPath horn = Shape.Tube(Shape.Svg($"M{side * 16} -24C{side * 44} -40 {side * 60} -6 {side * 42} 6C{side * 30} 12 {side * 26} -4 {side * 36} -6"), 14);
                    pen.Fill(horn, Sand, 4);
                    // Each ridge is given by its middle and half its extent: the first runs from
                    // (25, -21) to (31, -39). Only x is mirrored.
                    foreach (var (x, y, dx, dy) in new[] { (28f, -30f, 3f, -9f), (44f, -22f, 8f, -6f), (50f, -6f, 10f, 2f) })
                        pen.Stroke(Shape.Curve(side * (x - dx), y - dy, side * (x + dx), y + dy), Shade(Sand), 3.4f, horn);
                });
                break;
        }
    }
}
