namespace Painting;

/// <summary>A panel full of small cards, from which a child takes a thing: stickers, drawings, messages.</summary>
public static class CataloguePanel
{
    /// <summary>Columns and the room of each card, as large as so many of them can be.</summary>
    public static (int Columns, Vector2 Cell) RoomFor(int count) => count switch
    {
        <= 3 => (3, new(320, 290)),
        <= 8 => (4, new(236, 205)),
        <= 15 => (5, new(196, 142)),
        _ => (7, new(138, 134)),
    };

    /// <param name="cell">The room of each card.</param>
    /// <param name="take">Told the number of the card.</param>
    public static SceneObject Of(string name, string title, int columns, Vector2 cell, IEnumerable<Picture> cards, Action<int> take, RoundButton close)
    {
        close.Key = Key.Escape;
        return new(name, active: false)
        {
            Ui.Dimmed(0.45f),
            new SceneObject("Panel")
            {
                new PopIn(seconds: 0.3f),
                new Panel(1050, 520, title),
                new SceneObject("Cards", at: (0, -12))
                {
                    new Grid(columns, cell.X, cell.Y),
                    cards.Select((card, i) => new SceneObject("Entry") { new Image(card) { Touchable = true }, new Tap(() => take(i)) }),
                },
                new SceneObject("Close", at: Place.TopLeft(16, 16)) { close },
            },
        };
    }
}
