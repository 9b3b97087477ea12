using System.Collections.Concurrent;

namespace Kelmo.Games.DarevodOviz;

/// <summary>A letter workshop: a desk below a wide window, through which one sees the week's land.</summary>
static class Workshop
{
    static readonly ConcurrentDictionary<Picture, Picture> rooms = [];

    /// <summary>How far down the window reaches. There the desk begins.</summary>
    const float sill = 470;

    public static SceneObject Room() => new Prop(rooms.GetOrAdd(StoryLook.Now.Land, Draw), name: "Workshop");

    static Picture Draw(Picture view) => Land.Wide(land =>
    {
        Pen pen = land.Pen;
        SKColor wood = Mix(Clay, Straw, 0.35f), desk = Mix(Honey, Sand, 0.4f);
        land.Wall(Mix(Apricot, Linen, 0.55f));
        SKPath window = Shape.Box(214, -20, 780, sill + 20, 10);
        pen.Inside(window, () => pen.At(604, sill * 0.5f + 30, 0.72f, () => view.In(Daylight.Noon).Draw(pen.Canvas)));
        pen.Stroke(window, wood, 18);
        pen.Stroke(window, Mix(wood, Linen, 0.35f), 6);
        for (int i = 0; i < 7; i++)                                   // stamps and rolls of ribbon on a shelf
            pen.Mark(Shape.Box(1034 + i * 34, sill - 68 - i % 3 * 10, 26, 50 + i % 3 * 10, 6), new[] { Coral, Lake, Sun, Plum, Meadow, Denim, Rose }[i]);
        pen.Mark(Shape.Box(1020, sill - 20, 270, 14, 4), wood);
        land.Glow(120, 150, 210, Sun, 0.55f);
        pen.Mark(Shape.Box(-2, sill + 6, 1284, 540, 0), desk);
        for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(-2, sill + 110 + i * 108, 1284, 5, 0), Mix(desk, Clay, 0.35f));
        pen.Mark(Shape.Box(-2, sill, 1284, 16, 0), Mix(wood, Linen, 0.3f));
        land.Grain();
    });
}
