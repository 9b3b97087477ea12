namespace Kelmo.Games.DoisFundamentos;

/// <summary>Four piles of three parts each. Whatever lies on top fits into the house, and only there a number is seen.</summary>
sealed class Piles : SceneObject
{
    const int Count = 4;

    public Piles() : base("Piles", active: false)
    {
        Cells = new SceneObject("Cells") { Enumerable.Range(0, HousePart.All.Count).Select(Cell) };
        Add(Cells);
        Add(new EachFrame(ShowNumbers));
    }

    /// <summary>The lowest first.</summary>
    public SceneObject Cells { get; }

    public IEnumerable<SceneObject> Uppermost => Cells.Children.Index().GroupBy(cell => cell.Index % Count)
        .Select(pile => pile.SelectMany(cell => cell.Item.Children).LastOrDefault(part => part.Get<DragPiece>() is { canClick: true, Place: null }))
        .OfType<SceneObject>();

    void ShowNumbers()
    {
        SceneObject[] free = [.. Uppermost];
        foreach (SceneObject part in Cells.Children.SelectMany(cell => cell.Children).Where(part => part.Get<DragPiece>() is { canClick: true, Place: null }))
            part.Get<Image>().Picture = (free.Contains(part) ? House.Loose : House.Fitted)[part.Get<DF1_Piece>().value - 1];
    }

    static SceneObject Cell(int index)
    {
        int pile = index % Count, height = index / Count;
        return new("Cell", at: ((pile % 2 == 0 ? 316 : 510) + height * 7, (pile / 2 == 0 ? 128 : -78) + height * 9));
    }
}
