namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What lies on the tower, cell by cell. The cell (x, y) is the point (x, y) of the world.</summary>
public sealed class TB_Grid : Component
{
    public int w = 7, h = 30;

    public SceneObject?[,] grid = new SceneObject?[0, 0];
    public TB_SoundManager soundManager = null!;

    /// <summary>Told of each row that is full, before its stones go.</summary>
    public Action<int> onRowFull = _ => { };

    TB_GameManager gameManager = null!;

    /// <summary>Halves go to the even neighbour.</summary>
    public static Vector2 roundVec2(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    /// <summary>Upwards there is no border.</summary>
    public bool insideBorder(Vector2 point) => point.X >= 0 && point.X < w && point.Y >= 0;

    /// <summary>The stone in a cell, if there is one. Over the highest row nothing is kept.</summary>
    public SceneObject? At(Vector2 cell) => cell.Y < h && grid[(int)cell.X, (int)cell.Y] is SceneObject stone && stone.Alive() ? stone : null;

    /// <summary>Whether a stone lies in a cell; one that still falls doesn't count.</summary>
    public bool IsBuilt(Vector2 cell) => At(cell) is SceneObject stone && !stone.Parent!.Components.OfType<TB_Group>().Any();

    /// <summary>Writes a piece into the cells in which it is now, and out of those in which it was.</summary>
    public void Register(SceneObject piece, IEnumerable<SceneObject> stones)
    {
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (grid[x, y]?.Parent == piece) grid[x, y] = null;
        foreach (SceneObject stone in stones)
            if (roundVec2(stone.WorldPosition) is var cell && cell.Y < h) grid[(int)cell.X, (int)cell.Y] = stone;
    }

    public bool isRowFull(int y) => Enumerable.Range(0, w).All(x => At(new Vector2(x, y)) is not null);

    public void deleteRow(int y)
    {
        for (int x = 0; x < w; x++)
        {
            At(new Vector2(x, y))?.DestroyNow();
            grid[x, y] = null;
        }
    }

    /// <summary>Lets a row sink into the one below it.</summary>
    public void decreaseRow(int y)
    {
        for (int x = 0; x < w; x++)
        {
            if (At(new Vector2(x, y)) is not SceneObject stone) continue;
            (grid[x, y - 1], grid[x, y]) = (stone, null);
            stone.WorldPosition -= Vector2.UnitY;
            (stone as Stone)?.ShowFall();
        }
    }

    public void decreaseRowAbove(int y)
    {
        for (; y < h; y++) decreaseRow(y);
    }

    public void deleteFullRows()
    {
        for (int y = 0; y < h;)
        {
            if (!isRowFull(y)) { y++; continue; }
            soundManager.eliminouLinhaSound.Play();
            gameManager.linhasCount++;
            onRowFull(y);
            deleteRow(y);
            decreaseRowAbove(y + 1);
        }
    }

    protected override void OnCreated()
    {
        grid = new SceneObject?[w, h];
        soundManager = Scenes.Find<TB_SoundManager>()!;
        gameManager = Scenes.Find<TB_GameManager>()!;
    }
}
