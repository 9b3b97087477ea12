using SkiaSharp;

namespace Painting;

/// <summary>Something that has one colour, or a pattern on white.</summary>
public abstract class Paintable : Visual
{
    /// <summary>The white of paper.</summary>
    public static readonly SKColor White = Milk;

    protected Paintable() => Touchable = true;

    public SKColor Colour { get; private set; } = White;

    public Picture? Pattern { get; private set; }

    public bool IsPainted => Colour != White || Pattern is not null;

    public void Paint(SKColor colour, Picture? pattern)
    {
        if ((colour, pattern) == (Colour, Pattern)) return;
        (Colour, Pattern) = (colour, pattern);
        Repaint();
    }

    protected abstract void Repaint();

    /// <summary>A child colours hundreds of times: what was seen before is not kept.</summary>
    protected static Picture Instead(Picture? before, Picture now)
    {
        if (before is not null) World.Current.Gallery.Forget(before);
        return now;
    }
}

/// <summary>A shape of one colour: paper, a ribbon, a cloud.</summary>
/// <param name="edge">How thick its outline is.</param>
public sealed class PaintedShape : Paintable
{
    readonly SKPath shape;
    readonly float edge;
    Picture picture;

    public PaintedShape(SKPath shape, SKColor colour, float edge = 0)
    {
        (this.shape, this.edge) = (shape, edge);
        picture = Draw(colour, null);
        Paint(colour, null);
    }

    public override IEnumerable<Picture> Pictures => [picture];

    public override SKRect Bounds => shape.Bounds;

    public override void Draw(Painter painter) => painter.Draw(picture, Object, RestScale);

    protected override void Repaint() => picture = Instead(picture, Draw(Colour, Pattern));

    protected override bool IsSolidAt(float x, float y) => shape.Contains(x, y);

    Picture Draw(SKColor colour, Picture? pattern) => Pen.Draw(pen =>
    {
        pen.Line = edge;
        if (edge > 0) pen.Fill(shape, colour, 5);
        else pen.Mark(shape, colour);
        if (pattern is not null) pen.Pattern(shape, pattern);
    });
}

/// <summary>One area of a drawing to colour. The drawing as a whole is shown by an image behind all its areas.</summary>
public sealed class PaintedArea(ColouringPage page, ColouringPage.Area area, Image whole) : Paintable
{
    public override IEnumerable<Picture> Pictures => [];

    public override SKRect Bounds => area.Outline.Bounds;

    public override void Draw(Painter painter) { }

    protected override void Repaint()
    {
        if (IsPainted) page.Give(area, Colour, Pattern);
        else page.Clear(area);
        whole.Picture = Instead(whole.Picture, page.Picture);
    }

    protected override bool IsSolidAt(float x, float y) => area.Outline.Contains(x, y);
}

/// <summary>Thick letters with an edge, which can be read on any ground.</summary>
public sealed class PaintedWords : Paintable, IReadable
{
    readonly TextStyle style;
    Picture picture;

    public PaintedWords(string text, SKColor colour, float width, float size = 58)
    {
        Text = text;
        style = Ui.Title(size) with { Width = width, Lines = 2 };
        picture = Draw(colour, null);
        Paint(colour, null);
    }

    public string Text { get; }

    public override IEnumerable<Picture> Pictures => [picture];

    public override SKRect Bounds => picture.Bounds;

    public override void Draw(Painter painter) => painter.Draw(picture, Object, RestScale);

    protected override void Repaint() => picture = Instead(picture, Draw(Colour, Pattern));

    Picture Draw(SKColor colour, Picture? pattern) => Pen.Draw(pen =>
    {
        if (pattern is null) new TextBlock(Text, style with { Colour = colour }).Draw(pen.Canvas, 0, 0);
        else pen.Pattern(Text, style with { Colour = colour }, pattern);
    });
}

/// <summary>A letter of a phrase. It can be hit in its whole column, since letters are thin and fingers are not.</summary>
public sealed class PaintedLetter : Paintable
{
    readonly string letter;
    readonly TextStyle style;
    readonly float width, height;
    Picture picture;

    /// <param name="width">Of its column.</param>
    public PaintedLetter(string letter, TextStyle style, float width, float height)
    {
        (this.letter, this.style, this.width, this.height) = (letter, style with { EdgeColour = Clear(Milk, 0) }, width, height);
        picture = Draw();
    }

    public override IEnumerable<Picture> Pictures => [picture];

    public override SKRect Bounds => SKRect.Create(-width / 2, -height / 2, width, height);

    public override void Draw(Painter painter) => painter.Draw(picture, Object, RestScale);

    protected override void Repaint() => picture = Instead(picture, Draw());

    Picture Draw() => Pen.Draw(pen => new TextBlock(letter, style with { Colour = Colour }).Draw(pen.Canvas, 0, 0));
}
