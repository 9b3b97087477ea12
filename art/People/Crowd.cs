using System.Collections.Concurrent;

namespace Art;

/// <summary>Where a row of people is.</summary>
public enum Seating
{
    /// <summary>On the ground, side by side. Several rows above each other, smaller upwards, fill a hillside.</summary>
    Slope,
    /// <summary>Behind a railing hung with cloths.</summary>
    Gallery,
    /// <summary>Behind a long table full of food.</summary>
    Table,
    /// <summary>At a long school desk; who cheers raises a hand.</summary>
    School,
    /// <summary>In front of us: dark backs that look over the lower edge, which is at 0.</summary>
    Front,
    /// <summary>Seen from behind, in the light and whole, with their arms around each other.</summary>
    ArmInArm,
}

/// <summary>What all in a row do.</summary>
public enum Stir { Rest, Cheer, Sway, LookLeft, LookRight }

/// <summary>
/// A row of people as one picture. <c>new CrowdView(new Crowd(Seating.Gallery, 8)) { Also = [Stir.Cheer] }</c> is alive,
/// <see cref="Picture"/> stands still. Rows fit side by side every <see cref="Width"/>.
/// </summary>
/// <param name="First">With whom of them the row begins, so that rows differ.</param>
public sealed record Crowd(Seating Seating, int People = 9, int First = 0)
{
    internal const int Frames = 3;
    const float Apart = 84;

    static readonly ConcurrentDictionary<(Crowd, Stir, int), Picture> drawn = new();
    static readonly IReadOnlyList<Figure> everybody =
        [.. Cast.Crowd.Take(3), Cast.Children[0], .. Cast.Crowd.Skip(3).Take(3), Cast.Children[1], Cast.Children[2], .. Cast.Crowd.Skip(6), Cast.Children[3]];

    /// <summary>Who comes, one after the other and again from the beginning.</summary>
    public IReadOnlyList<Figure> Who { get; init; } = everybody;

    /// <summary>Lies over people who are further off; how thick it is, is its alpha.</summary>
    public SKColor Haze { get; init; } = Seating == Seating.Front ? Clear(Mix(Cocoa, Night, 0.45f), 0.52f) : default;

    public float Width => People * Apart;

    public Picture Picture(Stir stir = Stir.Rest, int frame = 0) => drawn.GetOrAdd((this, stir, frame), key => Pen.Draw(pen => key.Item1.Draw(pen, key.Item2, key.Item3)));

    void Draw(Pen pen, Stir stir, int frame)
    {
        if (Haze.Alpha > 0)
        {
            using SKColorFilter haze = SKColorFilter.CreateBlendMode(Haze, SKBlendMode.SrcATop);
            using var paint = new SKPaint { ColorFilter = haze };
            int saved = pen.Canvas.SaveLayer(paint);
            DrawPeople(pen, stir, frame);
            pen.Canvas.RestoreToCount(saved);
        }
        else DrawPeople(pen, stir, frame);
        if (Seating == Seating.Gallery) DrawRailing(pen);
        if (Seating == Seating.Table) DrawTable(pen);
        if (Seating == Seating.School) DrawDesk(pen);
    }

    void DrawPeople(Pen pen, Stir stir, int frame)
    {
        for (int i = 0; i < People; i++)
        {
            Figure person = Who[(First + i) % Who.Count] with { InLeft = null, InRight = null, HeldBehind = false };
            if (stir == Stir.Cheer) person = person with { Mood = Mood.Laugh };
            bool left = stir == Stir.LookLeft || (stir != Stir.LookRight && i >= People / 2);
            float x = (i - (People - 1) / 2f) * Apart, y = Seating switch
            {
                Seating.Front => 84 + i * 5 % 3 * 9,
                Seating.Slope => i * 7 % 3 * -5,
                Seating.Gallery => 26 - MathF.Max(0, 140 - person.HeadHeight),
                _ => 0,
            };
            Look look = stir == Stir.Rest && (i + frame * 3) % 7 == 0 ? Look.Blink : Look.Open;
            pen.At(x, y, 1, () => person.Draw(pen, PoseOf(stir, frame, i), look), flip: left && Seating is not (Seating.Front or Seating.ArmInArm));
            if (Seating == Seating.ArmInArm && i > 0) person.DrawHandAt(pen, new(x - Apart + 20, -92 * MathF.Min(person.Size, Who[(First + i - 1) % Who.Count].Size)));
        }
    }

