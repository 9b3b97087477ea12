namespace Kelmo.Games.RiverCrossing;

/// <summary>
/// Comes out of the sand and sinks again on a rhythm of its own. It hurts only while it is out. Who is led and stands on its stone holds it
/// down: stopping for the next one must not cost a heart.
/// </summary>
public sealed class TRJ2_ObstacleBehaviour : Component
{
    /// <summary>So early one sees that it is about to come.</summary>
    public const float WarningSeconds = 1.2f;

    /// <summary>So long somebody has to stand on a stone: who only goes in short steps holds none of them down.</summary>
    const float Stands = 0.6f;

    /// <summary>So long it then stays down at least: time enough to step off, also from the stone's near edge.</summary>
    const float StaysDown = 1.6f;

    float stoodOn;

    public float timeActive, timeInactive;
    public AudioClip? soundEffect;
    public bool active;

    /// <summary>The end of the way: it doesn't hide, and touching it wins.</summary>
    public bool isFinal;

    /// <summary>Seconds until it rises or sinks.</summary>
    public float Left { get; private set; }

    public bool IsAboutToRise => !active && !isFinal && Left < WarningSeconds;

    bool IsStoodOn =>
        Led.Now && !active && !TRJ2_GameManager.instance.GetMoveState()
        && MathF.Abs(Object.WorldPosition.X - TRJ2_LevelController.instance.GetCharacter().WorldPosition.X) < Lookout.Reach;

    protected override void OnCreated() => Left = timeInactive;

    /// <summary>While nobody plays it stays as it is.</summary>
    protected override void OnFrame()
    {
        if (isFinal || !TRJ2_GameManager.instance.GetGameState()) return;
        stoodOn = IsStoodOn ? stoodOn + Time.Delta : 0;
        if (stoodOn > Stands) Left = MathF.Max(Left, StaysDown);          // it hides again
        else if ((Left -= Time.Delta) <= 0) Turn();
    }

    void Turn()
    {
        active = !active;
        Left = active ? timeActive : timeInactive;
        if (active) soundEffect.Play();
    }
}
