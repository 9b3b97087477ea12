/*
 * Holds what depends on a beast's pose: where middle and head are, how the body leaps, how legs
 * and paws are drawn, and where a rider sits and holds on. Does and Gallops choose the pose, and
 * the properties after them turn it into measures that the drawing methods share, so a change to
 * Middle or HeadAt moves several parts at once. The ground is at y = 0 and up is negative. Walking
 * and galloping belong to Doing.Stand, which is why Going returns to it; DrawReared and DrawAcross
 * compose pictures of their own.
 */
namespace Art;

/// <summary>What an animal does where it is: <c>(Animals.Sheep with { Does = Doing.Graze }).View()</c>.</summary>
public enum Doing { Stand, Graze, Drink, Lie, Sleep, Rear, Strike }

// Beasts bent to the ground, lying and at a gallop.
public sealed partial record Beast
{
    /// <summary>
    /// Stand unless set, as the first value of the enum.
    /// </summary>
    public Doing Does { get; init; }

    /// <summary>Runs in leaps, with both forelegs in front.</summary>
    public bool Gallops { get; init; }

    /// <summary>
    /// Sleep counts here and in IsBent: the body lies and the head is on the ground too. Lie keeps
    /// the head up.
    /// </summary>
    bool IsDown => Does is Doing.Lie or Doing.Sleep;

    /// <summary>On its hind legs: <see cref="Doing.Rear"/> threatens, <see cref="Doing.Strike"/> comes down with a paw.</summary>
    bool IsUp => Does is Doing.Rear or Doing.Strike;

    bool IsBent => Does is Doing.Graze or Doing.Drink or Doing.Sleep;

    /// <summary>
    /// The height of the body's middle, from which back, neck and head are measured. Legs of 1.5
    /// give -34 * 1.5 - 26 = -77. Lying down, the legs no longer count, and thick wool lies higher.
    /// </summary>
    float Middle => IsDown ? Pelt == Pelt.Wool ? -36 : -27 : -34 * Legs - 26;

    /// <summary>
    /// The middle of the head. A standing Horse has it at (64.6, -147); grazing, it comes to (96.6,
    /// -41.4), further forward and just above the ground. Trunks and long faces reach lower, so
    /// they are kept higher.
    /// </summary>
    SKPoint HeadAt => IsBent
        ? new(44 * Length + 22 + Neck * 0.3f + (IsDown ? 0 : 8 * Legs), (Nose == Nose.Trunk ? -66 : LongFace ? -46 : -34) * HeadSize)
        : new(44 * Length + Neck * 0.35f, Middle - 30 - Neck);

    internal override float RestSeconds => Does == Doing.Stand ? 0 : IsDown ? 2.6f : 1.7f;

    /// <summary>
    /// A copy, in which all else stays, Gallops included.
    /// </summary>
    internal override Living Going => this with { Does = Doing.Stand };

    /// <summary>
    /// Goes through the same lift and turn as the leaping body, or the rider would slide about on
    /// its back. A Girth of 1.24 raises the seat from 26 to about 32 above the middle.
    /// </summary>
    internal override SKPoint SaddleAt(Moment at)
    {
        var (up, pitch) = Leap(at);
        return SKMatrix.CreateRotationDegrees(pitch, 0, Middle).MapPoint(-16 * Length, Middle - (Hump ? 46 : 26) * Girth + up);
    }

    internal override SKPoint NeckAt(Moment at)
    {
        var (up, pitch) = Leap(at);
        // With a Neck above 20, the hands hold it about halfway up; a shorter one offers no room,
        // so they go just behind and below the middle of the head.
        SKPoint hold = Neck > 20 ? new(float.Lerp(Half * 0.62f, HeadAt.X, 0.55f) - 12, Middle - 18 - Neck * 0.42f) : new(HeadAt.X - 16, HeadAt.Y + 26);
        return SKMatrix.CreateRotationDegrees(pitch, 0, Middle).MapPoint(hold.X, hold.Y + up);
    }

