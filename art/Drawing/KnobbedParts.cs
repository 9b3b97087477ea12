namespace Art;

/// <summary>
/// A picture cut as <see cref="PictureParts"/> does, but into pieces with knobs. No piece has the shape of its neighbour, so
/// even sky goes to one place only:
/// <code>Picture[] pieces = KnobbedParts.Cut(story, columns: 4, rows: 4);</code>
/// </summary>
public static class KnobbedParts
{
    /// <summary>Neighbours share a hair, else a line would shine through between them.</summary>
    const float Shared = 0.5f;

    const float Rim = 3;

    /// <summary>Row by row, each around the middle of its place.</summary>
    public static Picture[] Cut(Picture picture, int columns, int rows) => [.. PictureParts.Places(picture, columns, rows).Select((place, i) =>
    {
        SKPath outline = Outline(place, i, columns, rows);
        float knob = Radius(place) * 1.8f;
        SKRect room = place;
        room.Offset(-place.MidX, -place.MidY);
        room.Inflate(knob + Rim, knob + Rim);
        return Pen.Draw(pen =>
        {
            pen.Stroke(outline, Clear(Cocoa, 0.75f), 2 * Rim);
            pen.Inside(outline, () =>
            {
                pen.At(-place.MidX, -place.MidY, 1, () => picture.Draw(pen.Canvas));
                pen.Stroke(outline, Clear(Milk, 0.5f), 2 * Rim);
            });
        }, room);
    })];

    /// <summary>Where each piece belongs: the picture under a veil, pale unless another one is given, with the lines between its pieces.</summary>
    public static Picture Plan(Picture picture, int columns, int rows, SKColor? veil = null, SKColor? lines = null) => Pen.Draw(pen =>
    {
        SKRect room = picture.Bounds;
        picture.Draw(pen.Canvas);
        pen.Mark(Shape.Box(room.Left, room.Top, room.Width, room.Height, 0), veil ?? Clear(Milk, 0.72f));
        SKRect[] places = PictureParts.Places(picture, columns, rows);
        for (int i = 0; i < places.Length; i++)
            pen.At(places[i].MidX, places[i].MidY, 1, () => pen.Stroke(Outline(places[i], i, columns, rows), lines ?? Clear(Cocoa, 0.22f), 2.5f));
    }, picture.Bounds);

    /// <summary>Parts that look the same have one number, if they have the same knobs too.</summary>
    public static int[] Numbers(Picture picture, int columns, int rows)
    {
        int[] looks = PictureParts.Numbers(picture, columns, rows);
        return [.. looks.Select((look, i) => Enumerable.Range(0, i + 1).First(other => looks[other] == look && Knobs(other, columns, rows) == Knobs(i, columns, rows)))];
    }

    static float Radius(SKRect place) => place.Height * 0.1f;

    /// <summary>1 for a knob, -1 for a hollow, 0 for the picture's own edge.</summary>
    static (int Top, int Right, int Bottom, int Left) Knobs(int piece, int columns, int rows)
    {
        int column = piece % columns, row = piece / columns, kind = (column + row) % 2 == 0 ? 1 : -1;
        return (row > 0 ? -kind : 0, column < columns - 1 ? kind : 0, row < rows - 1 ? -kind : 0, column > 0 ? kind : 0);
    }

    static SKPath Outline(SKRect place, int piece, int columns, int rows)
    {
        float x = place.Width / 2 + Shared, y = place.Height / 2 + Shared, radius = Radius(place), neck = radius * 0.6f;
        var (top, right, bottom, left) = Knobs(piece, columns, rows);
        return Shape.Build(b =>
        {
            b.MoveTo(-x, -y);
            Go(0, -y, 1, 0, top);
            b.LineTo(x, -y);
            Go(x, 0, 0, 1, right);
            b.LineTo(x, y);
            Go(0, y, -1, 0, bottom);
            b.LineTo(-x, y);
            Go(-x, 0, 0, -1, left);
            b.Close();

            // Along an edge to its middle, round the knob or the hollow.
            void Go(float toX, float toY, int alongX, int alongY, int knob)
            {
                if (knob == 0) return;
                b.LineTo(toX - alongX * neck, toY - alongY * neck);
                b.ArcTo(radius, radius, 0, SKPathArcSize.Large, knob > 0 ? SKPathDirection.Clockwise : SKPathDirection.CounterClockwise, toX + alongX * neck, toY + alongY * neck);
            }
        });
    }
}
