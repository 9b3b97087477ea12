namespace Kelmo.Games.DarevodOviz;

/// <summary>The week's drawings hang on a line above the desk. A tap takes one down onto the card.</summary>
static class Line
{
    const float Apart = 226, Middle = -56, Height = 342, Length = 142;

    public static Vector2 PlaceOf(int number) => new((number - 1) * Apart + Middle, Height - Length * 0.75f);

    public static SceneObject Of(IReadOnlyList<PageToColour> pages, GameManager game) => new("Line")
    {
        new Prop(Pictures.Line, at: (Middle, Height)),
        pages.Select((page, i) => new SceneObject("Drawing on the line", at: ((i - 1) * Apart + Middle, Height - 4))
        {
            new Sway(2.5f, 2 + i * 0.3f),
            new SceneObject("Sheet", at: (0, -Length / 2 - 12)) { new Image(Cards.Face(page.Coloured, "", Milk, 212, Length + 6)) { Touchable = true }, new Tap(() => game.CreateDrawing(i)) },
            new Prop(Pictures.Peg),
        }),
    };
}
