using System.Collections.Concurrent;
using Kelmo.Games.Generics;
using SkiaSharp;

namespace Kelmo;

/// <summary>The place in which a theme is shown: behind its story, behind its games, and beside a screen that hasn't the window's shape.</summary>
public static class ThemeLand
{
    static readonly SKRect frame = SKRect.Create(-640, -360, 1280, 720);

    /// <summary>Their great moment is far from any shore.</summary>
    static readonly IReadOnlySet<AppConstants.Theme> atSea = new HashSet<AppConstants.Theme> { AppConstants.Theme.diluvio, AppConstants.Theme.jonas, AppConstants.Theme.paulo };

    static readonly ConcurrentDictionary<(AppConstants.Theme, bool), Picture> calm = new();

    public static bool IsAtSea(AppConstants.Theme theme) => atSea.Contains(theme);

    /// <summary>1280 x 720.</summary>
    public static Picture Of(AppConstants.Theme theme) => IsAtSea(theme) ? Scenery.Sea : StoryLook.Of(theme).MildLand;

    /// <summary>
    /// What goes on beside a scene: that of the running game, or the week's land, a little paler. Beside a wide screen there are only
    /// strips: they lie in the shade, so that none shines beside a night or a pause. It isn't looked for before somebody sees it.
    /// </summary>
    public static Picture Beside(Scene scene) =>
        (World.Current.Scenes.Game is SceneList game ? GameShelf.Find(game.Owner)?.Beside(scene.Name) : null)
        ?? calm.GetOrAdd((AppController.SELECTED_WEEK, !Camera.IsUpright), it => Pen.Draw(pen =>
        {
            var (week, isStrip) = it;
            Of(week).Draw(pen.Canvas);
            pen.Mark(Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), isStrip ? Clear(Night, 0.55f) : Clear(Milk, 0.25f));
        }, frame));
}
