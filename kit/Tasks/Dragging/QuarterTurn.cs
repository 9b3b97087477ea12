namespace Kelmo.Games.Generics;

/// <summary>
/// A tap turns its thing by a quarter, clockwise. It counts whole quarters, which no quick tap can upset:
/// <code>new SceneObject("Tile") { new Image(tile) { Touchable = true }, new QuarterTurn { Turns = Chance.Whole(1, 4), OnTurned = Check } }</code>
/// </summary>
public sealed class QuarterTurn : Component, IClickable
{
    const float Seconds = 0.2f;

    readonly AudioClip turns = Sounds.Effect("tap");
    int turned;
    bool spins;
    double lastTap = double.MinValue;

    /// <summary>From 0, as it was drawn, to 3.</summary>
    public int Turns { get => turned & 3; set => turned = value; }

    public bool IsUpright => Turns == 0;

    /// <summary>Whether it can be turned now.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>Told when it has come to rest.</summary>
    public Action? OnTurned { get; init; }

    /// <summary>Turns on by itself, so many quarters; no tap counts meanwhile.</summary>
    public Tween Spin(int quarters, float seconds)
    {
        turned += quarters;
        spins = true;
        return Object.TurnTo(-90 * turned, seconds).Then(() => spins = false);
    }

    /// <summary>The smallest tap twice: they would always turn past what is right.</summary>
    void IClickable.OnClick(Pointer pointer)
    {
        if (spins || !Runs() || (AppController.IsOneOfTheSmallest && Time.Now - lastTap < DoubleTap.Seconds)) return;
        lastTap = Time.Now;
        turned++;
        turns.Play(0.6f);
        int goal = turned;
        Object.TurnTo(-90 * turned, Seconds).Then(() =>
        {
            if (goal == turned) OnTurned?.Invoke();                   // else it turns on
        });
    }

    protected override void OnCreated() => Object.Angle = -90 * turned;
}
