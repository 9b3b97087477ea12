using Kelmo;

namespace Dravon.Mekto;

public enum TimerFormat { DigitalClock, Seconds }

/// <summary>A countdown that starts with its scene and tells others by events.</summary>
public sealed class Timer : Countdown
{
    public bool _autoStart = true;
    public int _startTimeInSeconds = 60;

    /// <summary>Shows the time that is left.</summary>
    public Label? _timeText;

    public TimerFormat _format;

    /// <summary>Told in every frame how many seconds are left.</summary>
    public Action<float>? onTickSecond;

    public Action? onTimeout;

    public void Play() => Stopped = false;

    public void Restart()
    {
        Stopped = !_autoStart;
        RemainingTime = _startTimeInSeconds;
    }

    public string GetClockTime() => _format == TimerFormat.DigitalClock ? MinutesAndSeconds : WholeSeconds;

    protected override void OnEnabled() => Restart();

    protected override void OnDisabled() => Stopped = true;

    protected override void OnAfterFrame()
    {
        if (Stopped) return;
        RemainingTime -= Time.Delta;
        onTickSecond?.Invoke(RemainingTime);
        if (_timeText.Alive()) _timeText.Text = GetClockTime();
        if (RemainingTime > 0) return;
        Stopped = true;
        onTimeout?.Invoke();
    }
}
