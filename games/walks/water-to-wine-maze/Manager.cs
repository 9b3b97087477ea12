namespace Labirinto;

/// <summary>How far the child is. It lasts while the program runs: who leaves in the middle goes on at the same maze.</summary>
static class Manager
{
    static readonly PerRun<int> level = new(), drops = new(), before = new(), first = new();
    static readonly PerRun<Action<int>?> change = new();

    public static ref int DropsGet => ref drops.Value;

    /// <summary>Those of earlier mazes. Who comes back finds the drops of the present one there again, so these alone are kept.</summary>
    public static ref int DropsBefore => ref before.Value;

    /// <summary>The maze in which play began since the menu: another child may go on there, and has won none yet.</summary>
    public static ref int FirstOfVisit => ref first.Value;

    /// <summary>Told the new maze, just before it is written down.</summary>
    public static ref Action<int>? OnLevelChange => ref change.Value;

    public static int LevelToPlay
    {
        get => level.Value;
        set
        {
            if (value != level.Value) OnLevelChange?.Invoke(value);
            level.Value = value;
        }
    }

    public static void Reset() => level.Value = drops.Value = before.Value = 0;
}
