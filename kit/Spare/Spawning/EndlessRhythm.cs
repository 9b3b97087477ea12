namespace Dravon.Mechanics;

/// <summary>Does something again and again, and leaves some of it to luck.</summary>
public abstract class EndlessRhythm : Component
{
    /// <summary>Seconds from one time to the next; the first comes earlier by <see cref="_startTime"/>.</summary>
    public float _interval = 1, _startTime = 0.5f;

    /// <summary>How likely each attempt comes off, from 0 to 1.</summary>
    public float _frequency = 1;

    /// <summary>Seconds until the next time; below 0 it is due.</summary>
    public float SpawnCooldown { get; private set; }

    protected bool IsLucky => Chance.Between(0, 1) <= _frequency;

    /// <summary>Counts a frame, or begins anew when it was due. False: now.</summary>
    public bool InCooldown()
    {
        if (SpawnCooldown < 0)
        {
            SpawnCooldown = _interval;
            return false;
        }
        SpawnCooldown -= Time.Delta;
        return true;
    }

    protected abstract void OnTurn();

    protected override void OnCreated() => SpawnCooldown = _interval - _startTime;

    protected override void OnFrame()
    {
        if (!InCooldown()) OnTurn();
    }
}

/// <summary>Tells others in an uneven rhythm: a bird sings, a star twinkles.</summary>
public sealed class EndlessTrigger : EndlessRhythm
{
    public int _triggersPerInterval = 1;
    public Action? onTrigger;

    protected override void OnTurn()
    {
        for (int i = 0; i < _triggersPerInterval; i++)
            if (IsLucky) onTrigger?.Invoke();
    }
}
