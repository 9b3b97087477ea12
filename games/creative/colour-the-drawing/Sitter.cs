using Kelmo.Films;
using Mouth = (float X, float Y, float Open, bool HasFace);

namespace Kelmo.Games.ColourTheDrawing;

/// <summary>The large picture: without colour it opens its mouth when a drop comes; with its colour it lives.</summary>
sealed class Sitter : SceneObject
{
    const float High = 316, Widest = 1.45f, Hop = 0.06f;

    /// <summary>Where its mouth is within its drawing, from 0 to 1 to the right and down; how high it opens; and whether it has a face of its own.</summary>
    static readonly IReadOnlyDictionary<string, Mouth> mouths = new Dictionary<string, Mouth>
    {
        ["Sun with rays"] = (0.5f, 0.6f, 0.15f, true), ["Frog"] = (0.5f, 0.43f, 0.22f, true), ["Heart"] = (0.5f, 0.52f, 0.32f, false),
        ["Star"] = (0.5f, 0.62f, 0.27f, false), ["Vine leaf"] = (0.5f, 0.5f, 0.27f, false),
        ["Whale"] = (0.88f, 0.72f, 0.2f, true), ["Bee"] = (0.79f, 0.66f, 0.16f, true), ["Ladybird"] = (0.86f, 0.7f, 0.16f, true),
        ["Cypress tree"] = (0.5f, 0.7f, 0.13f, false), ["Crown"] = (0.5f, 0.62f, 0.22f, false),
        ["Grapes"] = (0.52f, 0.64f, 0.24f, false), ["Pig"] = (0.68f, 0.52f, 0.15f, true), ["Moon"] = (0.25f, 0.62f, 0.13f, false),
        ["Crocodile"] = (0.88f, 0.5f, 0.2f, true), ["Mushroom"] = (0.5f, 0.86f, 0.14f, false),
        ["Wave"] = (0.45f, 0.66f, 0.3f, false), ["Great fish"] = (0.9f, 0.6f, 0.2f, true), ["Palm"] = (0.46f, 0.7f, 0.1f, false), ["Olive tree"] = (0.5f, 0.36f, 0.2f, false),
        ["Cactus"] = (0.5f, 0.5f, 0.16f, false), ["Caterpillar"] = (0.83f, 0.66f, 0.2f, true), ["Sheaf"] = (0.5f, 0.84f, 0.13f, false), ["Coin"] = (0.5f, 0.58f, 0.26f, false),
        ["Cheese"] = (0.6f, 0.68f, 0.24f, false), ["Lightning"] = (0.5f, 0.52f, 0.16f, false), ["Crab"] = (0.5f, 0.66f, 0.16f, true),
        ["Fruit"] = (0.45f, 0.66f, 0.3f, false),
    };

    readonly SceneObject pale, alive, mouth, smile;
    float time;
    bool isOpen;

    public Sitter(string name, float high = High) : base(name)
    {
        Small = Ui.Centred(Wardrobe.Picture(name), 66);
        SkiaSharp.SKRect drawn = Wardrobe.Picture(name).Bounds;
        float scale = MathF.Min(high / drawn.Height, high * Widest / drawn.Width);
        var (right, down, open, hasFace) = mouths[name];
        Vector2 at = new(drawn.Left + right * drawn.Width, -drawn.Top - down * drawn.Height);
        float size = open * drawn.Height / Pictures.OpenMouth.Bounds.Height;
        Visual living = Wardrobe.Knows(name) && Wardrobe.Role(name, 0) is Animal animal ? new AnimalView(animal) : new Image(Wardrobe.Picture(name));
        pale = new SceneObject("Pale") { new Image(Uncoloured(name, scale, drawn)) };
        alive = new SceneObject("Alive", active: false) { living };
        mouth = new SceneObject("Mouth", at: at, scale: size) { new Image(Pictures.OpenMouth) };
        smile = new SceneObject("Face", at: at, scale: size, active: !hasFace)
        {
            new Image(Pictures.Eyes), new SceneObject("Smile") { new Image(Pictures.Smile) },
        };
        var body = new SceneObject("Body") { new SceneObject("Look", at: (-drawn.MidX * scale, drawn.MidY * scale), scale) { pale, alive, smile, mouth } };
        Add(body);
        Add(new EachFrame(() =>
        {
            mouth.Scale = Vector2.Lerp(mouth.Scale, isOpen ? new Vector2(size) : default, MathF.Min(1, Time.Delta * 12));
            time += Time.Delta;
            float jump = MathF.Abs(MathF.Sin(time * 5));
            if (living is AnimalView) alive.Scale = new Vector2(1 - Hop * jump, 1 + Hop * jump);               // moved, it would turn and walk
            else body.Y = high * (alive.Active ? Hop * jump : 0.012f * MathF.Sin(time * 2));
        }));
    }

    /// <summary>For the row behind the snail.</summary>
    public Picture Small { get; }

    public void Open(bool open) => isOpen = open;

    /// <summary>Comes into sight, still without colour.</summary>
    public void Appear()
    {
        Active = true;
        pale.PunchScale(new Vector2(0.12f), 0.5f);
    }

    /// <summary>It has its colour.</summary>
    public void Live()
    {
        isOpen = false;
        (pale.Active, alive.Active, time) = (false, true, 0);
    }

    /// <summary>Its lines are sought only when it is painted, beside the game.</summary>
    static Picture Uncoloured(string name, float scale, SkiaSharp.SKRect room) =>
        Pen.Draw(pen => Wardrobe.LineDrawing(name, scale).Draw(pen.Canvas), SkiaSharp.SKRect.Inflate(room, 4, 4));

    /// <summary>Without its colour again.</summary>
    public void Fade() => (pale.Active, alive.Active) = (true, false);
}
