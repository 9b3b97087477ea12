namespace Kelmo.Games.DaviEGolias;

/// <summary>Comes up from behind a wall when it is shown, and slowly goes down again before its time is over.</summary>
sealed class Peep(float seconds, float depth) : Component
{
    const float Coming = 0.25f, Going = 0.7f;

    /// <summary>It can still be hit, but nobody should begin to aim now.</summary>
    public bool IsLeaving { get; private set; }

    protected override void OnEnabled()
    {
        IsLeaving = false;
        Object.StopTweens();
        (Object.Y, Object.Angle) = (-depth, 0);
        Object.SlideTo(Vector2.Zero, Coming, Ease.OutBack);
        Object.Later(seconds - Going, Leave);
    }

    void Leave()
    {
        IsLeaving = true;
        Object.SlideTo(new Vector2(0, -depth), Going, Ease.InCubic);
    }
}
