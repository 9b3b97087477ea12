namespace Kelmo.Games.DoisFundamentos;

/// <summary>Three boards on which the parts lie.</summary>
sealed class Shelf : SceneObject
{
    const int Columns = 4;

    public Shelf() : base("Shelf", active: false)
    {
        Add(new Image(Pictures.Shelf));
        Cells = new SceneObject("Cells") { Enumerable.Range(0, HousePart.All.Count).Select(Cell) };
        Add(Cells);
    }

    public SceneObject Cells { get; }

    public IEnumerable<SceneObject> Pieces => Cells.Children.SelectMany(cell => cell.Children);

    static SceneObject Cell(int index) => new("Cell", at: ((index % Columns - (Columns - 1) / 2f) * Pictures.CellWidth, (index / Columns + 0.5f) * Pictures.CellHeight + 6));
}
