namespace Kelmo.Games.SauloJesus1;

/// <summary>The sign of the button that turns the three bubbles: it shows how they will lie when it has been pressed.</summary>
sealed class Turned(BubblePileBoard board) : Component
{
    const float Size = 0.5f;

    readonly Image[] looks = [new(), new(), new()];

    protected override void OnCreated() => Object.Add(looks.Select(look => new SceneObject("Bubble", scale: Size) { look }));

    protected override void OnFrame()
    {
        (int X, int Y)[] cells = board.Cells;
        for (int i = 0; i < cells.Length; i++)
        {
            var (right, up) = (cells[i].X - cells[1].X, cells[i].Y - cells[1].Y);
            looks[i].Picture = Pictures.Bubbles[BubblePileBoard.ColourOf(board.controlledSet.actors[i])!];
            looks[i].Object.Position = new Vector2(-up, right) * Pictures.Cell * Size;
        }
    }
}
