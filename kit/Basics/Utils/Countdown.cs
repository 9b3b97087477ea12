namespace Kelmo;

/// <summary>What all countdowns of the kit share: the time that is left, and how it is written.</summary>
public abstract class Countdown : Component
{
    /// <summary>Goes a little below 0 in the last frame.</summary>
    public float RemainingTime { get; set; }

    /// <summary>Paused or finished.</summary>
    public bool Stopped { get; set; }

    public int Minutes => (int)RemainingTime / 60;

    public int Seconds => (int)RemainingTime % 60;

    /// <summary>1:05</summary>
    protected string MinutesAndSeconds => Games.Generics.ClockText.Short(RemainingTime);

    /// <summary>65</summary>
    protected string WholeSeconds => $"{(int)RemainingTime}";
}
