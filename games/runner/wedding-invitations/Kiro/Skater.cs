namespace Kelmo.Games.Casamento1;

/// <summary>Kiro on his skates, with an invitation in his hand.</summary>
sealed class Skater : Component
{
    const float Wheels = 13;

    static readonly Figure empty = Cast.Kiro with { Mood = Mood.Laugh }, full = empty with { InRight = pen => pen.At(4, 4, 0.62f, () => Things.Letter(pen)) };

    static readonly Picture[]
        glide = Frames(8, t => Draw(full, Glide(t))),
        fling = Frames(6, t => Draw(t < 0.3f ? full : empty, Gesture.Throw.PoseAt(0.3f + 0.7f * t, Pose.Stand) with { Turn = 0.6f })),
        leap = [Draw(full, Pose.Rise with { RightFoot = new(15, -8) })],
        bump = Frames(6, t => Draw(empty with { Mood = Mood.Surprised }, Gesture.Stagger.PoseAt(t, Pose.Stand)));

    /// <summary>In fields, so that they are painted before the street opens.</summary>
    readonly Picture[][] all = [glide, fling, leap, bump];

    public static Picture Standing { get; } = Draw(full, Pose.Hold);

    public static SceneObject Build(Animator moves, float scale) => new("Look", scale: scale) { new Image(glide[0]), new Skater(), moves };

    public static Animator Moves() => new()
    {
        { "skate", Show(glide, 0.9f).Again() },
        { "jump", Show(leap, 1).Again() },
        { "throw", Show(fling, 0.32f) },
        { "bump", Show(bump, 0.7f) },
    };

    static Motion Show(Picture[] frames, float seconds) =>
        new(seconds, (it, t) => it.Get<Image>().Picture = frames[Math.Min((int)(t * frames.Length), frames.Length - 1)]);

    static Picture[] Frames(int count, Func<float, Picture> draw) => [.. Enumerable.Range(0, count).Select(i => draw(i / (float)count))];

    /// <summary>One long stroke with each foot; the other one floats behind.</summary>
    static Pose Glide(float t)
    {
        var (swing, ahead) = MathF.SinCos(t * MathF.Tau);
        return new Pose(new(-34 - 14 * swing, -74), new(52, -92 - 4 * swing), Bob: 2 + 2 * MathF.Abs(ahead), Lean: 8, Tilt: 2 * swing)
        {
            LeftFoot = new(-8 + 20 * swing, -10 * MathF.Max(0, -swing)),
            RightFoot = new(8 - 20 * swing, -10 * MathF.Max(0, swing)),
            Turn = 0.8f,
        };
    }

    static Picture Draw(Figure kiro, Pose pose) => Pen.Draw(pen =>
    {
        if (!pose.InAir) pen.Shadow(0, 0, 40);
        pen.At(0, -Wheels, 1, () =>
        {
            kiro.Draw(pen, pose, shadow: false);
            pen.At(pose.Shift.X * kiro.Size, pose.Shift.Y * kiro.Size, kiro.Size, () =>
            {
                foreach (SkiaSharp.SKPoint foot in new[] { pose.LeftFoot, pose.RightFoot }) pen.At(foot.X, foot.Y, 1, () => DrawSkate(pen));
            }, pose.Lean);
        });
    });

    static void DrawSkate(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-13 -22H6V-13C16 -13 22 -9 22 -1V2H-13Z"), Coral, 4);
            pen.Fill(Shape.Box(-14, 0, 37, 5, 2), Silver, 0);
        });
        foreach (float x in new[] { -7f, 16 }) pen.Fill(Shape.Oval(x, 10, 6, 6), Sun, 2);
    }
}
