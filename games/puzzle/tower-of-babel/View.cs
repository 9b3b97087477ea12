namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// Near while the pile is low, so that bricks are large. The higher it gets the further the view steps back, until the cloud
/// is seen. Pieces begin to fall at its upper edge.
/// </summary>
sealed class View : Component
{
    /// <summary>Rows in which a piece can be moved before it reaches the pile.</summary>
    const int Room = 7;

    /// <summary>The lower edge, over the buttons: so far below the middle of the screen, and as a row.</summary>
    const float Edge = 424, Lowest = -1.9f;

    const float Height = 950, Near = Room + 4.2f, Far = Pictures.Rows + 2.9f;

    readonly TB_Grid grid;
    readonly SceneObject land;
    TB_Spawner spawner = null!;
    float rows = Far;

    /// <summary>Before anything falls, all is seen.</summary>
    public View(TB_Grid grid, SceneObject land)
    {
        (this.grid, this.land) = (grid, land);
        Show(Near);
        World.Current.Camera.PaintInSteps();
        Show(rows);
    }

    /// <summary>How many rows the pile is high.</summary>
    public static int HeightOf(TB_Grid grid)
    {
        bool IsBuilt(int y) => Enumerable.Range(0, grid.w).Any(x => grid.IsBuilt(new Vector2(x, y)));
        return Enumerable.Range(0, Pictures.Rows).LastOrDefault(IsBuilt, -1) + 1;
    }

    protected override void OnCreated() => spawner = Scenes.Find<TB_Spawner>()!;

    protected override void OnFrame()
    {
        int top = Math.Min(Pictures.Rows, HeightOf(grid) + Room + 1);
        spawner.Object.Y = top - TB_Spawner.Above;
        float wanted = spawner.canProduce ? float.Lerp(Near, Far, (top - Room - 1f) / (Pictures.Rows - Room - 1)) : Far;
        rows = Smooth.Approach(rows, wanted, perSecond: 3);
        Show(rows);
    }

    void Show(float rows)
    {
        float pixel = rows / Height;
        Camera.HalfHeight = Camera.ScreenSize.Y / 2 * pixel;
        Camera.Position = new Vector2(3, Lowest + Edge * pixel);
        (land.Position, land.Scale) = (Camera.Position, new Vector2(pixel));
    }
}
