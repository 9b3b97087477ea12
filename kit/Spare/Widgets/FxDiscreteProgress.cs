namespace Dravon.UI;

/// <summary>A bar that jumps to the values it is given. What is counted elsewhere doesn't move it.</summary>
public sealed class FxDiscreteProgress(ProgressBar? foregroundBar = null) : Component
{
    bool isReady;

    public bool SetInitialFillValueOnStart;

    /// <summary>From 0 to 1.</summary>
    public float InitialFillValue;

    public float BarProgress { get; private set; }

    public void SetBar(float value)
    {
        BarProgress = Math.Clamp(value, 0, 1);
        if (foregroundBar is not null) foregroundBar.Value = BarProgress;
    }

    public void UpdateBar(float current, float minimum, float maximum) => Initialization();

    public void Initialization()
    {
        if (isReady) return;
        isReady = true;
        if (SetInitialFillValueOnStart) SetBar(InitialFillValue);
    }

    protected override void OnFirstFrame() => Initialization();
}
