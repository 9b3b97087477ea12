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
        using SKShader shader = SKShader.CreateRadialGradient(default, Radius, [Clear(Sun, 0.6f), Clear(Apricot, 0.25f), Clear(Apricot, 0)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(0, 0, Radius, paint);
    });

    /// <summary>Around whoever is in a bad mood it is evening.</summary>
    public static readonly Picture Gloom = Pen.Draw(pen =>
    {
        for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(0, -70, 190 - 24 * i, 150 - 19 * i), Clear(Mix(Plum, Night, 0.2f), 0.2f));
        foreach (var (x, y) in new[] { (-118f, -112f), (-84f, -164f), (104f, -138f), (136f, -70f), (60f, -182f) }) pen.Mark(Shape.Star(x, y, 6, 0.3f, 4), Clear(Milk, 0.8f));
    });

    public static readonly Picture
        LitLamp = Pen.Draw(Things.LampStand),
        DarkLamp = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-6, -124, 12, 120, 5), Heather, 3);
                pen.Fill(Shape.Svg($"M-34 0Q0 -28 34 0Z"), Heather, 4);
                pen.Fill(Shape.Box(-40, -132, 80, 12, 5), Heather, 3);
            });
            pen.At(0, -132, 0.72f, () => DrawBowl(pen, Mix(Heather, Night, 0.3f)));
        }),
        WantedFlame = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, -18, 44, 44), Clear(Sun, 0.22f));
            pen.Fill(Shape.Drop(0, -14, 17), Clear(Sun, 0.75f), 4);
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
    public SceneObject Handle => new("Look", scale: Pixel * (HasOwn("lever") ? 0.9f : 1)) { new Image(HasOwn("lever") ? Named.Picture(NameOf("lever")) : Lever) };

    public string NameOf(string thing) => lesson.Looks.GetValueOrDefault(thing) ?? usual[thing];

    /// <summary>In its size, standing on its point or with its middle there. What turns round or flies isn't longer than high.</summary>
    public SceneObject Of(string thing, float high, bool isCentred = false) => Sized(Named.View(NameOf(thing), facesLeft: true), high, isCentred);

    /// <summary>Something alive spreads its wings and looks where it flies.</summary>
    public SceneObject Flying(float high) => Named.Animal(NameOf("fly")) is Animal animal
        ? Sized(new AnimalView(animal) { FacesLeft = true }, high, isCentred: true)
        : Of("fly", high, isCentred: true);

    public static SceneObject Sized(Visual view, float high, bool isCentred = false)
    {
        SKRect room = view.Bounds;
        float scale = high / (isCentred ? MathF.Max(room.Height, room.Width * 0.75f) : room.Height);
        return new SceneObject("Look") { new SceneObject("Drawing", at: (-room.MidX * scale, (isCentred ? room.MidY : 0) * scale), scale: scale) { view } };
    }

    /// <summary>Of an oil lamp, standing on its foot; its flame belongs to the right.</summary>
    public static void DrawBowl(Pen pen, SKColor colour) => pen.Fill(Shape.Svg($"M-48 -25H42L64 -39V-25Q56 0 0 0Q-48 0 -48 -25Z"), colour, 5);

    static void DrawLight(Pen pen, float size) => pen.At(0, 0, size, () =>
    {
        pen.Mark(Shape.Oval(0, 0, 30, 30), Clear(Sun, 0.35f));
        pen.Fill(Shape.Star(0, 0, 24), Sun, 4);
        pen.Mark(Shape.Oval(0, 0, 8, 8), Milk);
    });
}