    /// <summary>Nobody moves quite at the same time as the others.</summary>
    Pose PoseOf(Stir stir, int frame, int number)
    {
        float beat = MathF.Sin((frame + number * 1.7f) * MathF.Tau / Frames), together = MathF.Sin(frame * MathF.Tau / Frames);
        Pose pose = Seating switch
        {
            Seating.Slope => Pose.Sit,
            Seating.Front => Pose.Stand with { Behind = true, Turn = 0 },
            Seating.ArmInArm => new Pose(number == 0 ? Pose.Stand.Left : new(-Apart + 26, -88), number == People - 1 ? Pose.Stand.Right : new(Apart - 26, -88)) { Behind = true, Turn = 0 },
            _ => new Pose(new(-26, -80), new(26, -80)),
        };
        if (Seating == Seating.ArmInArm) return pose with { Bob = stir == Stir.Rest ? beat : 4 * beat, Lean = stir == Stir.Rest ? 0 : 3 * together };
        return stir switch
        {
            Stir.Cheer when Seating == Seating.School => pose with { Right = new(47, -172 - pose.Bob + 9 * beat), Bob = pose.Bob - 3 * beat, Lean = -3 },
            Stir.Cheer => pose with { Left = new(-43, -178 - pose.Bob - 9 * beat), Right = new(43, -178 - pose.Bob + 9 * beat), Bob = pose.Bob - 4 - 4 * beat },
            Stir.Sway => pose with { Lean = 6 * together, Tilt = 4 * together, Bob = pose.Bob + beat },
            Stir.LookLeft or Stir.LookRight => pose with { Turn = pose.Behind ? 0 : 0.75f, Tilt = 3 + beat, Bob = pose.Bob + beat },
            _ => pose with { Bob = pose.Bob + beat, Tilt = number * 5 % 3 * 2 - 2 + beat },
        };
    }

    void DrawRailing(Pen pen)
    {
        float left = -Width / 2;
        SKColor stone = Mix(Linen, Sand, 0.5f);
        SKColor[] cloths = [Pomegranate, Lake, Sun, Plum];
        pen.Piece(() =>
        {
            for (float x = left + 14; x < -left; x += 28) pen.Fill(Shape.Blob(x - 6, -58, x + 6, -58, x + 9, -30, x + 6, -8, x - 6, -8, x - 9, -30), stone, 3);
            pen.Fill(Shape.Box(left, -12, Width, 44, 4), stone, 6);
        });
        for (int i = 0; i < People / 2; i++)
            pen.Piece(() =>
            {
                float x = left + (2 * i + 1) * Apart;
                SKPath cloth = Shape.Svg($"M{x - 30} -62H{x + 30}V-22L{x} -4L{x - 30} -22Z");
                pen.Fill(cloth, cloths[(First + i) % cloths.Length], 5);
                pen.Stroke(Shape.Svg($"M{x - 30} -30L{x} -12L{x + 30} -30"), Light(cloths[(First + i) % cloths.Length]), 5, cloth);
            });
        pen.Fill(Shape.Box(left, -74, Width, 17, 6), Mix(stone, Milk, 0.4f), 4);
    }

    void DrawTable(Pen pen)
    {
        float left = -Width / 2;
        pen.Piece(() =>
        {
            SKPath cloth = Shape.Box(left, -66, Width, 66, 5);
            pen.Fill(cloth, Mix(Milk, Linen, 0.4f), 8);
            for (float x = left; x < -left; x += 42) pen.Mark(Shape.Svg($"M{x} -48Q{x + 21} -22 {x + 42} -48V-54H{x}Z"), Mix(Coral, Pomegranate, 0.4f), cloth);
            pen.Fill(Shape.Box(left, -68, Width, 16, 5), Milk, 3);
        });
        Action<Pen>[] food = [Things.Loaf, Things.Goblet, Things.HoneyPot, Things.FishOnPlate, Things.Pomegranates, Things.Cake, Things.Goblet, Things.Cheese];
        for (int i = 0; i < People; i++)
        {
            Picture dish = Pen.Draw(food[(First + i) % food.Length]);
            float scale = MathF.Min(44 / dish.Bounds.Width, 38 / dish.Bounds.Height);
            pen.At((i - (People - 1) / 2f) * Apart + 34 - dish.Bounds.MidX * scale, -58 - dish.Bounds.Bottom * scale, scale, () => food[(First + i) % food.Length](pen));
        }
    }

    void DrawDesk(Pen pen)
    {
        float left = -Width / 2;
        SKColor wood = Mix(Clay, Straw, 0.25f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(left + 8, -54, Width - 16, 54, 6), Mix(wood, Chestnut, 0.25f), 8);
            pen.Fill(Shape.Box(left - 4, -70, Width + 8, 22, 9), wood, 5);
        });
        Action<Pen>[] lessons = [Things.OpenBook, Things.RolledScroll, pen => Things.Fruit(pen, Coral), Things.OpenBook, pen => Things.Book(pen, Lake)];
        for (int i = 0; i < People; i++)
        {
            Picture lesson = Pen.Draw(lessons[(First + i) % lessons.Length]);
            float scale = MathF.Min(42 / lesson.Bounds.Width, 32 / lesson.Bounds.Height);
            pen.At((i - (People - 1) / 2f) * Apart + 34 - lesson.Bounds.MidX * scale, -62 - lesson.Bounds.Bottom * scale, scale, () => lesson.Draw(pen.Canvas));
        }
    }
}
