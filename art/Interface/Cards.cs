/*
 * Draws playing cards around 0 in layers: the paper, a coloured field on it, then what belongs on
 * that field. BackOf and DrawFace both start with DrawPaper and use the path it returns to place
 * and confine the rest. A word gets its room from the field's lower end.
 */
namespace Art;

/// <summary>Playing cards, 142 x 190 unless told otherwise.</summary>
public static class Cards
{
    const float Width = 142, Height = 190, Edge = 10;

    public static readonly Picture Back = BackOf(Lake);

    /// <summary>A back in another colour, for games that need several packs.</summary>
    /// <param name="sign">In the middle in place of the dove, for a game in which a dove is one of the cards.</param>
    public static Picture BackOf(SKColor colour, Picture? sign = null) => Pen.Draw(pen =>
    {
        SKPath field = DrawPaper(pen, Width, Height, colour, Edge, 6);
        const int Rows = 9, Columns = 6;
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                // Odd rows move half a step, so that their stars stand between those above. Even
                // rows run from x = -71 to 71, past the field's edge at 61, which is why Mark is
                // given the field too.
                float x = (column - 2.5f + row % 2 * 0.5f) * Width / 5, y = (row - 4) * Height / 8.4f;
                pen.Mark(Shape.Star(x, y, Width * 0.055f, 0.4f, 4, 0.1f), Clear(Pal.Light(colour), 0.42f), field);
            }
        pen.Fill(Shape.Oval(0, 0, Width * 0.29f, Width * 0.29f), Pal.Sun, 6);
        sign ??= Animals.DoveWithTwig.Standing;
        SKRect drawn = sign.Bounds;
        // Only the width counts: the sign becomes 68 wide on a disc 82 across, however tall it is.
        float size = Width * 0.48f / drawn.Width;
        pen.At(-drawn.MidX * size, -drawn.MidY * size, size, () => sign.Draw(pen.Canvas));
    });

    /// <summary>A card with a picture that fills it, and a word below if wanted.</summary>
    public static Picture Face(Picture picture, string word = "", SKColor? colour = null, float width = Width, float height = Height) =>
        Pen.Draw(pen => DrawFace(pen, width, height, colour ?? Pal.Sky, picture, word, 6));

    internal static void DrawFace(Pen pen, float width, float height, SKColor colour, Picture picture, string word, float lip, float wordSize = 26)
    {
        var style = new TextStyle(MathF.Min(wordSize, width * 0.155f), Cocoa, Weight.SemiBold) { Width = width - 2 * Edge };
        var words = new TextBlock(word, style);
        // Without a word the foot is as wide as the other borders.
        float foot = word == "" ? Edge : words.Height + 12;
        SKPath field = DrawPaper(pen, width, height, colour, foot, lip);
        SKRect room = field.Bounds, drawn = picture.Bounds;
        // The smaller ratio shows the whole picture with at least 6 free on each side: a wordless
        // card of the usual size leaves 110 x 158, so a picture of 220 x 158 is drawn at 0.5.
        float scale = MathF.Min((room.Width - 12) / drawn.Width, (room.Height - 12) / drawn.Height);
        pen.Inside(field, () => pen.At(room.MidX - drawn.MidX * scale, room.MidY - drawn.MidY * scale, scale, () => picture.Draw(pen.Canvas)));
        words.Draw(pen.Canvas, 0, height / 2 - foot / 2 - 1);
    }

    static SKPath DrawPaper(Pen pen, float width, float height, SKColor colour, float foot, float lip)
    {
        float corner = MathF.Min(22, width * 0.13f);
        Wood.Box(pen, width, height, corner, Milk, lip, gleam: false);
        SKPath field = Shape.Box(Edge - width / 2, Edge - height / 2, width - 2 * Edge, height - Edge - foot, corner * 0.62f);
        pen.Inlay(field, colour, field, 4);
        return field;
    }
}