    /// <summary>How the body goes up and down and leans back and forth.</summary>
    (float Up, float Pitch) Leap(Moment at)
    {
        // Without movement, or in any other pose, there is neither lift nor lean.
        if (!at.Moves || Does != Doing.Stand) return default;
        // Walking, the body is highest at phase 0 and 0.5 and down at 0.25 and 0.75: two bobs in
        // each round of the legs.
        return Gallops ? (-9 + at.Swing(9, 0.1f), at.Swing(5, 0.32f)) : (-2.5f * MathF.Abs(MathF.Cos(at.Phase * MathF.Tau)), 0);
    }

    void DrawLegs(Pen pen, Moment at, bool far)
    {
        if (IsDown) DrawFoldedLegs(pen, far);
        else if (Gallops && at.Moves)
        {
            // At a gallop the legs go in pairs, hind against fore by 0.45 of a round; the far leg
            // of each pair follows 0.1 later.
            float later = far ? 0.1f : 0;
            DrawLeg(pen, at, far ? 12 - Half * 0.5f : -Half * 0.62f, 0.45f + later, far);
            DrawLeg(pen, at, Half * (far ? 0.5f : 0.4f) + (far ? 10 : 0), later, far);
        }
        else
        {
            // Bent to the ground, the legs stand still, even if the moment moves. Otherwise near
            // hind and far fore go together, half a round apart from the other two.
            Moment legs = Does == Doing.Stand ? at : default;
            DrawLeg(pen, legs, far ? 12 - Half * 0.46f : -Half * 0.62f, far ? 0.5f : 0, far);
            DrawLeg(pen, legs, far ? Half * 0.5f + 12 : Half * 0.38f, far ? 0 : 0.5f, far);
        }
    }

    /// <summary>The body stands on end over the hind legs; one paw is lifted high, or has come down in front.</summary>
    void DrawReared(Pen pen, Moment at)
    {
        // The turn is in degrees, and a negative one lifts the front. The hip is the fixed point.
        float lean = Does == Doing.Strike ? -46 : -70 + at.Swing(2), hip = -Half * 0.35f;
        // Turns a whole drawing around the hip; At does the same for a single point. Both must use
        // the same lean and hip, or paws and head come off the body.
        void OnBody(Action draw) => pen.At(hip, Middle, 1, () => pen.At(-hip, -Middle, 1, draw), lean);
        SKPoint At(float x, float y) => SKMatrix.CreateRotationDegrees(lean, hip, Middle).MapPoint(x, y);
        void Paw(bool far)
        {
            SKPoint shoulder = At(Half * 0.28f, Middle + 10);
            float x = shoulder.X + (far ? 6 : 0), y = shoulder.Y + (far ? -6 : 4);
            // The far paw is always lifted. The near one comes down in front for a strike and
            // otherwise hangs in the air, swinging a little.
            var (tipX, tipY) = Does == Doing.Strike && !far ? (x + 56, y + 26) : far ? (x + 50, y - 34) : (x + 52, y - 24 + at.Swing(4));
            pen.Piece(() =>
            {
                SKPath arm = Shape.Limb(x, y, (x + tipX) / 2 + 8, (y + tipY) / 2 + 12, tipX, tipY, LegWidth + 3, LegWidth);
                pen.Fill(arm, far ? Shade(Skin) : Skin, 4);
                pen.Inlay(Shape.Oval(tipX + 3, tipY, LegWidth * 0.62f, LegWidth * 0.62f), Feet, arm, 3);
            });
        }
        OnBody(() => DrawTail(pen, at));
        Paw(far: true);
        // The hind legs are drawn outside OnBody and without a moment, so they stay upright on the
        // ground under the leaning body.
        DrawLeg(pen, default, hip + 26, 0, far: true);
        DrawLeg(pen, default, hip - 12, 0, far: false);
        OnBody(() => DrawTrunkOfBody(pen));
        Paw(far: false);
        // Only the head's place turns with the body. The face itself stays upright, or tips by 12
        // degrees for a strike, so that it still looks at the child.
        SKPoint head = At(HeadAt.X + 4, HeadAt.Y + 26);
        pen.At(head.X + 2, head.Y, HeadSize, () => DrawFace(pen, at), Does == Doing.Strike ? 12 : 0);
    }

