using Kelmo.Games.Generics;

namespace Kelmo;

/// <summary>The place in which a theme is shown: behind its story, behind its games, and beside an upright game that has no other.</summary>
public static class ThemeLand
{
    /// <summary>Their great moment is far from any shore.</summary>
    static readonly IReadOnlySet<AppConstants.Theme> atSea = new HashSet<AppConstants.Theme> { AppConstants.Theme.diluvio, AppConstants.Theme.jonas, AppConstants.Theme.paulo };

    public static bool IsAtSea(AppConstants.Theme theme) => atSea.Contains(theme);

    /// <summary>1280 x 720.</summary>
    public static Picture Of(AppConstants.Theme theme) => IsAtSea(theme) ? Scenery.Sea : StoryLook.Of(theme).MildLand;
}
