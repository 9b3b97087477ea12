namespace Kelmo.Games.Tavurin;

/// <summary>Runs across a lake or river at the height where Kiro and those of the question stand: the answers hide the shore.</summary>
static class Jetty
{
    const float Top = 424, Edge = 476, Wide = 1280, Board = 74;

    static readonly Picture planks = Land.Wide(Draw);

    /// <param name="water">The land behind it.</param>
    /// <param name="hour">In whose light it lies.</param>
    public static Picture Before(Picture water, Daylight hour) => Pen.Draw(pen =>
    {
        water.Draw(pen.Canvas);
        planks.In(hour).Draw(pen.Canvas);
    }, water.Bounds);

    static void Draw(Land land)
    {
        SKColor wood = Mix(Clay, Sand, 0.5f), dark = Mix(wood, Shade(wood), 0.6f);
        for (float x = 24; x < Wide; x += 188)
        {
            land.Pen.Mark(Shape.Oval(x + 14, 584, 30, 6), Clear(Milk, 0.45f));             // the water around each post
            land.Pen.Mark(Shape.Box(x, Edge, 28, 108, 8), dark);
            land.Pen.Mark(Shape.Box(x, Edge, 18, 106, 8), wood);
        }
        SKPath top = Shape.Box(-10, Top, Wide + 20, Edge - Top + 4, 0);
        land.Pen.Gradient(top, Top, Edge, Mix(wood, Linen, 0.45f), Light(wood));
        for (int i = -9; i <= 9; i++) land.Pen.Stroke(Shape.Curve(Wide / 2 + i * Board, Top, Wide / 2 + i * (Board + 5), Edge + 4), Clear(dark, 0.5f), 4, top);
        land.Pen.Mark(Shape.Box(-10, Edge, Wide + 20, 20, 0), dark);
        land.Pen.Mark(Shape.Box(-10, Edge, Wide + 20, 12, 0), wood);
    }
}
