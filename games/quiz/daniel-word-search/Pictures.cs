using System.Collections.Concurrent;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.DanielCovaDosLeoes2;

static class Pictures
{
    const float LetterSize = 68;

    /// <summary>Of what a word means.</summary>
    public const float ThingSize = 92;

    static readonly ConcurrentDictionary<(char, bool), Picture> letters = [];

    static readonly SKColor rock = Mix(Night, Plum, 0.42f);

    /// <summary>The way in and out.</summary>
    public static readonly Vector2 HoleAt = new(-300, 88);

    public static readonly SKPath Hole = Shape.Oval(0, 0, 200, 104);

    /// <summary>Lies across half the screen.</summary>
    public static readonly Beast Largest = (Beast)Animals.Lion with { Length = 1.55f, Size = 2.35f };

    public static Beast Near(Animal lion) => (Beast)lion with { Size = 1.35f };

    public static readonly Figure Hanging = Cast.Daniel with { Stance = Pose.Hang };

    /// <summary>The night passes while words are found: with each round the den is lighter, from midnight to the first sun.</summary>
    public static readonly IReadOnlyList<Picture> Walls =
    [
        .. new (SKColor Light, float Much, SKColor Gleam)[]
            {
                (Denim, 0.25f, Lilac), (Lake, 0.45f, Mint), (Lilac, 0.45f, Milk), (Rose, 0.5f, Lilac), (Coral, 0.55f, Apricot), (Apricot, 0.62f, Sun), (Straw, 0.75f, Milk),
            }
            .Select(hour => Land.Wide(land => DrawRock(land, Mix(rock, hour.Light, hour.Much), Mix(hour.Light, hour.Gleam, 0.45f)))),
    ];

    public static Picture Wall => Walls[0];

