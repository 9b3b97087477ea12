namespace Brotevo;

public static class Manager
{
    /// <summary>Seconds in which a panel of the level's interface comes or goes.</summary>
    public const float TIME_HUD_ANIM = 0.5f;

    /// <summary>The level of each theme.</summary>
    public static readonly IReadOnlyDictionary<AppConstants.Theme, string> CURRENT_WEEK_GAME_SCENE =
        Week.All.ToDictionary(week => (AppConstants.Theme)week.Number, week => week.Scene);
}
