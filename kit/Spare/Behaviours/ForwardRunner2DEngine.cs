using Dravon.Mechanics;

/// <summary>Somebody who runs by himself: how far he is, and how a knock slows him down for a while.</summary>
public sealed class ForwardRunner2DEngine : Component
{
    /// <summary>Shows the part of the way that is done.</summary>
    public ProgressionHandler? progressionHandler;

    /// <summary>Units, and units a second.</summary>
    public float Distance = 100, NormalSpeed = 20, SlowSpeed = 10;

    /// <summary>Seconds. After the slow ones, so many follow in which nothing can hurt him.</summary>
    public float SlowToNormalTime = 3, ImmunityTimeAfterNormal = 10;

    public Action<float>? onSpeedChange;
    public Action? onDamaged;

    /// <summary>Told in every frame from the end on, until the runner is switched off.</summary>
    public Action? onFinish;

    float _forwardSpeed, _progress;
    bool immune;

    public void Damage()
    {
        if (!immune) Run(Recover());
    }

    /// <summary>What comes towards him along a way is as fast as he runs, now and later.</summary>
    public void AssignWalkerEvents(BaseSpawnable spawnable)
    {
        var walker = spawnable.Get<SplineFollower>();
        walker.Speed = _forwardSpeed;
        onSpeedChange += speed => walker.Speed = speed;
    }

    protected override void OnEnabled()
    {
        _progress = 0;
        Go(NormalSpeed);
        progressionHandler?.Setup(0, Distance);
    }

    protected override void OnFrame()
    {
        if (_progress >= Distance) onFinish?.Invoke();
        _progress += _forwardSpeed * Time.Delta;
        progressionHandler?.SetValue(_progress);
    }

    IEnumerator<Wait> Recover()
    {
        onDamaged?.Invoke();
        Go(SlowSpeed);
        immune = true;
        yield return Wait.Seconds(SlowToNormalTime);
        Go(NormalSpeed);
        yield return Wait.Seconds(ImmunityTimeAfterNormal);
        immune = false;
    }

    void Go(float speed)
    {
        _forwardSpeed = speed;
        onSpeedChange?.Invoke(speed);
    }
}
