namespace Kelmo.Games.Videira2;

/// <summary>The family for which all water runs in the end.</summary>
static class Moles
{
    static readonly Picture[] awake = Faces(Temper.Happy), worried = Faces(Temper.Surprised);

    /// <summary>Soap on its head, and it waits for water, or has it.</summary>
    public static SceneObject[] InTub(bool isWet = false) =>
        [Bather(isWet ? awake : worried, (0, 71), 0.8f), new Prop(Pictures.Tub), new Prop(Pictures.Paws, at: (0, 46))];

    /// <summary>All of them in one tub, and the water runs over.</summary>
    public static SceneObject[] Party() =>
    [
        Hopping(awake, (-190, 168), 1.25f, 0), Hopping(awake, (190, 168), 1.25f, 0.4f),
        Hopping(awake, (-66, 164), 0.95f, 0.7f), Hopping(awake, (66, 164), 0.95f, 0.2f),
        new Prop(Pictures.LargeTub),
        Bubbles(new Vector2(460, 0), (0, 120)),
    ];

    public static SceneObject Bubbles(Vector2 room, Place at) =>
        new("Bubbles", at) { new Particles(Pictures.Bubble) { Rate = 9, Room = room, Speed = 90, Spread = 30, Seconds = 2.2f, IsUnderWay = true } };

    static SceneObject Hopping(Picture[] face, Place at, float size, float later)
    {
        SceneObject mole = Bather(face, at, size);
        mole.Add(new Sway(4, 1.4f + later));
        return mole;
    }

    static SceneObject Bather(Picture[] face, Place at, float size) => new("Mole", at, size)
    {
        new Flipbook((face[0], 3.1f), (face[1], 0.12f)), new Prop(Pictures.Soap, at: (6, 44)),
    };

    /// <summary>A mole that sits upright, its head around 0, with open eyes and while it blinks.</summary>
    static Picture[] Faces(Temper temper) => [.. new[] { false, true }.Select(blink => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Blob(0, 10, 40, 34, 44, 74, 0, 78, -44, 74, -40, 34), Mix(Cocoa, Heather, 0.42f), 7);
        (Animals.Mole with { Temper = temper }).DrawHead(pen, blink);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 30, 50, 13, 10), Rose, 3);
    }))];
}
