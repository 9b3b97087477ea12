namespace Kelmo.Games.SauloJesus1;

/// <summary>The three pictures under the foam. Each burst washes one part clean, in any order.</summary>
sealed class ESJ_LevelManager : Component
{
    public sealed record Level(float Scene, float Middle, float Width, int Columns, int Rows, int Colours);

    /// <summary>A part of the film, where its people stand and how wide, its parts, and how many colours the bubbles have.</summary>
    public static readonly Level[] Levels = [new(1 / 6f, -160, 740, 3, 3, 4), new(5 / 6f, 20, 740, 4, 3, 4), new(1, 110, 900, 4, 3, 5)];

    static readonly PerRun<int> chosen = new();

    /// <summary>Counts from 0, and outlives the scene.</summary>
    public static int difficulty { get => chosen.Value; set => chosen.Value = value; }

    public static Level Now => Levels[difficulty];

    public required HiddenPicture Picture { get; init; }

    public required Action onLevelComplete;

    /// <returns>Where it is in the world.</returns>
    public Vector2? GetRandomTile()
    {
        Vector2? place = Picture.UncoverOne();
        if (place is not null && Picture.IsWhole) onLevelComplete();
        return place;
    }
}
