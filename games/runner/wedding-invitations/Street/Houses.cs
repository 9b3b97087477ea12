namespace Kelmo.Games.Casamento1;

/// <summary>The houses of the street, each in another colour; some are low, and one sees the palace over them.</summary>
static class Houses
{
    const float TallWidth = 236, LowWidth = 300, Floor = 156, FirstWindow = 200, DoorHeight = 112;

    static readonly Vector2 lowWindow = new(196, 150);

    static readonly SKColor[] colours = [Mix(Coral, Linen, 0.35f), Mix(Sun, Linen, 0.35f), Mix(Lake, Milk, 0.5f), Mix(Lilac, Milk, 0.4f), Mix(Olive, Linen, 0.5f)];

    static readonly Picture[] tall = [.. colours.Select((colour, i) => Pen.Draw(pen => DrawTall(pen, colour, i)))], low = [Pen.Draw(pen => DrawLow(pen, Mix(Rose, Linen, 0.35f))), Pen.Draw(pen => DrawLow(pen, Mix(Mint, Linen, 0.3f)))];

    public static List<Template> All(Func<PBC1_Window[]> windows) =>
    [
        .. tall.Select(picture => Template(picture, TallWidth, door: TallWidth / 2, windows, (TallWidth / 2, FirstWindow), (TallWidth / 2, FirstWindow + Floor))),
        .. low.Select(picture => Template(picture, LowWidth, door: 62, windows, (lowWindow.X, lowWindow.Y))),
    ];

    /// <summary>A house of the street that nobody can tap, with somebody at its window.</summary>
    public static SceneObject Low(int number, Place at) => new("House", at) { new Image(low[number]), new Prop(Windows.Guests[number].Normal, at: lowWindow) };

    static Template Template(Picture picture, float width, float door, Func<PBC1_Window[]> windows, params (float X, float Y)[] places) => new(() =>
    {
        PBC1_WindowSlot[] slots = [.. places.Select(_ => new PBC1_WindowSlot())];
        return new SceneObject("House")
        {
            new Image(picture),
            slots.Zip(places, (slot, place) => new SceneObject("Window", at: place, layer: Street.Windows)
            {
                slot, new Image(Windows.Guests[0].Normal), new BoxCollider(new Vector2(TallWidth, Floor - 2)) { IsSolid = false },
            }),
            new PBC1_Building { m_slots = [.. slots], m_windows = windows, Width = width, Door = door },
        };
    });

    static void DrawTall(Pen pen, SKColor wall, int number)
    {
        const float Height = 450;
        DrawWalls(pen, wall, TallWidth, Height);
        SKColor roof = number % 2 == 0 ? Mix(Brick, Coral, 0.4f) : Mix(Denim, Lilac, 0.4f);
        if (number % 2 == 0) pen.Fill(Shape.Round(10, -10, -Height + 12, TallWidth / 2, -Height - 66, TallWidth + 10, -Height + 12), roof, 8);
        else pen.Fill(Shape.Box(-10, -Height - 18, TallWidth + 20, 34, 12), roof, 6);
        pen.Mark(Shape.Box(4, -FirstWindow - Floor / 2 - 3, TallWidth - 8, 9, 3), Light(wall));
        DrawDoor(pen, TallWidth / 2, roof);
        if (number % 2 == 0) return;
        foreach (int side in new[] { -1, 1 })
        {
            pen.At(TallWidth / 2 + side * 84, -34, 0.5f, () => Things.Bush(pen, Olive));
            pen.At(TallWidth / 2 + side * 84, 0, 0.5f, () => Things.FlowerPot(pen, Clay));
        }
    }

    static void DrawLow(Pen pen, SKColor wall)
    {
        const float Height = 256;
        pen.Stroke(Shape.Box(22, -Height - 104, 8, 104, 2), Chestnut, 6);
        pen.Stroke(Shape.Box(270, -Height - 104, 8, 104, 2), Chestnut, 6);
        pen.Stroke(Shape.Curve(26, -Height - 96, 150, -Height - 74, 274, -Height - 96), Cocoa, 4);
        foreach (var (x, colour) in new[] { (74f, Coral), (150, Milk), (224, Lake) })
            pen.Fill(Shape.Round(5, x - 27, -Height - 84, x + 27, -Height - 84, x + 24, -Height - 28, x - 24, -Height - 28), colour, 5);
        DrawWalls(pen, wall, LowWidth, Height);
        pen.Fill(Shape.Box(-10, -Height - 12, LowWidth + 20, 30, 12), Mix(Clay, Apricot, 0.3f), 6);
        DrawDoor(pen, 62, Mix(Clay, Chestnut, 0.4f));
    }

    static void DrawWalls(Pen pen, SKColor wall, float width, float height)
    {
        pen.Line = 5;
        SKPath front = Shape.Box(0, -height, width, height, 6);
        pen.Fill(front, wall, 12);
        pen.Mark(Shape.Box(0, -22, width, 22, 0), Mix(wall, Clay, 0.4f), front);
    }

    static void DrawDoor(Pen pen, float x, SKColor colour)
    {
        SKPath door = Shape.Svg($"M{x - 40} 0V{-DoorHeight + 38}C{x - 40} {-DoorHeight - 8} {x + 40} {-DoorHeight - 8} {x + 40} {-DoorHeight + 38}V0Z");
        pen.Fill(Shape.Tube(door, 12).Plus(door).And(Shape.Box(x - 60, -200, 120, 200, 0)), Linen, 2);
        pen.Fill(door, colour, 6);
        pen.Mark(Shape.Oval(x + 24, -44, 5, 5), Sun);
    }
}
