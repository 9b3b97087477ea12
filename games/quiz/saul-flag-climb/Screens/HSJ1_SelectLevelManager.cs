namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>The levels won since the program began. They are forgotten with the party.</summary>
static class HSJ1_SelectLevelManager
{
    public const int Levels = 3;

    static readonly PerRun<bool[]> finished = new(() => new bool[Levels]);

    public static int Finished => finished.Value.Count(it => it);

    public static bool IsFinished(int level) => finished.Value[level - 1];

    public static void Finish(int level) => finished.Value[level - 1] = true;

    public static void Forget() => finished.Value = new bool[Levels];
}
