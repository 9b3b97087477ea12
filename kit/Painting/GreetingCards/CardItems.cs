using Painting;
using SkiaSharp;

namespace Kelmo.Games.GreetingCards;

/// <summary>Makes the things that can be put on a card, ready for a catalogue.</summary>
public static class CardItems<TItem, TPart> where TItem : CardItem, new() where TPart : CardPart, new()
{
    /// <summary>A drawing whose areas are white at first.</summary>
    /// <param name="size">Its longer side.</param>
    public static Template Drawing(Action<Pen> draw, Vector2 at, float size = 380) => Drawing(() => new ColouringPage(draw), at, size);

    /// <param name="frame">Of a page that fills the whole card: it can't be pushed aside.</param>
    public static Template Drawing(Func<ColouringPage> open, Vector2 at, float size = 380, SKRect? frame = null) => new(() =>
    {
        ColouringPage page = open();
        var whole = new Image(page.Picture) { Touchable = true, ByShape = true };
        SKRect bounds = frame ?? whole.Bounds;
        float scale = page.Scale = size / MathF.Max(bounds.Width, bounds.Height);
        return new SceneObject("Drawing", at)
        {
            new TItem { dragOnSurfaces = frame is null },
            new GrowsOnce(),
            new SceneObject("Areas", at: new Vector2(-bounds.MidX, bounds.MidY) * scale, scale: scale)
            {
                new SceneObject("Small parts") { whole, new TPart { type = CHUNK_TYPE.DRAWING, paintable = false } },
                page.Areas.Select(area => new SceneObject("Area") { new PaintedArea(page, area, whole), new TPart { type = CHUNK_TYPE.DRAWING } }),
            },
        };
    });

    /// <summary>Words on a ribbon that is as long as they need. They are said aloud when they come.</summary>
    public static Template Message(string text, Picture sign, SKColor ribbon, Vector2 at, Action<string> say, float width = 430, float letters = 50) => new(() =>
    {
        const float SignSize = 84;
        var words = new TextBlock(text, Ui.Title(letters) with { Width = width, Lines = 2 });
        float wide = words.Width + SignSize + 62, high = MathF.Max(104, words.Height + 34);
        float left = -wide / 2 + SignSize / 2 + 14;
        return new SceneObject("Message", at)
        {
            new TItem(),
            new GrowsOnce(),
            new SaidOnce(() => say(text)),
            new SceneObject("Ribbon")
            {
                new PaintedShape(Shape.Box(-wide / 2, -high / 2, wide, high, high / 2.4f), ribbon, edge: 4), new TPart { type = CHUNK_TYPE.COLORED },
            },
            new SceneObject("Sign", at: (left, 0)) { new Image(Ui.Centred(sign, SignSize)) },
            new SceneObject("Words", at: (SignSize / 2 + 4, 0)) { new PaintedWords(text, Milk, width, letters), new TPart { type = CHUNK_TYPE.TEXT } },
        };
    });

    /// <summary>A finished picture. It can be moved and erased, but keeps its colours.</summary>
    public static Template Sticker(Picture picture, Vector2 at, float size = 130) => new(() => new SceneObject("Sticker", at)
    {
        new TItem(),
        new GrowsOnce(),
        new SceneObject("Picture") { new Image(Ui.Centred(picture, size)) { Touchable = true }, new TPart { type = CHUNK_TYPE.COLORED, paintable = false } },
    });
}

/// <summary>Grows into its size when it first appears. What was hidden comes back as large as the child has made it.</summary>
public sealed class GrowsOnce : Component
{
    const float Seconds = 0.45f;

    protected override void OnFirstFrame()
    {
        Vector2 size = Object.Scale;
        Object.Scale = Vector2.Zero;
        Object.Animate(Seconds, t => Object.Scale = size * t, Ease.OutBack).InRealTime();
    }
}

/// <summary>Speaks when its object first appears.</summary>
public sealed class SaidOnce(Action say) : Component
{
    protected override void OnFirstFrame() => say();
}
