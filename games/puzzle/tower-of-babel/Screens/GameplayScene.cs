/*
 * Puts the playing scene together in board units, where pictures drawn at 62 to a stone are shrunk
 * by Pixel. Build first makes what others are handed: storeys for the effects, the effects'
 * RowIsFull for the grid, and the grid for the view, FullSoon and the clouds' feet. The list of
 * shapes then yields both the templates that the spawner drops and the small previews that it
 * shares with the Hud.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// The building site. A stone is a unit wide and its cell (0, 0) is a point of the world, so the board's numbers are
/// places. Around it are the buttons and, one after the other, story, levels and ends.
/// </summary>
static class GameplayScene
{
    /// <summary>Pieces begin in this column.</summary>
    public const float Middle = 3;

    /// <summary>
    /// Cells have their centres on whole numbers, so row 0 begins half a unit lower.
    /// </summary>
    const float Pixel = Pictures.Pixel, Ground = -0.5f, Clouds = Pictures.Rows - 0.1f;

    static readonly AudioClip
        first = Sounds.Music("happy-walk", new Dress(Shift: -3, Lead: "clarinet")),
        second = Sounds.Music("run", new Dress(Shift: -2, Lead: "marimba")),
        final = Sounds.Music("victory");

    public static void Build(Scene scene)
    {
        var tower = new SceneObject("Tower");
        var storeys = new Storeys(at: (Middle, 0));
        var effects = new Effects(storeys)
        {
            flash = new Template(() => new Prop(Pictures.Flash, scale: Pixel, order: 3)),
            stars = Bursts.Of(16, 420, Pixel, Bursts.Star, Pictures.Crumb),
        };
        var grid = new TB_Grid { onRowFull = effects.RowIsFull };
        SceneObject land = new("Land", order: -3) { Site.Land() };
        BrickShape[] shapes = BrickShape.All;
        // Made in the order of shapes, as groups is below, so one index means the same shape in
        // both. The Hud gets these same objects, so what the spawner does to a preview is seen
        // there.
        SceneObject[] next = [.. shapes.Select(Next)];
        scene.Add(
            land,
            new Prop(Pictures.Shaft, at: (Middle, Ground), scale: Pixel, order: -2),
            new SceneObject("Board") { grid, effects, new View(grid, land) },
            storeys,
            tower,
            new FullSoon(grid),
            Site.CloudsFeet(at: new(Middle + Pictures.FaceAt * Pixel, Clouds + 0.6f), Pixel, down: -70, up: 0, grid),
            new Prop(Pictures.Clouds, at: (Middle, Clouds + 0.6f), scale: Pixel, order: 2),
            new SceneObject("Spawner", at: (Middle, Pictures.Rows - TB_Spawner.Above))
            {
                new TB_Spawner { groups = [.. shapes.Select(Falling)], bubbleSprites = [.. next], tower = tower },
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
            Hud.Build(next));
    }

    static Template Falling(BrickShape shape) => new(() => new SceneObject("Piece")
    {
        new TB_Group { myShadow = new Template(() => new SceneObject("Shadow", order: -1) { new TB_ShadowGroup(), shape.Shadows }) },
        shape.Stones,
    });

    /// <summary>Waits beside the counter: the piece that comes next.</summary>
    static SceneObject Next(BrickShape shape)
    {
        // One is added to count both end cells: four in a row span 3 but are 4 wide, which gives
        // 88 / 4 = 22 for a stone. A piece of 2 by 2 would give 44 and is held at 40.
        Vector2 size = shape.Cells.Aggregate(Vector2.Max) - shape.Cells.Aggregate(Vector2.Min) + Vector2.One;
        float stone = MathF.Min(40, 88 / MathF.Max(size.X, size.Y));
        // Cells need not lie around (0, 0), so the piece is shifted back by its middle: for cells
        // 0 to 3 that is 1.5, or -33 at 22 a stone.
        Vector2 middle = (shape.Cells.Aggregate(Vector2.Min) + shape.Cells.Aggregate(Vector2.Max)) / 2;
        return new SceneObject("Next piece", scale: 0)
        {
            new TweenPlayer("Show", 0.35f, (it, t) => it.Scale = new Vector2(t), Ease.OutBack),
            new SceneObject("Small", at: middle * -stone, scale: stone) { shape.Stones },
        };
    }
}
