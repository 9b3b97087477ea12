using SkiaSharp;

namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The three pictures on the door. Somebody is in every panel, so that each can be told from all others.</summary>
static class Paintings
{
    /// <summary>The whole picture.</summary>
    public const float Side = 528;

    /// <summary>How large a panel is drawn here.</summary>
    const float Drawn = 196;

    public static readonly Picture
        Way = Draw(pen =>
        {
            pen.Mark(Shape.Blob(-400, -60, -200, -100, 0, -80, 200, -106, 400, -70, 400, 400, -400, 400), Mix(Meadow, Mint, 0.4f));
            pen.Mark(Shape.Round(10, -30, -84, 30, -84, 130, 210, -130, 210), Linen);
        }, [Cast.Jesus, Cast.Thomas], it => Animals.Lamb.Draw(it), it => Animals.Dog.Draw(it)),
        Truth = Draw(pen =>
        {
            pen.Mark(Shape.Box(-300, 196, 600, 200, 0), Mix(Clay, Sand, 0.3f));
            High(pen, -1, 1.05f, Things.SevenLights, down: 62);
            High(pen, 0, 1.1f, Things.Star);
            High(pen, 1, 1.1f, Things.Tablets, down: 62);
        }, [Cast.Philip, Cast.Jesus with { InRight = Held.Scroll, Stance = Pose.Hold }, Cast.Mary],
            it => Animals.Cat.Draw(it), it => Animals.Mouse.Draw(it), it => Animals.Owl.Draw(it)),
        Life = Draw(pen =>
        {
            pen.Mark(Shape.Blob(-400, 60, -200, 10, 0, 40, 200, 10, 400, 50, 400, 400, -400, 400), Mix(Meadow, Sand, 0.3f));
            High(pen, -1, 1.2f, it => Animals.Butterfly.Draw(it));
            High(pen, 0, 1.25f, it => Things.Heart(it, Coral));
            High(pen, 1, 1.25f, Things.Rainbow, down: 20);
        }, [Cast.Children[0] with { Size = 0.92f }, Cast.Jesus with { InRight = Held.Bread, Stance = Pose.Hold }, Cast.Children[1] with { Size = 0.92f }],
            it => Animals.Rabbit.Draw(it), Things.BreadBasket, it => Animals.Duck.Draw(it));

    /// <param name="people">One in each column; their heads fill a row, and their feet the lowest.</param>
    /// <param name="inFront">Small ones before their feet.</param>
    static Picture Draw(Action<Pen> ground, Figure[] people, params Action<Pen>[] inFront) => Pen.Draw(pen => pen.At(0, 0, Side / (people.Length * Drawn), () =>
    {
        bool areTwo = people.Length == 2;
        float size = areTwo ? 1.7f : 1.62f, feet = areTwo ? 150 : 214, low = areTwo ? 184 : 286, first = -(people.Length - 1) / 2f;
        pen.Mark(Shape.Box(-300, -300, 600, 600, 0), Mix(Sky, Milk, 0.5f));
        ground(pen);
        pen.Line = 5;
        foreach (int column in people.Select((_, column) => column).OrderBy(column => column % 2))       // who stands in the middle is before the others
            pen.At((first + column) * Drawn, feet, size, () => people[column].Draw(pen, people[column].Stance, shadow: false), flip: column == people.Length - 1);
        for (int column = 0; column < people.Length; column++) pen.At((first + column) * Drawn, low, 1, () => inFront[column](pen));
    }), SKRect.Create(-Side / 2, -Side / 2, Side, Side));

    static void High(Pen pen, int column, float size, Action<Pen> thing, float down = 0) => pen.At(column * Drawn, -Drawn - 6 + down, size, () => thing(pen));
}
