namespace Kelmo.Games.Generics;

/// <summary>
/// Whether the game leads the child by the hand now: in the first level since the menu, and in one that was lost, until it is won. Only then may
/// a hand show the very move, a clock wait, things fall slowly, an early press be kept until it is right. In all other levels the game is as
/// it is meant, for everybody.
/// <para>
/// <see cref="Rounds"/> and the panels at the end of a level keep this up to date. A game that has levels without them, or that begins anew from
/// its first level after a loss, says <c>Led.Level = index</c> when one begins.
/// </para>
/// </summary>
public static class Led
{
    static readonly PerRun<Way> way = new(() => new());

    public static bool Now => HasLost || (Level == 0 && !way.Value.Manages);

    /// <summary>This level was lost. Only now is an answer shown: before, the first one would be given away.</summary>
    public static bool HasLost => way.Value.Lost.Contains(Level);

    /// <summary>Seconds without a touch after which a child who isn't led is shown what there is, though never which or when. From eight years on it may think for long.</summary>
    public static float Rests => AppController.USER_AGE < (int)AppConstants.Age.eight_nine ? 7 : 20;

    /// <summary>The level that is played, from 0 on. Whoever comes to a later one has won those before.</summary>
    public static int Level
    {
        get => way.Value.Level;
        set
        {
            way.Value.Lost.RemoveWhere(lost => lost < value && lost >= way.Value.Level);
            way.Value.Level = value;
        }
    }

    public static void Loses() => way.Value.Lost.Add(Level);

    /// <summary>For a loss that leads back to the first level: all up to this one have to be won once more, and the child is led through them.</summary>
    public static void LosesAll() => way.Value.Lost.UnionWith(Enumerable.Range(0, Level + 1));

    /// <summary>For a game of one long level in which only the moment counts: the child has shown that it knows how.</summary>
    public static void Manages() => way.Value.Manages = true;

    /// <summary>The menu is there: a new child may sit before it.</summary>
    internal static void Forget() => way.Value = new();

    sealed class Way
    {
        public HashSet<int> Lost { get; } = [];
        public int Level { get; set; }
        public bool Manages { get; set; }
    }
}
