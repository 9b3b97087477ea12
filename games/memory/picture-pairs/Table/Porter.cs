using Kelmo.Films;

namespace Kelmo.Games.MesaPosta;

/// <summary>Kiro holds up the whole shelf. One sees how heavy it is.</summary>
sealed class Porter : SceneObject
{
    /// <summary>From here on he can hardly hold it.</summary>
    public const float Heavy = 0.45f;

    /// <summary>So far he and the shelf go down until it is full.</summary>
    public const float Sinks = 14;

    const float Feet = -316;

    static readonly Pose up = Pose.Cheer with { Left = new(-56, -206), Right = new(56, -206) };

    static readonly Gesture
        easy = new(1, 1, (_, _) => up, Loop: true) { EmptyHands = true, Mood = Mood.Happy },
        hard = new(0.5f, 4, (t, _) => up with { Bob = 4 * MathF.Sin(t * MathF.Tau), Tilt = 3 }, Loop: true) { EmptyHands = true, Mood = Mood.Surprised };

    readonly Person kiro = new(Cast.Kiro, scale: 1.25f, gesture: easy, also: [hard]);
    readonly SceneObject drops = new("Drops", active: false)
    {
        new[] { -1, 1 }.Select(side => new Prop(Wardrobe.Picture("Raindrop"), at: (side * 112, 200), scale: 0.45f) { new Sway(12, 0.5f) }),
    };

    bool isHard;

    public Porter() : base("Porter", at: (0, Feet)) => Add([kiro, drops]);

    /// <param name="load">From 0 to 1.</param>
    public void Bears(float load)
    {
        kiro.Y = -Sinks * load;
        if (load > Heavy == isHard) return;
        drops.Active = isHard = !isHard;
        kiro.View.Do(isHard ? hard : easy);
    }
}
