namespace Kelmo.Games.Videira2;

/// <summary>The family that lives between the tubes. When the water has found its way, all of them get a shower.</summary>
static class Moles
{
    const int Rooms = 5;

    static readonly Picture[] awake = Faces(Temper.Happy), asleep = Faces(Temper.Asleep), worried = Faces(Temper.Surprised);

    /// <summary>One of their rooms, each with its own life.</summary>
    public static SceneObject Room(int number, Vector2 at, EventDispatcher events)
    {
        SceneObject living = new("Moles") { (number % Rooms) switch
        {
            0 => [Bather(awake, (0, 6), 0.74f), new Prop(Pictures.Tub, at: (0, -60)), new Prop(Pictures.Paws, at: (0, -14))],
            1 => [Mole(awake, (0, 10), 0.86f), new Prop(Pictures.Book, at: (0, -62))],
            2 => [Mole(asleep, (-24, 6), 0.68f), Mole(asleep, (32, -4), 0.56f), new Prop(Pictures.Blanket, at: (0, -58))],
            3 => [Mole(awake, (-16, 0), 0.8f), new Prop(Pictures.Cheese, at: (30, -56))],
            _ => Visitor(),
        } };
        var shower = new SceneObject("Shower", at: (0, 54), active: false) { new Particles(Bursts.Drop) { Rate = 45, Room = new Vector2(104, 0), Speed = 190, Direction = -90, Seconds = 0.66f } };
        var room = new SceneObject("Room", at) { new Image(Pictures.Room), living, shower };
        events.Subscribe<OnGridComplete>(_ =>
        {
            if (!room.IsActive) return;
            shower.Active = true;
            living.SlideTo(new Vector2(0, 9), 0.16f, Ease.OutQuad).Again(back: true);
        });
        return room;
    }

    /// <summary>Soap on its head, and it waits for water.</summary>
    public static SceneObject[] InTub() => [Bather(worried, (0, 66), 0.8f), new Prop(Pictures.Tub), new Prop(Pictures.Paws, at: (0, 46))];

    /// <summary>All of them in one tub, and the water runs over.</summary>
    public static SceneObject[] Party() =>
    [
        Hopping(awake, (-190, 168), 1.25f, 0), Hopping(awake, (190, 168), 1.25f, 0.4f), Hopping(awake, (-66, 164), 0.95f, 0.7f), Hopping(awake, (66, 164), 0.95f, 0.2f),
        new Prop(Pictures.LargeTub),
        new SceneObject("Bubbles", at: (0, 120)) { new Particles(Pictures.Bubble) { Rate = 9, Room = new Vector2(460, 0), Speed = 90, Spread = 30, Seconds = 2.2f, IsUnderWay = true } },
    ];

    static SceneObject Hopping(Picture[] face, Place at, float size, float later)
    {
        SceneObject mole = Bather(face, at, size);
        mole.Add(new Sway(4, 1.4f + later));
        return mole;
    }

    static SceneObject Bather(Picture[] face, Place at, float size) => new("Mole", at, size) { Look(face), new Prop(Pictures.Soap, at: (6, 44)) };

    static SceneObject Mole(Picture[] face, Place at, float size) => new("Mole", at, size) { Look(face) };

    static SceneObject[] Visitor() => [Mole(awake, (-20, -2), 0.74f), new SceneObject("Worm", at: (36, -54), scale: 1.1f) { Animals.Worm.View(flip: true) }];

    static Flipbook Look(Picture[] face) => new((face[0], 3.1f), (face[1], 0.12f));

    /// <summary>A mole that sits upright, its head around 0, with open eyes and while it blinks.</summary>
    static Picture[] Faces(Temper temper) => [.. new[] { false, true }.Select(blink => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Blob(0, 10, 40, 34, 44, 74, 0, 78, -44, 74, -40, 34), Mix(Cocoa, Heather, 0.42f), 7);
        (Animals.Mole with { Temper = temper }).DrawHead(pen, blink);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 30, 50, 13, 10), Rose, 3);
    }))];
}
