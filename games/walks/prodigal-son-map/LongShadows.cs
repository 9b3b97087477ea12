namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The sun is low: whatever stands there throws a shadow twice as long as itself.</summary>
static class LongShadows
{
    const float Length = 165, Down = 46;

    static readonly SKColor shade = Clear(Plum, 0.3f);

    /// <summary>Of a person, from the feet.</summary>
    public static readonly Picture OfPerson = Pen.Draw(pen =>
    {
        SKPath body = Shape.Tube(Shape.Svg($"M10 2L96 26"), 38).Plus(Shape.Oval(132, 36, 34, 25));
        pen.Mark(body, shade);
    });

    /// <summary>Of all that stands on one screen. Its middle is the screen's.</summary>
    public static Picture Of(LevelMap map, int land)
    {
        int left = land % Lands.Columns * Lands.Wide, bottom = land < Lands.Columns ? Lands.High : 0;
        const float wide = Lands.Wide * Above.Cell, high = Lands.High * Above.Cell;
        return Pen.Draw(pen => pen.Mark(Shape.Build(all =>
        {
            for (int x = left; x < left + Lands.Wide; x++)
                for (int y = bottom; y < bottom + Lands.High; y++)
                {
                    if (!"tTbswH#rfF".Contains(map[x, y])) continue;
                    float length = map[x, y] is 'f' or 'b' or 's' ? 0.5f : 1, thick = map[x, y] == 'f' ? 16 : 62;
                    float atX = (x - left + 0.5f) * Above.Cell - wide / 2, atY = high / 2 - (y - bottom + 0.5f) * Above.Cell + 12;
                    all.AddPath(Shape.Tube(Shape.Svg($"M{atX} {atY}L{atX + Length * length} {atY + Down * length}"), thick));
                }
        }), shade), new SkiaSharp.SKRect(-wide / 2, -high / 2, wide / 2, high / 2));
    }
}
