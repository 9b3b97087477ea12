using System.Collections.Concurrent;

namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Boxes, letters and shocks. Banks, bridges and river are in <see cref="Gorge"/>.</summary>
static class Pictures
{
    public const float BoxWidth = 84;

    const float Gap = Valley.Plank / 2 - 5;

    static readonly SKColor builtInk = new(120, 53, 0), danger = Mix(Pomegranate, Night, 0.22f);

    static readonly ConcurrentDictionary<string, Picture> boxes = new(), missing = new(), wantedGaps = new(), cells = new(), built = new();

    public static readonly Picture
        RedBox = Pen.Draw(pen => DrawRedBox(pen)),
        Parachute = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Svg($"M-58 -92L-34 -40M-20 -84L-12 -40M20 -84L12 -40M58 -92L34 -40"), Chestnut, 3);
            SKPath silk = Shape.Svg($"M-66 -88C-70 -150 70 -150 66 -88Q44 -104 22 -88Q0 -104 -22 -88Q-44 -104 -66 -88Z");
            pen.Piece(() =>
            {
                pen.Fill(silk, Milk, 6);
                pen.Mark(Shape.Svg($"M-22 -88C-24 -120 -10 -136 0 -136C10 -136 24 -120 22 -88Q0 -104 -22 -88Z"), Sun, silk);
            });
        }),
        /// <summary>Around the box that is wanted.</summary>
        Wanted = Pen.Draw(pen =>
        {
            SKPath edge = Shape.Box(-43, -43, 86, 86, 12);
            pen.Stroke(edge, Cocoa, 13);
            pen.Stroke(edge, Coral, 7);
        }),
        Spark = Pen.Draw(pen => pen.Fill(Shape.Svg($"M4 -22L-12 4H-2L-6 22L12 -6H2Z"), Sun, 2)),
        Cloud = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Fluff(0, 0, 90, 30, 9), Clear(Milk, 0.75f));
            pen.Mark(Shape.Fluff(-10, -16, 52, 32, 7), Clear(Milk, 0.75f));
        }),
        Cave = Pen.Draw(Things.OpenTomb),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Svg($"M-134 26H134M-134 80H134"), Cocoa, 13);
            pen.Stroke(Shape.Svg($"M-134 26H134M-134 80H134"), Straw, 7);
            pen.At(-78, 52, 1.2f, () => Things.LetterCrate(pen, "A"));
            pen.At(24, 52, 1.2f, () => Things.LetterCrate(pen, "B"));
            pen.At(66, -62, 1.2f, () =>
            {
                pen.At(0, 4, 0.68f, () => Parachute.Draw(pen.Canvas));
                Things.LetterCrate(pen, "C");
            }, 8);
        });

    /// <summary>Kiro with his hair on end, at two moments of it.</summary>
    public static readonly Picture[] Shocked = [Shock(0), Shock(1)];

    public static Picture Box(string letter) => boxes.GetOrAdd(letter, text => Pen.Draw(pen => Things.LetterCrate(pen, text)));

    /// <summary>The place of a plank that isn't there yet.</summary>
    public static Picture Missing(string letter) => missing.GetOrAdd(letter, text => Pen.Draw(pen =>
    {
        SKPath gap = Shape.Box(-Gap, -Gap, 2 * Gap, 2 * Gap, 13);
        pen.Mark(gap, Clear(Mix(Heather, Milk, 0.3f), 0.85f));
        pen.Stroke(gap, Mix(Heather, Milk, 0.75f), 5);
        Write(pen, text, 64, Milk);
    }));

    /// <summary>The one that comes next.</summary>
    public static Picture WantedGap(string letter) => wantedGaps.GetOrAdd(letter, text => Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 110, Sun);
        SKPath gap = Shape.Box(-Gap, -Gap, 2 * Gap, 2 * Gap, 13);
        pen.Mark(gap, Mix(Sun, Milk, 0.45f));
        pen.Stroke(gap, Pomegranate, 7);
        Write(pen, text, 68, Pomegranate);
    }));

    /// <summary>A letter of the quote along the upper edge.</summary>
    public static Picture Cell(string letter, bool isBuilt) => (isBuilt ? built : cells).GetOrAdd(letter, text => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-25, -27, 50, 54, 11), isBuilt ? Sun : Mix(Milk, Linen, 0.3f), 4);
        Write(pen, text, 38, isBuilt ? builtInk : Mix(Cocoa, Mushroom, 0.35f));
    }));

    static void Write(Pen pen, string text, float size, SKColor colour) => new TextBlock(text, new TextStyle(size, colour, Weight.Bold)).Draw(pen.Canvas, 0, 0);

    /// <summary>Dark thorns all around and a scowl: a red box with a golden star would be a present.</summary>
    static void DrawRedBox(Pen pen)
    {
        pen.Fill(Shape.Star(0, -2, 72, 0.66f, 12, 0.02f), Mix(Night, Cocoa, 0.5f), 4);
        pen.Fill(Shape.Box(-38, -40, 76, 76, 12), danger, 8);
        foreach (bool isRight in new[] { false, true })
            pen.At(0, 0, 1, () =>
            {
                pen.Fill(Shape.Round(3, 5, -8, 9, 4, 25, 2, 31, -22), Sun, 3);
                pen.Mark(Shape.Oval(16, -3, 4, 6), Night);
            }, flip: isRight);
        pen.Stroke(Shape.Svg($"M-27 24L-16 13L-8 25L2 12L10 25L18 13L27 24"), Sun, 6);
    }

    static Picture Shock(int moment) => Pen.Draw(pen =>
    {
        float side = moment == 0 ? 1 : -1;
        pen.Mark(Shape.Star(0, -96, 138, 0.72f, 13, 0.05f), Clear(moment == 0 ? Sun : Milk, 0.75f));
        Figure kiro = Cast.Kiro with { Hair = Hair.Wild, Head = Head.None, Mood = Mood.Surprised };
        pen.At(92, -34, 0.8f, () => DrawRedBox(pen), 14);            // that is where it came from
        kiro.Draw(pen, Pose.Stand with { Left = new(-66, -100 - 16 * side), Right = new(66, -100 + 16 * side), Lean = 4 * side });
        foreach (var (x, y) in new[] { (-96f, -60f), (98f, -84f), (-84f, -150f), (82f, -166f) }) pen.At(x, y + 8 * side, 1, () => Spark.Draw(pen.Canvas), 14 * side);
    });
}
