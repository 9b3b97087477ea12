namespace Labirinto;

/// <summary>Cana by day: houses all around, and between the lanes low gardens, so that one sees who comes.</summary>
static class Town
{
    const int Longest = 3, Deepest = 2;

    static readonly Picture[] plants = [Above.Bush, Above.Tree];

    public static IEnumerable<SceneObject> Build(Maze maze)
    {
        foreach (Block block in maze.Map.Blocks('#'))
            for (int y = block.Y, high; y < block.Top; y += high)
            {
                high = Math.Min(Deepest, Math.Min(block.Top, Maze.EndOf(y, maze.Map.Rows)) - y);
                for (int x = block.X, wide; x < block.X + block.Width; x += wide)
                {
                    int left = Math.Min(block.X + block.Width, Maze.EndOf(x, maze.Map.Width)) - x;
                    wide = left == Longest + 1 ? 2 : Math.Min(Longest, left);
                    yield return House(maze, new Block(x, y, wide, high));
                }
            }
    }

    /// <summary>Bride and groom stand in the open door beside the jar, and wait for the water.</summary>
    public static SceneObject Wedding(Maze maze)
    {
        var (x, y) = Ways.PlaceOf(maze.Field.PlaceOf('J'));
        Vector2 foot = maze.Map[x, y + 1] == '#' ? new(x + 1.35f, y + 1.05f) : new(x + 1.7f, y + 0.2f);
        return new SceneObject("Wedding", at: foot, scale: Field.Pixel, order: Field.OrderAt(foot.Y - 0.05f))
        {
            new Prop(Pictures.WeddingDoor),
            new SceneObject("Bride", at: (-27, 0), scale: 0.62f) { new FigureView(Cast.Bride, Gesture.Wave) },
            new SceneObject("Groom", at: (28, 0), scale: 0.64f) { new FigureView(Cast.Groom) },
        };
    }

    static SceneObject House(Maze maze, Block it)
    {
        int luck = (it.X * 7 + it.Y * 13) % 12;
        if (maze.IsInside(it)) return Garden(it, luck);
        Picture look = Pictures.House(Pictures.Roofs[luck % Pictures.Roofs.Length], it.Width, it.Height);
        return new SceneObject("House", at: it.Middle, scale: Field.Pixel, order: Field.OrderAt(it.Y + 0.5f)) { new Image(look) };
    }

    /// <summary>One sees over it into the lane behind.</summary>
    static SceneObject Garden(Block it, int luck)
    {
        var garden = new SceneObject("Garden", at: it.Middle, scale: Field.Pixel) { new Prop(Pictures.Garden(it.Width, it.Height), order: Field.Flat + 4) };
        for (int i = 0; i < it.Width * it.Height; i++)
        {
            Vector2 at = new(i % it.Width - (it.Width - 1) / 2f, i / it.Width - (it.Height - 1) / 2f);
            int order = Field.OrderAt(it.Middle.Y + at.Y);
            if ((i + luck) % 3 == 2) continue;
            garden.Add(new Prop(plants[(i + luck) % plants.Length], at: (at.X * Above.Cell, at.Y * Above.Cell + 4), scale: 0.74f, order: order));
        }
        return garden;
    }
}
