using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.Biblia;

/// <summary>Pencil and paper.</summary>
static class Pictures
{
    /// <summary>The page below the drawing, from which stickers are taken.</summary>
    public const float StripTop = -228;

    static readonly SKColor graphite = Mix(Cocoa, Denim, 0.35f);

    public static readonly Picture
        Strip = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-700, -10, 1400, 30, 0), Clear(Plum, 0.22f));
            pen.Fill(Shape.Box(-700, 0, 1400, 190, 0), Mix(Milk, Linen, 0.5f), 0);
            for (int x = -660; x <= 660; x += 40) pen.Mark(Shape.Oval(x, 10, 4, 4), Clear(Cocoa, 0.18f));
        }),

        /// <summary>The painted table on which stickers are stuck in.</summary>
        Table = Land.Wide(land =>
        {
            SKColor paint = Mix(Lake, Sky, 0.45f);
            land.Pen.Gradient(Shape.Box(-10, -10, 1300, 740, 0), 0, 720, Mix(paint, Milk, 0.35f), paint);
            for (int y = 96; y < 720; y += 132) land.Pen.Stroke(Shape.Curve(-10, y, 400, y + 3, 860, y - 3, 1290, y), Clear(Denim, 0.3f), 5);
            land.Glow(640, 330, 560, Sun, 0.35f);
            land.Grain();
        });

    public static readonly WeekPicture GameIcon = new(0, thing => Pen.Draw(pen =>
    {
        Wood.Box(pen, 200, 190, 26, Milk, 8, gleam: false);
        Picture picture = Ui.Centred(thing.Picture, 128);
        pen.At(-26, -12, 1, () => Outline(picture).Draw(pen.Canvas));
        pen.At(28, 18, 1, () => Sticker(picture).Draw(pen.Canvas), degrees: 8);
    }));

    /// <summary>A scene over both pages of the Bible: on the left as the pencil left it, on the right in its colours.</summary>
    public static Picture Album(Picture story) => Pen.Draw(pen =>
    {
        const float Size = 3.9f;                                      // of the book, in which a page is 82 wide
        pen.At(0, 0, Size, () => Things.OpenBook(pen));
        foreach (int side in new[] { -1, 1 })
        {
            SKPath page = Shape.Svg($"""
                M{side * 5 * Size} {-14 * Size}Q{side * 42 * Size} {-25 * Size} {side * 77 * Size} {-15 * Size}
                V{-73 * Size}Q{side * 42 * Size} {-86 * Size} {side * 5 * Size} {-70 * Size}Z
                """);
            pen.Inside(page, () => pen.At(0, -48 * Size, 160 * Size / Still.Size.X, () => (side < 0 ? Pencilled(story) : story).Draw(pen.Canvas)));
        }
    }, SKRect.Create(-390, -350, 780, 380));

    /// <summary>With the white edge along which it was cut out.</summary>
    public static Picture Sticker(Picture picture) => Cut(picture, (pen, person) =>
    {
        Ui.Silhouette(person, Milk, rim: 9, Mix(Plum, Linen, 0.4f)).Draw(pen.Canvas);
        Ui.Silhouette(person, Milk, rim: 7).Draw(pen.Canvas);
        person.Draw(pen.Canvas);
    });

    /// <summary>Somebody on white paper who isn't coloured yet.</summary>
    public static Picture Outline(Picture picture) => Cut(picture, (pen, person) =>
    {
        Ui.Silhouette(person, Sun, rim: 13, Sun).Draw(pen.Canvas);     // a place to fill shines, among all that is only pale
        Ui.Silhouette(person, Milk, rim: 4, graphite).Draw(pen.Canvas);
        Pencil(pen, person, shading: 0.24f);                           // else white beards and white faces are one
        Ui.Lines(person, graphite, below: 0.5f).Draw(pen.Canvas);
    });

    /// <summary>What nobody has to stick in: pale, as water colours under mist.</summary>
    public static Picture Pencilled(Picture picture) => Pen.Draw(pen => Pencil(pen, picture), picture.Bounds);

    static void Pencil(Pen pen, Picture picture, float shading = 1)
    {
        const float Contrast = 0.32f, Red = 0.3f * Contrast, Green = 0.59f * Contrast, Blue = 0.11f * Contrast;
        pen.Through(picture, [Red, Green, Blue, 0, 0.62f, Red, Green, Blue, 0, 0.67f, Red, Green, Blue, 0, 0.7f, 0, 0, 0, shading, 0]);
    }

    /// <summary>Without the shadow on the ground, which nobody can cut out.</summary>
    static Picture Cut(Picture picture, Action<Pen, Picture> draw)
    {
        const float Edge = 14;
        Picture person = Pen.Draw(pen => pen.Through(picture, [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -2]), picture.Bounds);
        return Pen.Draw(pen => draw(pen, person), SKRect.Inflate(picture.Bounds, Edge, Edge));
    }
}
