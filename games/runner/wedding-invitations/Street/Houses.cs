namespace Kelmo.Games.Casamento1;

/// <summary>The houses of the street, each in another colour, with one large window and a door. Over them one sees the palace.</summary>
static class Houses
{
    const float Width = 440, Height = 322, DoorHeight = 190;

    /// <summary>Its middle, from the left edge.</summary>
    public const float Door = 366;

    /// <summary>Of who looks out.</summary>
    const float WindowSize = 1.75f;

    static readonly Vector2 window = new(166, 186);

    static readonly SKColor[] colours = [Mix(Coral, Linen, 0.35f), Mix(Sun, Linen, 0.35f), Mix(Lake, Milk, 0.5f), Mix(Lilac, Milk, 0.4f), Mix(Olive, Linen, 0.5f)];

    static readonly Picture[] looks = [.. colours.Select((colour, i) => Pen.Draw(pen => DrawHouse(pen, colour, i)))];

    public static List<Template> All(Func<PBC1_Window[]> windows) => [.. looks.Select(picture => new Template(() =>
    {
        var slot = new PBC1_WindowSlot();
        return new SceneObject("House")
        {
            new Image(picture),
            new SceneObject("Window", at: window, scale: WindowSize, layer: Street.Windows)
            {
                slot, new Image(Windows.Guests[0].Normal) { Touchable = true }, new BoxCollider(new Vector2(196, 150)) { IsSolid = false },
            },
            new PBC1_Building { m_slots = [slot], m_windows = windows, Width = Width, Door = Door },
        };
    }))];

    /// <summary>A house of the street that nobody can tap, with somebody at its window.</summary>
    public static SceneObject One(int number, Place at) => new("House", at)
    {
        new Image(looks[number]), new Prop(Windows.Guests[number].Normal, at: window, scale: WindowSize, name: "Window"),
    };

    static void DrawHouse(Pen pen, SKColor wall, int number)
    {
        pen.Line = 5;
        SKPath front = Shape.Box(0, -Height, Width, Height, 6);
        SKColor roof = number % 2 == 0 ? Mix(Brick, Coral, 0.4f) : Mix(Denim, Lilac, 0.4f);
        pen.Fill(front, wall, 12);
        pen.Mark(Shape.Box(0, -22, Width, 22, 0), Mix(wall, Clay, 0.4f), front);
        pen.Fill(Shape.Box(-12, -Height - 22, Width + 24, 42, 14), roof, 7);
        SKPath door = Shape.Svg($"M{Door - 50} 0V{-DoorHeight + 50}C{Door - 50} {-DoorHeight - 8} {Door + 50} {-DoorHeight - 8} {Door + 50} {-DoorHeight + 50}V0Z");
        pen.Fill(Shape.Tube(door, 14).Plus(door).And(Shape.Box(Door - 80, -300, 160, 300, 0)), Linen, 2);
        pen.Fill(door, roof, 6);
        pen.Mark(Shape.Oval(Door + 30, -70, 6, 6), Sun);
    }
}
