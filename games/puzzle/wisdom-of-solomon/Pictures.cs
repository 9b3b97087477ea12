/*
 * Draws the pictures of both riddles once, as static fields, and hands them out by letter or by
 * number of discs. In these drawings up is negative, while places in the scene grow upwards. The
 * sizes of cushions, peg and goal outlines depend on each other and on the places that
 * SS2_DroperBehaviour works out. Static fields are filled from top to bottom, so colours and
 * animals must stay above the pictures made from them.
 */
using SkiaSharp;

namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    /// <summary>
    /// Also the distance from disc to disc in SS2_DroperBehaviour.PlaceOf, so changing it moves the
    /// real discs along with the drawn ones.
    /// </summary>
    public const float DiscHeight = 62;

    /// <summary>
    /// Gives widths of 150, 220, 290 and 360; the widest just fits the foot of the peg, which is
    /// 368 wide.
    /// </summary>
    const float SmallestDisc = 150, DiscStep = 70;

    /// <summary>
    /// Taken by disc number, the smallest first. Tower.MostDiscs may not exceed the number of
    /// colours here, or the drawing runs past the end of the array.
    /// </summary>
    static readonly SKColor[] cloths = [Sun, Coral, Lake, Olive];

    static readonly SKColor marble = Mix(Linen, Rose, 0.25f), gold = Mix(Sun, Apricot, 0.3f);

    /// <summary>On a seat, chin in hand.</summary>
    public static readonly Gesture Ponder = Gesture.Sit with
    {
        Mood = Mood.Calm,
        PoseAt = (t, _) => Pose.Sit with { Left = new(10, -56), Right = new(20, -98), Tilt = 5, Bob = Pose.Sit.Bob + MathF.Round(3 * MathF.Sin(t * MathF.Tau)) / 2 },
    };

    /// <summary>The six, as their letters say: capitals look to the right. The peacock has folded its tail.</summary>
    public static readonly IReadOnlyDictionary<char, Animal> Animals = new Dictionary<char, Animal>
    {
        ['A'] = Art.Animals.Peacock with { Tail = BirdTail.Plume }, ['B'] = Art.Animals.Monkey, ['C'] = Art.Animals.Ostrich,
        ['d'] = Art.Animals.Rabbit, ['e'] = Art.Animals.Elephant, ['f'] = Art.Animals.Cat,
    };

    public static readonly Picture
        /// <summary>Its upper edge is at 0.</summary>
        Stand = Pen.Draw(pen => DrawStand(pen, isLit: false)),
        LitStand = Pen.Draw(pen => DrawStand(pen, isLit: true)),
        Peg = Pen.Draw(pen =>
        {
            pen.Shadow(0, 4, 190);
            // Four discs reach 36 + 4 * 62 = 284, just under the top of the pole at 290.
            pen.Fill(Shape.Box(-9, -290, 18, 284, 6), gold, 5);
            pen.Fill(Shape.Oval(0, -296, 17, 17), Pomegranate, 5);
            // Its upper edge is 36 above 0, the same as SS2_DroperBehaviour.Foot, where the lowest
            // disc lies. Change both together.
            pen.Fill(Shape.Box(-184, -36, 368, 38, 14), marble, 8);
            pen.Mark(Shape.Box(-172, -32, 344, 7, 3), gold);
        }),
        /// <summary>Behind the number of moves.</summary>
        Tag = Pen.Draw(pen => Wood.Box(pen, 104, 48, 22, Milk, 5, gleam: false)),
        Crown = Pen.Draw(Things.Crown),
        /// <summary>No move is left.</summary>
        NoSteps = Pen.Draw(pen =>
        {
            // Tag stands earlier in this list and is therefore already filled when this picture
            // needs it.
            pen.At(0, 0, 1.7f, () => Tag!.Draw(pen.Canvas));
            // Reads the limit from the manager, so the picture shows 20/20 and follows when Steps
            // changes.
            new TextBlock($"{SS2_HanoiManager.Steps}/{SS2_HanoiManager.Steps}", new TextStyle(48, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
            pen.At(84, 42, 1.2f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        Feather = DrawFeather(Mix(Olive, Meadow, 0.3f)),
        OtherFeather = DrawFeather(Mix(Olive, Lake, 0.55f)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 92, 0.62f, () => Things.Throne(pen));
            // At time 0 the sine in Ponder is 0, so he is drawn without any sway.
            pen.At(0, 72, 0.62f, () => Cast.Solomon.Draw(pen, Ponder.PoseAt(0, Pose.Sit)));
        });

    /// <summary>Cushions, the smallest first; they lie on 0.</summary>
    public static readonly Picture[] Discs = [.. Enumerable.Range(0, Tower.MostDiscs)
        .Select(i => Pen.Draw(pen => DrawDisc(pen, SmallestDisc + i * DiscStep, cloths[i], i)))];

    /// <summary>Where the tower shall stand, by the number of its cushions.</summary>
    public static readonly Picture[] GoalTowers = [.. Enumerable.Range(0, Tower.MostDiscs + 1).Select(discs => Pen.Draw(pen => DrawGoal(pen, discs)))];

    static void DrawGoal(Pen pen, int discs)
    {
        for (int i = 0; i < discs; i++)
        {
            // Counts upwards from the floor at 0: with three discs the tops are at -182, -120 and
            // -58, and the lowest outline ends at -4. Each is 10 narrower than its cushion; with
            // no discs the picture stays empty.
            float wide = SmallestDisc + i * DiscStep - 10, top = (i - discs) * DiscHeight + 4;
            pen.Mark(Shape.Box(-wide / 2, top, wide, DiscHeight - 8, 28), Clear(Mix(cloths[i], Milk, 0.3f), 0.55f));
            pen.Stroke(Shape.Box(-wide / 2, top, wide, DiscHeight - 8, 28), Milk, 6);
        }
    }

    /// <summary>So that all are about equally large: none wider than its stand.</summary>
    public static float SizeOf(Animal animal, float height = 182, float width = 176) =>
        MathF.Min(height / animal.Standing.Bounds.Height, width / animal.Standing.Bounds.Width);

    /// <summary>The animal's likeness on the front of its stand.</summary>
    public static Picture Likeness(char sign) => likenesses[sign];

    static readonly IReadOnlyDictionary<char, Picture> likenesses = Animals.ToDictionary(it => it.Key, it => Pen.Draw(pen =>
    {
        SKRect head = it.Value.Head.Bounds;
        // The longer side of the head becomes 98, whatever the animal: a head of 140 by 70 is
        // scaled by 0.7 to 98 by 49.
        float size = 98 / MathF.Max(head.Width, head.Height);
        // The inner shift brings the middle of the head to 0 first, so that scaling and flipping
        // happen around it. Small letters are flipped, because those animals look to the left.
        pen.At(0, 0, size, () => pen.At(-head.MidX, -head.MidY, 1, () => it.Value.DrawHead(pen)), flip: char.IsLower(it.Key));
    }));

    static void DrawStand(Pen pen, bool isLit)
    {
        // Comes first, so that the glow lies behind the stand. Otherwise only colours differ, and
        // nothing shifts when one picture takes the place of the other.
        if (isLit) pen.Glow(0, 70, 130, Clear(Sun, 0.8f));
        pen.Shadow(0, 144, 76);
        pen.Fill(Shape.Round(10, -66, 8, 66, 8, 60, 144, -60, 144), marble, 9);
        pen.Fill(Shape.Oval(0, 80, 56, 56), isLit ? Mix(Sun, Milk, 0.3f) : Mix(Lilac, Milk, 0.6f), 4);
        pen.Fill(Shape.Box(-76, -6, 152, 26, 11), isLit ? Sun : gold, 7);
    }

    static void DrawDisc(Pen pen, float wide, SKColor cloth, int pattern)
    {
        // Is 3 lower than DiscHeight, which leaves a narrow gap between cushions lying on each
        // other.
        SKPath cushion = Shape.Box(-wide / 2, -DiscHeight, wide, DiscHeight - 3, 25);
        pen.Piece(() =>
        {
            // The knobs come before the cushion, which then covers their inner halves.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * (wide / 2 + 3), -DiscHeight / 2, 9, 11), gold, 3);
            pen.Fill(cushion, cloth, 9);
            // Begins 22 from the left edge and sets a mark every 37: four at width 150, ten at
            // 360. There the last is centred on 182, beyond the edge at 180, which is why the
            // cushion is handed along with each mark.
            for (float x = 22 - wide / 2; x < wide / 2; x += 37)
                pen.Mark(pattern % 2 == 0 ? Shape.Star(x + 7, -DiscHeight / 2, 9) : Shape.Oval(x + 7, -DiscHeight / 2, 7, 7), Mix(cloth, Milk, 0.6f), cushion);
            pen.Stroke(Shape.Curve(-wide / 2, -DiscHeight + 13, 0, -DiscHeight + 10, wide / 2, -DiscHeight + 13), gold, 4, cushion);
            pen.Stroke(Shape.Curve(-wide / 2, -14, 0, -11, wide / 2, -14), gold, 4, cushion);
        });
    }

    /// <summary>Of a peacock whose tail fills the screen; its root is at 0. In the evening light it stays behind king and animals.</summary>
    static Picture DrawFeather(SKColor colour) => Ui.Hazy(Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Fill(Shape.Blob(-10, 0, -52, -300, -84, -560, 0, -690, 84, -560, 52, -300, 10, 0), colour, 12);
        pen.Stroke(Shape.Curve(0, 0, 0, -480), Mix(colour, Sun, 0.4f), 8);
        // Two eyes from one drawing: the large one near the tip, the other lower down at 0.64 of
        // its size.
        foreach (var (up, size) in new[] { (552f, 1f), (372f, 0.64f) })
            pen.At(0, -up, size, () =>
            {
                // Largest first, since each oval is painted over the one before.
                pen.Mark(Shape.Oval(0, -8, 58, 74), Sun);
                pen.Mark(Shape.Oval(0, 0, 42, 54), Lake);
                pen.Mark(Shape.Oval(0, 10, 26, 34), Night);
            });
    }), Mix(Plum, Lilac, 0.45f), 0.5f);
}
