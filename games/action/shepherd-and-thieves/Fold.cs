namespace Kelmo.Games.OBomPastor2;

/// <summary>The sheepfold in the morning sun: a high wall of pale stone, on which shadows can be seen, and sheep that look over it.</summary>
static class Fold
{
    /// <summary>Seen from the middle of the screen.</summary>
    const float WallTop = 226;

    const float Top = 360 - WallTop, Foot = 566;

    static readonly SKColor stone = Mix(Sand, Linen, 0.45f);

    public static readonly Picture Land = Art.Land.Wide(land =>
    {
        land.DaySky();
        land.Clouds(Milk, (560, 56, 0.6f), (830, 40, 0.5f));
        land.Hill(Mix(Lilac, Sky, 0.45f), 120, 90, 116, 96, 120, 92, 118);
        land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.25f), (70, 170, 1), (400, 166, 0.8f), (880, 166, 0.9f), (1230, 170, 1));
        DrawWall(land.Pen);
        land.Hill(Meadow, Foot, Foot - 6, Foot + 3, Foot - 4, Foot);
        land.Grow(Mix(Olive, Meadow, 0.4f));
        land.Grain();
    });

    /// <summary>They look over the wall and wonder.</summary>
    public static SceneObject Sheep() => new("Sheep", order: -180)
    {
        new Clip(Shape.Box(-640, -360, 1280, 360 - WallTop, 0)),
        Looking(-66, 130, Animals.Sheep), Looking(66, 108, Animals.Lamb),
    };

    static SceneObject Looking(float x, float size, Beast beast) => new("Sheep", at: (x, WallTop + size * 0.3f))
    {
        new HeadView(beast, size), new Sway(4, 2.2f),
    };

    /// <summary>Large blocks, hardly to be seen: what counts on this wall are shadows.</summary>
    static void DrawWall(Pen pen)
    {
        SKPath wall = Shape.Box(-20, Top, 1320, Foot - Top + 20, 0);
        pen.Gradient(wall, Top, Foot, Mix(stone, Milk, 0.25f), stone);
        for (int row = 0; row < 5; row++)
            for (int i = -1; i < 8; i++)
                pen.Stroke(Shape.Box(i * 186 + row % 2 * 93 + 5, Top + 44 + row * 80, 176, 70, 18), Clear(Mix(stone, Clay, 0.4f), 0.35f), 4, wall);
        for (int i = -1; i < 10; i++)
        {
            SKPath top = Shape.Box(i * 138 - 16, Top - 4 + i % 2 * 3, 132, 38, 15);
            pen.Mark(top.Move(0, 5), Mix(stone, Clay, 0.45f));
            pen.Mark(top, Mix(stone, Apricot, 0.25f));
        }
    }
}
