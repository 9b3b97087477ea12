using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>A word, or a part of one, in letters of one look and one font, ready to be drawn.</summary>
internal sealed class TextPiece
{
    /// <summary>As high as a capital.</summary>
    const float BarHeight = 0.7f;

    /// <summary>Before a V the font draws these so close that both look like one sign: VIVO reads VNO.</summary>
    const string TooCloseToV = "¡“IÍR";

    readonly SKTextBlob? letters;

    /// <param name="edge">The outline needs room too: without it, thick ones would close the gaps between letters and words.</param>
    public TextPiece(Span span, SKTypeface face, float edge)
    {
        Span = span;
        using var font = new SKFont(face, span.Size) { Subpixel = true, Hinting = SKFontHinting.Slight };
        SKShaper.Result shaped = Fonts.Shaper(face).Shape(span.Text, font);
        bool isJoined = span.Text.Any(letter => letter is >= '\u0600' and < '\u0700');
        float gap = isJoined ? 0 : edge * 0.3f, blank = edge * 0.8f;
        using var builder = new SKTextBlobBuilder();
        SKPositionedRunBuffer run = builder.AllocatePositionedRun(font, shaped.Codepoints.Length);
        for (int i = 0; i < shaped.Codepoints.Length; i++)
        {
            run.Glyphs[i] = (ushort)shaped.Codepoints[i];
            run.Positions[i] = new SKPoint(shaped.Points[i].X + i * gap, shaped.Points[i].Y);
        }
        letters = builder.Build();
        Width = shaped.Width + shaped.Codepoints.Length * gap;
        if (!span.Text.EndsWith(' ')) return;
        Width += blank;
        Blank = font.MeasureText(" ") + gap + blank;
    }

    public Span Span { get; }

    public float Width { get; }

    /// <summary>How much of the width is a blank at its end.</summary>
    public float Blank { get; }

    public void Draw(SKCanvas canvas, float x, float y, SKPaint paint, bool asBar)
    {
        if (asBar && Span.Text.Any(char.IsLetterOrDigit)) DrawBar(canvas, SKRect.Create(x, y - Span.Size * BarHeight, Width - Blank, Span.Size * BarHeight));
        else if (letters is not null) canvas.DrawText(letters, x, y, paint);
    }

    static void DrawBar(SKCanvas canvas, SKRect place)
    {
        using var grey = new SKPaint { IsAntialias = true, Color = SKColors.Gray };
        canvas.DrawRoundRect(place, place.Height / 4, place.Height / 4, grey);
    }

    /// <summary>Cuts a text where its letters need another font, or would run into each other.</summary>
    public static void Cut(Span span, float edge, List<TextPiece> into)
    {
        SKTypeface[] faces = Fonts.Of(span.Weight);
        int from = 0;
        SKTypeface? face = null;
        for (int i = 0; i < span.Text.Length; i++)
        {
            int letter = char.IsSurrogatePair(span.Text, i) ? char.ConvertToUtf32(span.Text, i) : span.Text[i];
            SKTypeface next = FaceWith(letter, faces);
            if (face is not null && (next != face || (letter == 'V' && TooCloseToV.Contains(span.Text[i - 1]))))
            {
                into.Add(new TextPiece(span with { Text = span.Text[from..i] }, face, edge));
                from = i;
            }
            face = next;
            if (letter > char.MaxValue) i++;
        }
        if (face is not null) into.Add(new TextPiece(span with { Text = span.Text[from..] }, face, edge));
    }

    static SKTypeface FaceWith(int letter, SKTypeface[] faces)
    {
        foreach (SKTypeface face in faces)
            if (Fonts.Has(face, letter)) return face;
        return faces[0];
    }
}
