namespace Settings.Player;

/// <summary>The hero's numbers. Speeds count for one step of the physics: 375 are 7.5 places a second.</summary>
public sealed record PlayerAttributes
{
    public int maxHealth { get; init; } = 3;

    /// <summary>Seconds that he is gone after a fall into the water, and that he is spared after a hit.</summary>
    public float kiroFadeAnimTime { get; init; } = 1;
    public float kiroFlashAnimTime { get; init; } = 1;

    /// <summary>So he runs, and so he jumps: 3.2 places high and 6.1 far.</summary>
    public float movementSpeed { get; init; } = 375;
    public float jumpPower { get; init; } = 810;

    /// <summary>Seconds from one shot to the next, and those in which he can't steer: he throws while he runs on.</summary>
    public float attackSpeed { get; init; } = 0.35f;
    public float attackAnimationTime { get; init; } = 0.1f;

    /// <summary>Seconds that the button is held for a great light.</summary>
    public float specialThreshold { get; init; } = 0.5f;

    public string projectileTemplate { get; init; } = "Light";
    public string specialtemplate { get; init; } = "Great light";
}
