namespace Brotevo;

/// <summary>
/// What Kiro gathers in a week: all that is to "find" in its level, such as six jars; where there is nothing of that kind, its stars.
/// It has its own picture and number on the bar, and the doctor is glad about all of it.
/// </summary>
sealed class Harvest : Component
{
    static readonly PerRun<bool> isWhole = new();

    /// <summary>The last level was left with all of it.</summary>
    public static bool IsWhole => isWhole.Value;

    public Picture Look { get; init; } = Ui.Star;

    public required int All { get; init; }

    public int Found { get; private set; }

    /// <summary>Stars have a bar already.</summary>
    public bool IsOwn { get; init; }

    public static Harvest Of(LevelMap map, Dictionary<char, string> signs)
    {
        string[] stars = [.. map.Signs.Select(it => signs.GetValueOrDefault(it.Sign, "")).Where(Mechanics.IsStar)], own = [.. stars.Where(Mechanics.IsFind)];
        return own.Length == 0 ? new Harvest { All = stars.Length }
            : new Harvest { All = own.Length, IsOwn = true, Look = Mechanics.LookOf(own.GroupBy(it => it).MaxBy(kind => kind.Count())!.Key) };
    }

    public void Take(bool isOwn)
    {
        if (isOwn != IsOwn) return;
        Found++;
        isWhole.Value = Found >= All;
    }

    protected override void OnCreated() => isWhole.Value = false;
}
