using SkiaSharp;

namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The three pictures on the door. Somebody is in every panel, so that each can be told from all others in wood too.</summary>
static class Carvings
{
    /// <summary>A panel, and the whole picture.</summary>
    public const float Panel = 176, Side = Panel * Solver.Side;

    /// <summary>A panel as it is drawn here, and how large it is then shown.</summary>
    public const float Drawn = 196, Shown = Panel / Drawn;

    const float Size = 1.62f, Feet = 214, Low = 286;

    public static readonly Picture
        Way = Draw(pen =>
        {
            pen.Mark(Shape.Blob(-400, 20, -200, -40, 0, -10, 200, -46, 400, 10, 400, 400, -400, 400), Mix(Meadow, Sand, 0.4f));
            pen.Mark(Shape.Round(10, -60, -30, 60, -30, 190, 310, -190, 310), Linen);
            High(pen, -1, 1, Things.SunWithRays);
            High(pen, 0, 1.1f, it => Animals.Dove.Draw(it), down: 40);
            High(pen, 1, 1.2f, Things.City, down: 56);
        }, Cast.Thomas, Cast.Jesus, Cast.Peter, it => Animals.Lamb.Draw(it), it => Animals.Dog.Draw(it), it => Animals.Hen.Draw(it)),
        Truth = Draw(pen =>
        {
            pen.Mark(Shape.Box(-300, 196, 600, 200, 0), Mix(Clay, Sand, 0.3f));
            High(pen, -1, 1.05f, Things.SevenLights, down: 62);
            High(pen, 0, 1.1f, Things.Star);
            High(pen, 1, 1.1f, Things.Tablets, down: 62);
        }, Cast.Philip, Cast.Jesus with { InRight = Held.Scroll, Stance = Pose.Hold }, Cast.Mary, it => Animals.Cat.Draw(it), it => Animals.Mouse.Draw(it), it => Animals.Owl.Draw(it)),
        Life = Draw(pen =>
        {
            pen.Mark(Shape.Blob(-400, 60, -200, 10, 0, 40, 200, 10, 400, 50, 400, 400, -400, 400), Mix(Meadow, Sand, 0.3f));
            High(pen, -1, 1.2f, it => Animals.Butterfly.Draw(it));
            High(pen, 0, 1.25f, it => Things.Heart(it, Coral));
            High(pen, 1, 1.25f, Things.Rainbow, down: 20);
        }, Cast.Children[0] with { Size = 0.92f }, Cast.Jesus with { InRight = Held.Bread, Stance = Pose.Hold }, Cast.Children[1] with { Size = 0.92f }, it => Animals.Rabbit.Draw(it), Things.BreadBasket, it => Animals.Duck.Draw(it));

    /// <param name="people">Their heads are in the middle row.</param>
    /// <param name="inFront">Small ones, which fill the lowest row.</param>
    static Picture Draw(Action<Pen> ground, Figure left, Figure middle, Figure right, params Action<Pen>[] inFront) => Pen.Draw(pen => pen.At(0, 0, Shown, () =>
    {
        pen.Mark(Shape.Box(-300, -300, 600, 600, 0), Mix(Sky, Milk, 0.5f));
        ground(pen);
        pen.Line = 5;
        Figure[] people = [left, right, middle];
        foreach (var (figure, column) in people.Zip([-1, 1, 0])) pen.At(column * Drawn, Feet, Size, () => figure.Draw(pen, figure.Stance, shadow: false), flip: column == 1);
        for (int column = -1; column <= 1; column++) pen.At(column * Drawn, Low, 1, () => inFront[column + 1](pen));
    }), SKRect.Create(-Side / 2, -Side / 2, Side, Side));

    static void High(Pen pen, int column, float size, Action<Pen> thing, float down = 0) => pen.At(column * Drawn, -Drawn - 6 + down, size, () => thing(pen));
}
