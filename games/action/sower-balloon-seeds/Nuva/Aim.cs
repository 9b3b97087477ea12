namespace Kelmo.Games.Semeador1;

/// <summary>Nuva's shadow on the field: there a seed lands that falls now. For a child who is led it becomes a ring with a sprout in it over good soil.</summary>
sealed class Aim : Component
{
    public required SceneObject Ring { get; init; }

    /// <summary>A seed that falls now will grow.</summary>
    public static bool IsGood => IsGoodIn(0);

    /// <summary>A seed that falls so many seconds from now will grow.</summary>
    public static bool IsGoodIn(float seconds) => OS1_GameController.Found is { IsPlaying: true } game
        && Ground.IsGood(game.Level.Ground, game.Nuva.Object.X + seconds * game.Nuva.m_hSpeed * game.Nuva.m_direction);

    protected override void OnFrame()
    {
        Object.X = OS1_GameController.instance.Nuva.Object.X;
        Ring.Active = Led.Now && IsGood;
    }
}
