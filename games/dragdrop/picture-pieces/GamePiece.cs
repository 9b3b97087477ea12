using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Somebody or something of the story: a shadow that draws itself, its colours, and the sticker that brings them.</summary>
public sealed class GamePiece(Thing thing, int id)
{
    /// <summary>The room of a picture on the sheet; it stands on its lower edge.</summary>
    public const float Height = 350, Width = 400;

    const int MostSteps = 10;

    readonly Lazy<List<Picture>> drawing = new(() => Steps(thing));

    /// <summary>Which sticker belongs to which shadow.</summary>
    public int Id { get; } = id;

    /// <summary>Where it comes when the pictures are told in their order.</summary>
    public int Order { get; init; } = id;

    /// <summary>On the sheet, in colour.</summary>
    public Picture ColorSprite { get; } = Standing(thing.Picture, thing.Picture.Draw);

    /// <summary>So far below the middle of its room lies its own: low things stand on the lower edge.</summary>
    public float Below { get; } = (Height - thing.Picture.Bounds.Height * Fit(thing.Picture.Bounds)) / 2;

    /// <summary>In the tray.</summary>
    public Picture BorderSprite { get; } = Pictures.Sticker(thing.Picture);

    /// <summary>The whole shadow.</summary>
    public Picture BWSprite => DrawingAnimation[^1];

    /// <summary>The shadow grows from one to the next. They take a moment to find out.</summary>
    public List<Picture> DrawingAnimation => drawing.Value;

    public AudioClip NarrationAudio => thing.Sentence.Voice;

    /// <summary>What the narration says.</summary>
    public string Words => thing.Sentence.Now;

    /// <summary>Area by area, as a child would colour it: light things throw a paler shadow, so that faces and clothes can be told apart.</summary>
    static List<Picture> Steps(Thing thing)
    {
        ColouringPage.Area[] areas = Wardrobe.Pen(thing.Drawn) is Action<Pen> draw ? [.. new ColouringPage(draw, smallestArea: 8).Areas] : [];
        int steps = Math.Clamp(areas.Length, 1, MostSteps);
        Picture whole = Pictures.ShadowOf(thing.Picture);
        return [.. Enumerable.Range(1, steps).Select(step => Standing(thing.Picture, canvas =>
        {
            var pen = new Pen(canvas);
            if (step == steps) whole.Draw(canvas);
            else
                foreach (ColouringPage.Area area in areas.Take(areas.Length * step / steps)) pen.Mark(area.Outline, ShadowOf(area.Colour));
        }))];
    }

    static SKColor ShadowOf(SKColor colour) => Mix(Pictures.Shadow, Pictures.PaleShadow, 0.02f + 0.6f * (colour.Red + colour.Green + colour.Blue) / 765f);

    static float Fit(SKRect drawn) => MathF.Min(Height / drawn.Height, Width / drawn.Width);

    static Picture Standing(Picture picture, Action<SKCanvas> draw)
    {
        SKRect drawn = picture.Bounds;
        float scale = Fit(drawn);
        return Pen.Draw(pen => pen.At(-drawn.MidX * scale, Height / 2 - drawn.Bottom * scale, scale, () => draw(pen.Canvas)),
            SKRect.Create(-Width / 2 - 10, -Height / 2 - 10, Width + 20, Height + 20));
    }
}

/// <summary>Pictures that come one by one, or the two of a pair.</summary>
/// <param name="UseOrder">They come in their order; else as chance will have it.</param>
public sealed record GamePieces(IReadOnlyList<GamePiece> Pieces, bool UseOrder = false);

/// <param name="Pieces">Come one by one.</param>
/// <param name="DoublePieces">Then come pairs.</param>
/// <param name="MinPieces">So many stickers lie in the tray.</param>
public sealed record AllGameSettings(GamePieces Pieces, IReadOnlyList<GamePieces> DoublePieces, int MinPieces = 5);
