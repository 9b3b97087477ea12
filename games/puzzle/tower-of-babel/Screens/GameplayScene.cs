namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// The building site. A stone is a unit wide and its cell (0, 0) is a point of the world, so the board's numbers are
/// places. Around it stand the people who build, the buttons and, one after the other, story, levels and ends.
/// </summary>
static class GameplayScene
{
    const float Pixel = Pictures.Pixel, Middle = 3, Ground = -0.5f, Clouds = Pictures.Rows - 0.1f;

    /// <summary>The board stands on the left, the tower that grows on the right.</summary>
    const float Aside = 118;

    static readonly AudioClip
        first = Sounds.Music("happy-walk", new Dress(Shift: -3, Lead: "clarinet")),
        second = Sounds.Music("run", new Dress(Shift: -2, Lead: "marimba")),
        final = Sounds.Music("victory");

    public static void Build(Scene scene)
    {
        const float RoomForButtons = 230;
        Camera.HalfHeight = Camera.ScreenSize.Y / 2 * Pixel;
        Camera.Position = new Vector2(Middle + Aside * Pixel, Ground + Camera.HalfHeight - RoomForButtons * Pixel);

        var tower = new SceneObject("Tower");
        var effects = new Effects
        {
            flash = new Template(() => new Prop(Pictures.Flash, scale: Pixel, order: 3)),
            stars = Bursts.Of(16, 420, Pixel, Bursts.Star, Pictures.Crumb),
        };
        var grid = new TB_Grid { onRowFull = effects.RowIsFull };
        BrickShape[] shapes = BrickShape.All;
        SceneObject[] thoughts = [.. shapes.Select(Thought)];
        scene.Add(
            new SceneObject("Land", at: Camera.Position, scale: Pixel, order: -3) { Site.Land() },
            new Prop(Pictures.Shaft, at: (Middle, Ground), scale: Pixel, order: -2),
            new SceneObject("Board") { grid, effects },
            tower,
            Site.CloudsFeet(at: new(Middle + Pictures.FaceAt * Pixel, Clouds + 0.6f), Pixel, down: -70, up: 0, grid),
            new Prop(Pictures.Clouds, at: (Middle, Clouds + 0.6f), scale: Pixel, order: 2),
            new SceneObject("Spawner", at: (Middle, Pictures.Rows - 2))
            {
                new TB_Spawner { groups = [.. shapes.Select(Falling)], bubbleSprites = [.. thoughts], tower = tower },
            },
            new SceneObject("Sounds")
            {
                new TB_SoundManager
                {
                    alcancouTopoSound = Sounds.Effect("harp-down"), eliminouLinhaSound = Sounds.Effect("level-up"), encaixouSound = Sounds.Effect("drop"),
                    groupMovement = Sounds.Effect("tick"), fase1e3Sound = first, fase2Sound = second, telaFinalSound = final,
                },
                new BackgroundMusic(first),
            },
            Hud.Build(thoughts, effects));
    }

    static Template Falling(BrickShape shape) => new(() => new SceneObject("Piece")
    {
        new TB_Group { myShadow = new Template(() => new SceneObject("Shadow", order: -1) { new TB_ShadowGroup(), shape.Shadows }) },
        shape.Stones,
    });

    /// <summary>What the brick maker thinks of: the piece that comes next.</summary>
    static SceneObject Thought(BrickShape shape)
    {
        Vector2 size = shape.Cells.Aggregate(Vector2.Max) - shape.Cells.Aggregate(Vector2.Min) + Vector2.One;
        float stone = MathF.Min(46, 92 / MathF.Max(size.X, size.Y));
        Vector2 middle = (shape.Cells.Aggregate(Vector2.Min) + shape.Cells.Aggregate(Vector2.Max)) / 2;
        return new SceneObject("Next piece", scale: 0)
        {
            new TweenPlayer("Show", 0.35f, (it, t) => it.Scale = new Vector2(t), Ease.OutBack),
            new SceneObject("Small", at: middle * -stone, scale: stone) { shape.Stones },
        };
    }
}
