namespace PlayerScripts;

/// <summary>What the child wants Kiro to do, whether buttons, keys or a test say so.</summary>
public sealed class Controls
{
    static readonly PerRun<Controls> now = new(() => new Controls());

    public static Controls Now => now.Value;

    /// <summary>-1 to the left, 1 to the right.</summary>
    public float Horizontal { get; set; }

    /// <summary>1 jumps. Held, he jumps again as soon as he lands.</summary>
    public float Vertical { get; set; }

    public bool Attack { get; set; }

    public bool Defend { get; set; }

    public void LetGo() => (Horizontal, Vertical, Attack, Defend) = (0, 0, false, false);
}
