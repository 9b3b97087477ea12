namespace Brotevo;

/// <summary>A number that levels share. Every run begins with the first value.</summary>
public sealed class IntVariable(int initialValue)
{
    readonly PerRun<int> run = new(initialValue);

    public int InitialValue { get; } = initialValue;

    public ref int RuntimeValue => ref run.Value;
}

/// <summary>An amount that levels share, such as experience. Every run begins with the first value.</summary>
public sealed class FloatVariable(int initialValue)
{
    readonly PerRun<float> run = new(initialValue);

    public int InitialValue { get; } = initialValue;

    public ref float RuntimeValue => ref run.Value;
}

/// <summary>How far Kiro has come: his level stays over the weeks, experience and stars begin anew in each.</summary>
public sealed class PlayerInfo
{
    public static readonly PlayerInfo Kiro = new();

    public IntVariable Level { get; init; } = new(1);

    public readonly FloatVariable CurrentXP = new(0), XpToUp = new(50), StarPoints = new(0), StarsMaxPoints = new(50);

    public bool IsLevelUp => CurrentXP.RuntimeValue >= XpToUp.RuntimeValue;

    /// <summary>Whether there is something to strike with, and a shield.</summary>
    public bool HasAttack { get; init; }
}
