using SkiaSharp;

namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>What a row of people does: looks after Kiro and waits, eats, holds up a hand in thanks.</summary>
enum Meal { Awaited, Eaten, Thanked }

/// <summary>A row of people on the hill. It has hardly any colour until there is bread for it too.</summary>
/// <param name="meals">All that it will show, the first one at once.</param>
sealed class HillRow(int number, params Meal[] meals) : Visual
{
    const int Frames = 2;
    const float Chew = 0.5f;

    /// <summary>From the foot of the hill up: how large they are, how many side by side, and where they sit.</summary>
    public static readonly (float Scale, int People, float Y)[] All = [(1.75f, 6, -186), (1.2f, 8, 26), (0.8f, 11, 176)];

    static readonly Picture[][][] drawn = [.. Enum.GetValues<Meal>().Select(meal => All.Select((_, i) => Draw(i, meal)).ToArray())];

    float time = number * 0.31f;

    public Meal Meal { get; set; } = meals[0];

    /// <summary>They sit in groups, with bushes and flowers between them.</summary>
    public static bool IsGap(int number, int place) => (place + number) % (number == 0 ? 4 : 5) == 2;

    /// <summary>From the middle of the row.</summary>
    public static float PlaceOf(int number, int place) => (place - (All[number].People - 1) / 2f) * Apart(number);

    public static float Width(int number) => All[number].People * Apart(number);

    public override IEnumerable<Picture> Pictures => meals.SelectMany(meal => drawn[(int)meal][number]);

    public override SKRect Bounds => drawn[(int)Meal][number][0].Bounds;

    Picture Now => drawn[(int)Meal][number][(int)(time / Chew) % Frames];

    public override void Draw(Painter painter) => painter.Draw(Now, Object, RestScale);

    protected override void OnFrame() => time += Meal == Meal.Awaited ? Time.Delta * 0.3f : Time.Delta;

    /// <summary>A loaf in the hand, and a happy face.</summary>
    public static Figure Fed(Figure who) =>
        who with { Mood = Mood.Laugh, InLeft = null, HeldBehind = false, InRight = bite => bite.At(0, 8, 0.8f, () => Things.Loaf(bite)) };

    /// <summary>Sits on the grass and takes one bite after the other.</summary>
    public static readonly Gesture Eat = new(2 * Chew, Frames, (t, _) => Eating(t < 0.5f), Loop: true);

    static Pose Eating(bool bites) => bites
        ? Pose.Sit with { Turn = 0.1f, Bob = Pose.Sit.Bob + 1, Left = new(-30, -70), Right = new(22, -88) }
        : Pose.Sit with { Turn = 0.1f, Left = new(-30, -70), Right = new(46, -74) };

    /// <summary>Where all raised a hand, the row behind would lose its faces: the others fold theirs.</summary>
    static Pose Thanking(bool raises, int frame) => raises
        ? Pose.Sit with { Turn = 0.1f, Left = new(-30, -70), Right = new(46, -190 - 8 * frame) }
        : Pose.Sit with { Turn = 0.1f, Left = new(-6, -83), Right = new(8, -83), Tilt = 3 * frame };

    static float Apart(int number) => 92 * All[number].Scale;

    static Picture[] Draw(int number, Meal meal) => [.. Enumerable.Range(0, Frames).Select(frame => Pen.Draw(pen => DrawRow(pen, number, meal, frame)))];

    static void DrawRow(Pen pen, int number, Meal meal, int frame)
    {
        var (scale, people, _) = All[number];
        bool isFed = meal != Meal.Awaited;
        SKColor light = isFed ? Clear(Mix(Sun, Milk, 0.5f), 0.04f + 0.03f * number) : Clear(Terrace.Shade(number), 0.66f);
        using SKColorFilter pale = SKColorFilter.CreateBlendMode(light, SKBlendMode.SrcATop);
        using var paint = new SKPaint { ColorFilter = pale };
        int saved = pen.Canvas.SaveLayer(paint);
        for (int i = 0; i < people; i++)
        {
            if (IsGap(number, i)) continue;
            Figure who = Who(i * 2 + number * 3);
            who = meal == Meal.Eaten ? Fed(who) : who with { Mood = isFed ? Mood.Laugh : Mood.Calm, InLeft = null, InRight = null, HeldBehind = false };
            bool bites = (i + frame) % 2 == 0;
            Pose pose = meal == Meal.Thanked ? Thanking(i % 3 == 1, frame) : isFed ? Eating(bites) : Pose.Sit with { Turn = 0.75f, Tilt = 3 + frame };
            pen.At(PlaceOf(number, i), i * 7 % 3 * -4 * scale, scale, () => who.Draw(pen, pose, isFed && bites ? Look.Talk : Look.Open), flip: !isFed);
        }
        pen.Canvas.RestoreToCount(saved);
    }

    static Figure Who(int number) => number % 7 == 3 ? Cast.Children[number / 7 % Cast.Children.Count] : Cast.Crowd[number % Cast.Crowd.Count];
}
