using SkiaSharp;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What things look like in a lesson: the same stretch is a cellar with jars or a ship with barrels.</summary>
sealed class Looks(Lesson lesson)
{
    public const float Pixel = LevelGround.Pixel, Place = 1 / Pixel;

    static readonly IReadOnlyDictionary<string, string> usual = new Dictionary<string, string>
    {
        ["spring"] = "Trampoline", ["roll"] = "Boulder", ["hang"] = "Bell", ["fly"] = "Raven", ["prickle"] = "Thorns", ["board"] = "Straw", ["far"] = "Star", ["lever"] = "Signpost",
    };

    /// <summary>Around a lamp that burns.</summary>
    public static readonly Picture Glow = Pen.Draw(pen =>
    {
        const float Radius = 260;
        SKColor[] colours = [Clear(Sun, 0.6f), Clear(Apricot, 0.25f), Clear(Apricot, 0)];
        using SKShader shader = SKShader.CreateRadialGradient(default, Radius, colours, null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(0, 0, Radius, paint);
    });

    /// <summary>Around whoever is in a bad mood it is evening.</summary>
    public static readonly Picture Gloom = Pen.Draw(pen =>
    {
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(0, -70, 190 - 24 * i, 150 - 19 * i), Clear(Mix(Plum, Night, 0.2f), 0.2f));
        foreach (var (x, y) in new[] { (-118f, -112f), (-84f, -164f), (104f, -138f), (136f, -70f), (60f, -182f) })
            pen.Mark(Shape.Star(x, y, 6, 0.3f, 4), Clear(Milk, 0.8f));
    });

    public static readonly Picture
        LitLamp = Pen.Draw(Things.LampStand),
        DarkLamp = Pen.Draw(Things.LampStandWithoutLight),
        WantedFlame = Pen.Draw(pen =>
        {
            SKPath flame = Shape.Drop(0, -4, 20);
            pen.Mark(Shape.Oval(0, 0, 46, 46), Clear(Sun, 0.3f));
            pen.Mark(flame, Clear(Sun, 0.6f));
            pen.Stroke(flame, Milk, 5);
        }),
        Bubble = Pen.Draw(pen =>
        {
            Glow!.Draw(pen.Canvas);
            pen.Mark(Shape.Oval(0, 0, 92, 92), Clear(Mix(Sun, Milk, 0.6f), 0.75f));
            pen.Stroke(Shape.Oval(0, 0, 92, 92), Sun, 7);
        }),
        Light = Pen.Draw(pen => DrawLight(pen, 1)),
        GreatLight = Pen.Draw(pen => DrawLight(pen, 2)),
        Drop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 17), Mix(Sky, Denim, 0.35f), 4)),
        Cloud = Pen.Draw(Things.ThunderCloud),
        Lever = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M-36 0Q-30 -30 0 -30T36 0Z"), Heather, 5);
            pen.At(0, -24, 1, () =>
            {
                pen.Fill(Shape.Box(-7, -74, 14, 76, 6), Linen, 4);
                pen.Fill(Shape.Oval(0, -78, 17, 17), Coral, 4);
            }, -32);
        });

    public static Picture Door(float high) => Pen.Draw(pen => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-28, -high, 56, high, 8), Coral, 6);
        for (float y = 40; y < high; y += 110) pen.Mark(Shape.Box(-28, -y, 56, 14, 0), Mix(Coral, Cocoa, 0.4f));
    }));

    /// <summary>A board of a length in places. Its upper edge is at 0.</summary>
    public Picture Board(int places)
    {
        float length = places * Place, half = length / 2;
        SKColor wood = Mix(Named.Colour(NameOf("board")), Milk, 0.1f);
        return Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath plank = Shape.Box(-half, -2, length, 26, 9);
            pen.Fill(plank, wood, 6);
            for (float x = -half + Place; x < half - 1; x += Place) pen.Mark(Shape.Box(x - 2, 2, 4, 18, 1), Clear(Cocoa, 0.4f), plank);
        }));
    }

    /// <summary>It doesn't rain there, and nobody sees the horizon.</summary>
    public static bool HasRoof(string land) => land is nameof(Lands.Cave) or nameof(Lands.Hall) or nameof(Lands.Ark) or nameof(Vistas.FishBelly);

    public bool HasOwn(string thing) => lesson.Looks.ContainsKey(thing);

    /// <summary>What is pulled to open a door: a lever, unless the lesson names something else.</summary>
    public SceneObject Handle => HasOwn("lever")
        ? new("Look", scale: Pixel * 0.9f) { new Image(Named.Picture(NameOf("lever"))) }
        : new("Look", scale: Pixel) { new Image(Lever) };

    public string NameOf(string thing) => lesson.Looks.GetValueOrDefault(thing) ?? usual[thing];

    /// <summary>In its size, standing on its point or with its middle there. What turns round or flies isn't longer than high.</summary>
    public SceneObject Of(string thing, float high, bool isCentred = false) => Sized(Named.View(NameOf(thing), facesLeft: true), high, isCentred);

    /// <summary>Something alive spreads its wings and looks where it flies.</summary>
    public SceneObject Flying(float high) => Named.Animal(NameOf("fly")) is Animal animal
        ? Sized(new AnimalView(animal) { FacesLeft = true }, high, isCentred: true)
        : Of("fly", high, isCentred: true);

    /// <summary>Whoever lives has one size in the whole lesson. A mouse who talks is as large as Kiro.</summary>
    public static float ScaleOf(Visual somebody)
    {
        const float Least = 2.3f, Most = 3.3f, Larger = 1.12f;        // a giraffe's head would be behind her words
        float scale = MathF.Max(Larger * Pixel, Least / MathF.Max(somebody.Bounds.Height, somebody.Bounds.Width * 0.8f));
        return somebody is FigureView ? scale : MathF.Min(scale, Most / somebody.Bounds.Height);
    }

    public static SceneObject Sized(Visual view, float high, bool isCentred = false)
    {
        SKRect room = view.Bounds;
        float scale = high / (isCentred ? MathF.Max(room.Height, room.Width * 0.75f) : room.Height);
        return new SceneObject("Look") { new SceneObject("Drawing", at: (-room.MidX * scale, (isCentred ? room.MidY : 0) * scale), scale: scale) { view } };
    }

    /// <summary>Of an oil lamp, standing on its foot; its flame belongs to the right.</summary>
    public static void DrawBowl(Pen pen, SKColor colour) => pen.Fill(Shape.Svg($"M-48 -25H42L64 -39V-25Q56 0 0 0Q-48 0 -48 -25Z"), colour, 5);

    /// <summary>A light that flies, for the button that throws it.</summary>
    public static void DrawThrown(Pen pen)
    {
        foreach (var (x, y, length) in new[] { (-40f, 22f, 22f), (-46, 2, 22), (-34, -18, 18) })
            pen.Stroke(Shape.Curve(x, y, x + length / 2, y - 2, x + length, y - 5), Milk, 7);
        pen.Line = 4;
        pen.Fill(Shape.Star(12, -6, 33), Sun, 5);
    }

    static void DrawLight(Pen pen, float size) => pen.At(0, 0, size, () =>
    {
        pen.Mark(Shape.Oval(0, 0, 30, 30), Clear(Sun, 0.35f));
        pen.Fill(Shape.Star(0, 0, 24), Sun, 4);
        pen.Mark(Shape.Oval(0, 0, 8, 8), Milk);
    });
}
