namespace Kelmo.Games.DarevodOviz;

/// <summary>The week's drawings, one above the other on the left. A tap brings one onto the card.</summary>
static class Pages
{
    const float Apart = 132, Left = -350, Top = 128;

    public static Vector2 PlaceOf(int number) => new(Left, Top - number * Apart);

    public static SceneObject Of(IReadOnlyList<PageToColour> pages, GameManager game) => new("Pages")
    {
        pages.Select((page, i) => new SceneObject("Page", at: (Left, PlaceOf(i).Y))
        {
            new Sway(1.5f, 2 + i * 0.3f), new Image(Cards.Face(page.Coloured, "", Milk, 172, 122)) { Touchable = true }, new Tap(() => game.CreateDrawing(i)),
        }),
    };
}
