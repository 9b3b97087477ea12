/*
 * Draws a whole row of people as one picture and animates it by switching between two frames.
 * Hungry and fed pictures are made once for the rows in All and shared by the instances, which
 * hold just their clock and IsFed. OnFrame moves the clock, Now turns it into a frame, and Draw
 * paints that.
 */
using SkiaSharp;

namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>A row of people on the hill. They look after Kiro, hungry, until there is bread for them too.</summary>
sealed class HillRow(int number) : Visual
{
    const int Frames = 2;
    const float Chew = 0.5f;

    /// <summary>From the foot of the hill up: how large they are, how many side by side, and where they sit.</summary>
    public static readonly (float Scale, int People, float Y)[] All = [(1.28f, 7, -196), (1.02f, 9, -62), (0.82f, 11, 46), (0.66f, 14, 134), (0.53f, 17, 206), (0.42f, 21, 264)];

    /// <summary>
    /// Must stay below All: static initialisers run in textual order, and All would still be null
    /// here.
    /// </summary>
    static readonly Picture[][] hungry = [.. All.Select((_, i) => Draw(i, isFed: false))], fed = [.. All.Select((_, i) => Draw(i, isFed: true))];

    /// <summary>
    /// Rows start at different times so that they don't all change frame together: row 2 starts at
    /// 0.62 and so in frame 1, row 0 in frame 0.
    /// </summary>
    float time = number * 0.31f;

    public bool IsFed { get; set; }

    public static float Width(int number) => All[number].People * Apart(number);

    public override IEnumerable<Picture> Pictures => [.. hungry[number], .. fed[number]];

    public override SKRect Bounds => hungry[number][0].Bounds;

    /// <summary>
    /// A clock of 1.3 gives 1.3 / 0.5 = 2.6, cut to 2, and so frame 0 again.
    /// </summary>
    Picture Now => (IsFed ? fed : hungry)[number][(int)(time / Chew) % Frames];

    public override void Draw(Painter painter) => painter.Draw(Now, Object, RestScale);

    /// <summary>
    /// Those who wait move more calmly: their frame lasts 0.5 / 0.3, about 1.67 seconds, instead of
    /// 0.5.
    /// </summary>
    protected override void OnFrame() => time += IsFed ? Time.Delta : Time.Delta * 0.3f;

    static float Apart(int number) => 92 * All[number].Scale;

    static Picture[] Draw(int number, bool isFed) => [.. Enumerable.Range(0, Frames).Select(frame => Pen.Draw(pen => DrawRow(pen, number, isFed, frame)))];

    static void DrawRow(Pen pen, int number, bool isFed, int frame)
    {
        var (scale, people, _) = All[number];
        using SKColorFilter evening = SKColorFilter.CreateBlendMode(Clear(Mix(Apricot, Linen, 0.5f), 0.2f + 0.06f * number), SKBlendMode.SrcATop);
        using var paint = new SKPaint { ColorFilter = evening };
        // The people go into a layer of their own, so the evening tint is laid on the finished row
        // when the layer is restored. It grows from 0.2 in row 0 to 0.5 in row 5.
        int saved = pen.Canvas.SaveLayer(paint);
        for (int i = 0; i < people; i++)
        {
            // The copy made by "with" leaves the shared figures of Cast as they are.
            Figure who = Who(i * 5 + number * 3) with { Mood = isFed ? Mood.Laugh : Mood.Calm, InLeft = null, HeldBehind = false, InRight = isFed ? bite => bite.At(0, 6, 0.62f, () => Things.Loaf(bite)) : null };
            // Neighbours take turns, and the next frame swaps them.
            bool bites = (i + frame) % 2 == 0;
            Pose pose = Pose.Sit with { Turn = isFed ? 0.1f : 0.75f, Tilt = isFed ? 0 : 3 + frame, Bob = Pose.Sit.Bob + (bites ? 1 : 0) };
            if (isFed) pose = pose with { Right = new(bites ? 24 : 44, bites ? -84 : -72), Left = new(-30, -70) };
            // The row is centred on 0: of 7 people at scale 1.28 the first sits at -3 * 117.76 =
            // -353.28. The small lift repeats 0, 4, 8 times the scale, so heads don't form a
            // straight line.
            pen.At((i - (people - 1) / 2f) * Apart(number), i * 7 % 3 * -4 * scale, scale, () => who.Draw(pen, pose, isFed && bites ? Look.Talk : Look.Open), flip: !isFed);
        }
        pen.Canvas.RestoreToCount(saved);
    }

    /// <summary>
    /// Every fourth number is a child: 3 takes child 0 and 7 takes child 1, wrapping round at the
    /// end of the list.
    /// </summary>
    static Figure Who(int number) => number % 4 == 3 ? Cast.Children[number / 4 % Cast.Children.Count] : Cast.Crowd[number % Cast.Crowd.Count];
}