    public static readonly Picture
        Morning = Land.Wide(land =>
        {
            DrawRock(land, Mix(Plum, Lilac, 0.45f), Mix(Lilac, Rose, 0.5f));
            DrawHole(land);
        }),
        /// <summary>Falls in from above, a little aslant.</summary>
        Moonbeam = Pen.Draw(pen =>
        {
            foreach (float half in new[] { 150f, 112, 74 })
                pen.Gradient(
                    Shape.Round(2, 60 - half * 0.5f, -362, 60 + half * 0.5f, -362, half - 60, 362, -half - 60, 362), -362, 362,
                    Clear(Mix(Sky, Milk, 0.6f), 0.24f), Clear(Sky, 0.07f));
        }),
        /// <summary>The floor of the den.</summary>
        Floor = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-700 -92Q-420 -120 -120 -88T420 -84T700 -96V40H-700Z"), Clear(Mix(rock, Night, 0.5f), 0.6f));
            pen.Stroke(Shape.Svg($"M-700 -92Q-420 -120 -120 -88T420 -84T700 -96"), Clear(Mix(Sky, Plum, 0.4f), 0.5f), 5);
        }, SKRect.Create(-660, -120, 1320, 140)),
        /// <summary>Behind the sentence, which must be read at every hour.</summary>
        Shade = Pen.Draw(pen => pen.Mark(Shape.Box(-338, -46, 676, 92, 26), Clear(Mix(Night, Cocoa, 0.3f), 0.6f))),
        Purring = Pen.Draw(pen => (Animals.Lion with { Temper = Temper.Asleep }).DrawHead(pen)),
        Heart = Pen.Draw(pen => pen.Fill(Shape.Heart(0, 0, 15), Coral, 3)),
        Rope = Pen.Draw(pen =>
        {
            SKPath rope = Shape.Box(-7, 0, 14, 330, 5);
            pen.Fill(rope, Straw, 3);
            for (int i = 0; i < 22; i++) pen.Stroke(Shape.Curve(-9, i * 15 + 10, 9, i * 15 + 2), Clay, 3.4f, rope);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-6, 10, 1.5f, () => (Animals.Lion with { Temper = Temper.Asleep }).DrawHead(pen));
            pen.At(58, -52, 0.62f, () => Things.LetterStone(pen, "D"), 10);
        });

    public static Picture Card(float width, float height) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Box(-width / 2, -height / 2, width, height, 18), Mix(Linen, Milk, 0.4f), 6);
    });

    public static Picture Of(string name) => Ui.Centred(Wardrobe.Picture(name), ThingSize);

    /// <summary>A letter in a stone of the wall.</summary>
    public static Picture Scratched(char letter) => LetterOf(letter, gleams: false);

    public static Picture Gleaming(char letter) => LetterOf(letter, gleams: true);

    /// <summary>Where a word was, moonlight falls on a bed of straw.</summary>
    public static Picture Gap(float width) => Pen.Draw(pen =>
    {
        SKPath gap = Shape.Box(-width / 2 + 3, -47, width - 6, 94, 20);
        pen.Gradient(gap, -47, 47, Mix(Sky, Milk, 0.25f), Mix(Sky, Milk, 0.7f));
        pen.Mark(Shape.Box(-width / 2, 24, width, 30, 0), Mix(Straw, Milk, 0.3f), gap);
    });

    /// <summary>Behind the stones with letters.</summary>
    public static Picture Slab(float width, float height) => Pen.Draw(pen => pen.Mark(Shape.Box(-width / 2 - 4, -height / 2 - 4, width + 8, height + 8, 26), Clear(Mix(rock, Night, 0.5f), 0.75f)));

    /// <summary>Time is up: the lion yawns, with a letter on its tongue. Daniel shuts its mouth with one finger.</summary>
    public static SceneObject[] Yawn() =>
    [
        new Prop(Wall, scale: 0.5f),
        new Prop(yawning, at: (196, 6)),
        new Person(Cast.Daniel, at: (48, Why.Ground), scale: 1, Gesture.Point, facesLeft: false),
    ];

    static readonly Picture yawning = Pen.Draw(pen => pen.At(0, 0, 1.75f, () =>
    {
        pen.Line /= 1.5f;
        (Animals.Lion with { Temper = Temper.Asleep }).DrawHead(pen);
        SKPath mouth = Shape.Blob(2, 4, 28, 12, 34, 34, 2, 52, -30, 34, -24, 12);
        pen.Piece(() =>
        {
            pen.Fill(mouth, Mix(Pomegranate, Cocoa, 0.5f), 0);
            pen.Mark(Shape.Oval(2, 46, 22, 12), Coral, mouth);
        });
        pen.At(2, 28, 0.36f, () => Scratched('A').Draw(pen.Canvas));
    }));

    static Picture LetterOf(char letter, bool gleams) => letters.GetOrAdd((letter, gleams), _ => Pen.Draw(pen =>
    {
        SKColor stone = gleams ? Sun : Mix(Mix(Linen, Milk, 0.4f), Sky, 0.2f);
        pen.Mark(Shape.Box(-45, -42, 90, 90, 20), Clear(Mix(Night, Plum, 0.4f), 0.55f));
        pen.Mark(Shape.Box(-45, -46, 90, 89, 20), Mix(stone, Shade(stone), 0.8f));
        pen.Mark(Shape.Box(-45, -46, 90, 82, 20), stone);
        var style = new TextStyle(LetterSize, Mix(Night, Plum, 0.35f), Weight.Bold);
        new TextBlock($"{letter}", style with { Colour = Milk }).Draw(pen.Canvas, 1, -2);                            // it lies deeper
        new TextBlock($"{letter}", style).Draw(pen.Canvas, 0, -5);
    }));

    static void DrawRock(Land land, SKColor dark, SKColor light)
    {
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 720, Mix(dark, light, 0.35f), dark, Mix(dark, Night, 0.3f));
        foreach (var (x, y, size) in new[] { (150f, 190f, 1.3f), (520, 90, 0.9f), (820, 240, 1.4f), (1130, 120, 1.1f), (330, 430, 1.2f), (700, 520, 1.1f), (1080, 470, 1.5f), (90, 600, 1.1f) })
            pen.At(x, y, size, () =>
            {
                pen.Mark(Shape.Blob(-150, 10, -100, -70, 10, -96, 120, -60, 156, 24, 60, 88, -80, 80), Clear(light, 0.2f));
                pen.Stroke(Shape.Curve(-100, -66, 10, -96, 120, -60, 156, 24), Clear(Mix(light, Milk, 0.4f), 0.2f), 5);
            });
        land.Grain(0.4f);
    }

    /// <summary>The morning looks in.</summary>
    static void DrawHole(Land land) => land.Pen.At(640 + HoleAt.X, 360 - HoleAt.Y, 1, () =>
    {
        foreach (float wide in new[] { 330f, 250 }) land.Pen.Gradient(Shape.Round(2, -190, 0, 190, 0, wide, 480, -wide, 480), 0, 480, Clear(Mix(Sun, Milk, 0.6f), 0.34f), Clear(Sun, 0));
        land.Pen.Mark(Hole.Plus(Shape.Oval(0, 10, 232, 128)), Mix(Linen, Rose, 0.4f));
        land.Pen.Gradient(Hole, -112, 112, Sky, Mix(Apricot, Milk, 0.6f));
    });
}