    /// <summary>Hooves that look out from under the body.</summary>
    void DrawFoldedLegs(Pen pen, bool far)
    {
        float width = LegWidth * 0.9f, front = Half * 0.45f + (far ? 12 : 0), back = -Half * 0.55f;
        void Folded(float from, float to) => pen.Piece(() =>
        {
            SKPath leg = Shape.Limb(from, -width * 0.62f, (from + to) / 2, -width * 0.72f, to, -width * 0.5f, width, width * 0.92f);
            pen.Fill(leg, far ? Shade(Skin) : Skin, 4);
            pen.Inlay(Shape.Box(to - width * 0.3f, -width * 1.2f, width * 1.4f, width * 1.4f, 2), Feet, leg, 3);
        });
        Folded(front, front + 27);
        // The far hind leg would be behind the body, and wool hides the near one as well.
        if (!far && Pelt != Pelt.Wool) Folded(back, back + 25);
    }

    /// <summary>A tuft between the lips, or rings on the water.</summary>
    void DrawMeal(Pen pen, Moment at)
    {
        float x = HeadAt.X + 10;
        if (Does == Doing.Graze)
            foreach (var (aside, lean) in new[] { (-12f, -9f), (0f, 2f), (12f, 11f) })
                pen.Stroke(Shape.Curve(x + aside, 3, x + aside + lean * 0.4f, -8, x + aside + lean, -17), aside == 0 ? Meadow : Olive, 5.5f);
        // The 36 lies between the two widths, around 24 and 42, and makes the outer ring fainter.
        // It must stay between them if they change.
        if (Does == Doing.Drink)
            foreach (float wide in new[] { 24 + at.Swing(4), 42 + at.Swing(5) }) pen.Stroke(Shape.Oval(x, 2, wide, wide * 0.2f), Clear(Mix(Pal.Sky, Milk, 0.4f), wide < 36 ? 0.95f : 0.6f), 4);
    }

    /// <summary>Across somebody's shoulders, which are at 0: the body behind the head; in front the legs, that hang down, and the face.</summary>
    internal void DrawAcross(Pen pen, Moment at, bool front)
    {
        // Meant to be called twice, with the bearer's head drawn in between: first the body, then
        // legs and face.
        if (!front)
        {
            pen.Fill(Pelt == Pelt.Wool ? Shape.Fluff(-4, -16, 78, 30, 13) : Shape.Blob(-80, -12, -60, -36, 0, -44, 60, -36, 80, -12, 50, 12, 0, 16, -50, 12), Fur, 8);
            return;
        }
        foreach (float x in new[] { -56f, -42f, 42f, 56f })
            pen.Piece(() =>
            {
                // The feet are drawn in towards the middle: a leg that starts at 56 ends near 40.
                float foot = x * 0.72f + at.Swing(1.5f);
                SKPath leg = Shape.Limb(x, -8, x * 1.02f, 14, foot, 40, 16, 14);
                pen.Fill(leg, Skin, 3);
                if (Pelt == Pelt.Wool) pen.Inlay(Shape.Box(x - 16, -20, 32, 36, 8), Fur, leg, 2);            // else they look like more arms
                pen.Inlay(Shape.Box(foot - 12, 27, 24, 25, 2), Feet, leg, 2);
            });
        pen.At(84, -30 + at.Swing(1.5f, 0.2f), 0.78f * HeadSize, () => DrawFace(pen, at), 8);
    }
}
