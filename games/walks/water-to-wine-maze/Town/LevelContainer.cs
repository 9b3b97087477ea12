namespace Labirinto;

/// <summary>One maze with its drops, its jar and its wolves. It sleeps until its turn comes.</summary>
sealed class LevelContainer : SceneObject
{
    readonly SceneObject drops = new("Drops");
    readonly AudioClip ring = Sounds.Effect("star");

    public LevelContainer(Maze maze, Func<bool> runs) : base("Maze", active: false)
    {
        Maze = maze;
        IsFarOff = true;
        Vector2 jar = maze.Field.PlaceOf('J');
        Add(maze.Field.Land());
        Add(Town.Build(maze));
        Add(Town.Wedding(maze));
        Add(drops);
        Add(new SceneObject("Jar", jar)
        {
            new CircleCollider(0.3f) { IsSolid = false }, new WhenTouched(() => OnJarCallback?.Invoke()) { Sound = ring },
            new Prop(Pictures.Gleam, scale: Field.Pixel, order: Field.Flat + 1),
            new SceneObject("Look", at: (0, -0.3f), scale: Pictures.JarSize * Field.Pixel, order: Field.OrderAt(jar.Y))
            {
                new Image(Pictures.Jar), Particles.Sparkle(new Vector2(120, 150), 2, Bursts.Star),
            },
        });
        Add(maze.WolfWays.Select(way => EnemyBehaviour.Wolf(way, new EnemyInfo(), runs, () => OnPlayerFound?.Invoke())));
        LayDrops();
    }

    public Maze Maze { get; }

    public Action? OnDropCallback, OnJarCallback, OnPlayerFound;

    public Vector2 GetSpawnPoint() => Maze.Field.PlaceOf('@');

    /// <summary>All of them lie there, also those that were taken before.</summary>
    public void LayDrops()
    {
        foreach (SceneObject drop in drops.Children.ToArray()) drop.Destroy();
        drops.Add(Maze.Field.PlacesOf('o').Select(at => new SceneObject("Drop", at, order: Field.OrderAt(at.Y))
        {
            new CircleCollider(0.3f) { IsSolid = false }, new WhenTouched(() => OnDropCallback?.Invoke()) { Goes = true, Burst = Pictures.Splash },
            new SceneObject("Look", scale: Field.Pixel) { new SceneObject("Shape", at: (0, 10)) { new Bounces(height: 10), new Image(Pictures.Drop) } },
        }));
    }
}
