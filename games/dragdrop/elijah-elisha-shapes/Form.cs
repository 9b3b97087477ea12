namespace Kelmo.Games.EliasEliseu1;

/// <summary>A shape, and the hollow in the stone that waits for it.</summary>
sealed record Form(string Name, SKColor Colour, SKPath Edge)
{
    public const float Size = 120;

    static readonly Form[] all =
    [
        new("Circle", Coral, Shape.Oval(0, 0, 54, 54)),
        new("Triangle", Meadow, Shape.Round(10, 0, -56, 60, 48, -60, 48)),
        new("Square", Lake, Shape.Box(-50, -50, 100, 100, 10)),
        new("Star", Sun, Shape.Star(0, 4, 64)),
        new("Drop", Pal.Sky, Shape.Drop(0, 4, 52)),
        new("Heart", Pomegranate, Shape.Heart(0, 0, 54)),
        new("Diamond", Lilac, Shape.Round(8, 0, -62, 46, 0, 0, 62, -46, 0)),
        new("Hexagon", Apricot, Shape.Round(8, -30, -52, 30, -52, 60, 0, 30, 52, -30, 52, -60, 0)),
        new("Moon", Straw, Shape.Oval(0, 0, 56, 56).Minus(Shape.Oval(30, -12, 44, 44))),
    ];

    public Picture Picture { get; } = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Stroke(Edge, Milk, 20);                                   // else an orange one is lost in the evening sky
        pen.Fill(Edge, Colour, 9);
        pen.Inside(Edge, () => pen.Stroke(Edge, Clear(Milk, 0.5f), 15));
    });

    public Picture Outline { get; } = Pen.Draw(pen =>
    {
        pen.Stroke(Edge, Mix(Colour, Milk, 0.15f), 16);
        pen.Mark(Edge, Mix(Cocoa, Plum, 0.3f));
    });

    public static Form Of(string name) => Array.Find(all, it => it.Name == name)
        ?? throw new ArgumentException($"levels.json names a shape \"{name}\" that isn't drawn");
}
