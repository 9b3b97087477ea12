namespace Kelmo.Games.Generics;

/// <summary>
/// What stands along the upper edge while a child plays, in every game at the same place: pause or home in the left corner,
/// the hearts beside it, points and clock on the right.
/// <code>new Canvas { TopRow.Pause("Game"), hearts, TopRow.Points(points), TopRow.Clock(time) }</code>
/// </summary>
public static class TopRow
{
    const float Radius = 44;

    /// <summary>Where each house leads, also that of the pause: the running game's first screen.</summary>
    public static string Menu => World.Current.Scenes.Game!.First;

    /// <summary>The place of the first button, for a game that has one of its own there.</summary>
    public static readonly Place Corner = Place.TopLeft(60, 58);

    public static SceneObject Pause(Action pause) => new("Pause", Corner)
    {
        new PausePanel.Ahead(), new RoundButton(Icon.Pause, Apricot, pause, Radius) { Key = Key.Escape },
    };

    /// <summary>With the usual pause screen, from which the house leads to the game's first screen.</summary>
    /// <param name="level">The scene that begins again when the child wants it.</param>
    public static SceneObject Pause(string level) => Pause(() => PauseModalController.Show(level, Menu));

    /// <summary>For screens on which nothing runs that could be paused. One step back: to the game's first screen.</summary>
    public static SceneObject Home() => Home(() => Scenes.Load(Menu));

    public static SceneObject Home(Action leave) => new("Leave", Corner) { new RoundButton(Icon.Home, Lake, leave, Radius) { Key = Key.Escape, Once = true } };

    /// <summary>For what lies over a game that goes on afterwards.</summary>
    public static SceneObject Close(Action close) => new("Close", Corner) { new RoundButton(Icon.Close, Lake, close, Radius) { Key = Key.Escape, Once = true } };

    public static HeartRow Hearts(int count) => new(count, at: Place.TopLeft(150, 54));

    /// <summary>What is gathered or found, left of the clock and clear of the hearts.</summary>
    /// <param name="format">"D2" writes "03/10".</param>
    public static Tally Count(Picture thing, int goal = 0, string format = "") => new(thing, Place.TopRight(290, 54), goal, format);

    public static Plate Points(Label points) => new(Icon.Star, points, at: Place.TopRight(290, 52));

    public static Plate Clock(Label time) => new(Icon.Clock, time, at: Place.TopRight(104, 52));
}
