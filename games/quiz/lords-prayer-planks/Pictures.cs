using System.Collections.Concurrent;

namespace Kelmo.Games.JesusEnsinaOrar2;

static class Pictures
{
    /// <summary>The middle of a plank, below the rope on which it hangs.</summary>
    public const float PlankMiddle = -98;

    /// <summary>Of a sign, which is 100 units large.</summary>
    public const float SignScale = 1.04f;

    const float PlankWidth = 236, PlankHeight = 154, Seat = 94, Swing = 1.25f;

    public static readonly Vector2 SignOnPlank = new(0, PlankMiddle + 18), TextOnPlank = new(0, PlankMiddle - 56);

    public static readonly TextStyle OnPlank = new(33, Cocoa, Weight.Bold) { Width = 212, Lines = 1 };

    static readonly ConcurrentDictionary<Figure, Picture> shadows = [];

    static readonly ConcurrentDictionary<string, Picture> wanted = [];

    public static readonly Picture
        /// <summary>The sky before the sun has risen.</summary>
        Dawn = Land.Wide(land =>
        {
            land.Sky(Mix(Lake, Sky, 0.5f), Sky, Mix(Sky, Milk, 0.4f), Mix(Rose, Milk, 0.4f), Mix(Sun, Milk, 0.4f));
            land.Grain(0.4f);
        }),
        SunDisc = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 380, Clear(Mix(Sun, Milk, 0.35f), 0.95f));
            pen.Mark(Shape.Oval(0, 0, 84, 84), Mix(Sun, Milk, 0.15f));
        }),
        /// <summary>Hills and old olive trees, without a sky.</summary>
        Trees = Land.Wide(land =>
        {
            land.Hill(Mix(Lilac, Rose, 0.5f), 420, 396, 414, 440, 410, 392, 420);
            land.Hill(Mix(Mint, Sand, 0.4f), 476, 460, 470, 486, 470, 456, 476);
            land.Put(Growth.OliveTree, Mix(Olive, Silver, 0.35f), (300, 500, 1.1f), (470, 490, 0.8f), (860, 494, 0.9f), (1020, 504, 1.2f));
            land.Hill(Mix(Meadow, Silver, 0.2f), 540, 520, 532, 540, 530, 516, 540);
            land.Put(Growth.OliveTree, Mix(Olive, Silver, 0.15f), (170, 640, 1.9f), (1130, 640, -1.9f));
            land.Hill(Mix(Meadow, Olive, 0.3f), 640, 624, 618, 616, 618, 626, 640);
            land.Grow(Olive, pattern: 5);
        }),
        /// <summary>What the night has left over everything; it goes as the sun climbs.</summary>
        Early = Pen.Draw(pen => pen.Gradient(Shape.Box(-650, -370, 1300, 740, 0), -360, 360, Clear(Plum, 0.2f), Clear(Night, 0.5f))),
        /// <summary>Shines around Jesus while a verse is prayed.</summary>
        PrayerLight = Land.Wide(land =>
        {
            land.Rays(640, 560, 1000, 0, 360, 22, Clear(Milk, 0.5f));
            land.Pen.Glow(640, 560, 380, Clear(Milk, 0.8f));
        }),
        Rope = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Svg($"M-660 0H660"), Mix(Chestnut, Cocoa, 0.4f), 9);
            pen.Stroke(Shape.Svg($"M-660 -1H660"), Straw, 4);
        }),
        Cords = Pen.Draw(pen => { foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 96} 0V24"), Mix(Chestnut, Cocoa, 0.3f), 7); }),
        Plank = Pen.Draw(pen => DrawPlank(pen, PlankWidth, PlankHeight, Mix(Sand, Linen, 0.4f))),
        KiroPlank = Pen.Draw(pen => pen.At(0, 0, Swing, () =>
        {
            DrawSeat(pen, Mint);
            pen.At(-38, 90, 0.66f, () => Cast.Kiro.Draw(pen, Pose.Sit with { Right = new(58, -104) }, shadow: false));
            pen.At(38, 36, 1.3f, () => Ui.Heart.Draw(pen.Canvas));
        })),
        /// <summary>Whoever touches him has a heart less.</summary>
        GrumoPlank = Pen.Draw(pen => pen.At(0, 0, Swing, () =>
        {
            DrawSeat(pen, Lilac);
            pen.At(-36, 86, 0.55f, () => (Animals.Grumo with { Mischief = Mischief.Sit }).Draw(pen));
            pen.At(42, 50, 1.3f, () => Ui.LostHeart.Draw(pen.Canvas));
        })),
        Board = Pen.Draw(pen =>
        {
            pen.Line = 6;
            SKPath beam = Shape.Box(-680, -98, 1360, 220, 10);
            pen.Fill(beam, Mix(Sand, Clay, 0.25f), 10);
            foreach (var (y, bend) in new[] { (-56f, 8f), (4f, -7f), (60f, 6f) }) pen.Stroke(Shape.Curve(-680, y, -200, y + bend, 260, y - bend, 680, y), Clear(Clay, 0.4f), 5, beam);
        }),
        FullSun = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Milk, 0.3f), Mix(Sun, Milk, 0.65f), Mix(Sun, Milk, 0.35f));
            land.Rays(640, 300, 900, 0, 360, 24, Milk);
            land.Pen.Glow(640, 300, 420, Clear(Milk, 0.9f));
            land.Pen.Mark(Shape.Oval(640, 300, 170, 170), Mix(Sun, Milk, 0.4f));
            land.Hill(Mix(Mint, Sun, 0.4f), 410, 400, 396, 392, 396, 400, 410);
            land.Put(Growth.OliveTree, Mix(Olive, Sun, 0.2f), (90, 470, 2.2f), (1190, 470, -2.2f));
            land.Hill(Mix(Meadow, Sun, 0.3f), 470, 460, 456, 452, 456, 460, 470);
            land.Grow(Olive, pattern: 3);
            land.Grain(0.5f);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, -196, 0.7f, () =>
            {
                Cords!.Draw(pen.Canvas);
                Plank!.Draw(pen.Canvas);
                pen.At(0, -PlankMiddle, 1.1f, () => Ui.Heart.Draw(pen.Canvas));
            });
            pen.At(0, 104, 1.25f, () => Cast.Jesus.Draw(pen, Pose.Kneel));
        });

    /// <summary>A hole in the beam, or the word's own piece of wood in it.</summary>
    public static Picture Box(float width, bool isFull) => Pen.Draw(pen =>
    {
        SKPath box = Shape.Box(-width / 2, -42, width, 84, 12);
        pen.Mark(box, isFull ? Mix(Mint, Milk, 0.5f) : Mix(Plum, Night, 0.25f));
        pen.Stroke(box, isFull ? Olive : Sun, 5);
    });

    /// <summary>The form of what belongs into a hole.</summary>
    public static Picture Wanted(string word) => wanted.GetOrAdd(word, _ => Pen.Draw(pen =>
    {
        Picture sign = Signs.Of(word)!;
        Ui.Silhouette(sign, Mix(Plum, Lilac, 0.35f)).Draw(pen.Canvas);
        Ui.Lines(sign, Milk).Draw(pen.Canvas);
    }));

    /// <summary>Long, towards us: the sun is low behind them.</summary>
    public static Picture Shadow(Figure who) => shadows.GetOrAdd(who, it => Pen.Draw(pen =>
    {
        pen.Canvas.Scale(1.1f, -1.35f);
        Ui.Silhouette(Pen.Draw(body => (it with { InRight = null, InLeft = null }).Draw(body, Pose.Kneel, shadow: false)), Clear(Olive, 0.35f)).Draw(pen.Canvas);
    }));

    /// <summary>Grumo has a heart; Kiro can only look on.</summary>
    public static Why Taken() => new(Why.Hearts,
        new Prop(GrumoPlank, at: (84, 108), scale: 0.68f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (236, Why.Ground), scale: 0.95f, Gesture.Point, facesLeft: true));

    static void DrawPlank(Pen pen, float width, float height, SKColor wood, float middle = -PlankMiddle)
    {
        float top = middle - height / 2;
        pen.Line = 5;
        SKPath plank = Shape.Box(-width / 2, top, width, height, 12);
        pen.Fill(plank, wood, 7);
        for (int i = 1; i < 3 && height > 40; i++)
        {
            float grain = top + i * height / 3;
            pen.Stroke(Shape.Curve(-width / 2, grain, 0, grain + (i == 1 ? 5 : -4), width / 2, grain), Clear(Clay, 0.3f), 4, plank);
        }
    }

    static void DrawSeat(Pen pen, SKColor wood)
    {
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 96} 20V{Seat}"), Mix(Chestnut, Cocoa, 0.3f), 7);
        DrawPlank(pen, 216, 26, wood, Seat);
    }
}
