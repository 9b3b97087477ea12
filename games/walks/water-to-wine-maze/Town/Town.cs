namespace Kelmo.Games.Labirinto;

/// <summary>Cana at night: roofs under the moon, a cat that sleeps on one or the other, garlands for the wedding, and open doors that throw light into the lanes.</summary>
static class Town
{
    const int Longest = 3, Deepest = 2;

    static readonly SKColor[] doors = [Lake, Coral, Plum, Olive];

    public static IEnumerable<SceneObject> Build(Maze maze)
    {
        foreach (Block block in maze.Map.Blocks('#'))
            for (int y = block.Y; y < block.Top; y += Deepest)
                for (int x = block.X; x < block.X + block.Width;)
                {
                    int left = block.X + block.Width - x, wide = left == Longest + 1 ? 2 : Math.Min(Longest, left), high = Math.Min(Deepest, block.Top - y);
                    yield return House(maze, new Block(x, y, wide, high));
                    x += wide;
                }
    }

    /// <summary>Strings of lamps over the lanes, and the wedding that all the water is for, far at the edge.</summary>
    public static IEnumerable<SceneObject> Adorn(Maze maze)
    {
        var right = new Vector2(maze.Map.Width - Maze.Around - 2.2f, maze.Map.Rows - Maze.Around + 0.9f);
        yield return new Prop(Pictures.Wedding, at: right, scale: Field.Pixel, order: Field.OrderAt(right.Y - 1.4f));
        for (int y = Maze.Around + 1; y < maze.Map.Rows - Maze.Around; y++)
            for (int x = Maze.Around + 1; x < maze.Map.Width - Maze.Around; x++)
                if (maze.Map[x, y] != '#' && maze.Map[x - 1, y] == '#' && maze.Map[x + 1, y] == '#' && (x + y) % 3 == 0)
                    yield return new Prop(Pictures.Lamps, at: (x + 0.5f, y + 1.1f), scale: Field.Pixel, order: Field.OrderAt(y - 1));
    }

    static SceneObject House(Maze maze, Block it)
    {
        int luck = (it.X * 7 + it.Y * 13) % 12;
        float foot = -it.Height * Above.Cell / 2;
        var house = new SceneObject("Look", order: Field.OrderAt(it.Y + 0.5f)) { new Image(Pictures.House(doors[luck % doors.Length], it.Width, it.Height)) };
        var place = new SceneObject("House", at: it.Middle, scale: Field.Pixel) { house };
        if (it.Width > 1 && luck == 5) house.Add(new Prop(Pictures.Cat, at: (it.Width * 12, foot + 58)));
        if (maze.Map[it.X + it.Width / 2, it.Y - 1] == '#' || it.Width % 2 == 0 || luck % 2 == 1) return place;
        house.Add(new Prop(Pictures.OpenDoor, at: (0, foot + 4)));
        place.Add(new Prop(Pictures.DoorLight, at: (0, foot + 6), order: Field.Flat));
        return place;
    }
}
