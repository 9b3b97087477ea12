namespace Kelmo.Games.DoisFundamentos;

/// <summary>Five seconds of storm, and what it has left.</summary>
public sealed class DF1_FinalScene : Component
{
    const float StormSeconds = 5, RainAfter = 2, Clearing = 0.8f;

    /// <summary>Units a second, whatever the screen shows in that time.</summary>
    const float cloudsSpeed = 110;

    /// <summary>The house in the storm, and the picture after it.</summary>
    public required SceneObject before, after;

    public required SceneObject clouds;

    /// <summary>Leads on.</summary>
    public required SceneObject button;

    public bool canRain = true;

    float passed;

    /// <summary>How far the storm is, from 0 to 1.</summary>
    public float Progress => MathF.Min(1, passed / StormSeconds);

    protected override void OnCreated()
    {
        Object.Add(new SoundWhile(Sounds.Effect("wind"), () => canRain) { Volume = 0.6f });
        Object.Add(new SoundWhile(Sounds.Effect("rain"), () => canRain && passed >= RainAfter) { Volume = 0.6f });
    }

    protected override void OnFrame()
    {
        if (!canRain) return;
        passed += Time.Delta;
        foreach (SceneObject cloud in clouds.Children) cloud.X += cloudsSpeed * Time.Delta;
        if (passed >= StormSeconds) End();
    }

    void End()
    {
        canRain = false;
        after.Active = true;
        after.Alpha = 0;
        after.FadeTo(1, Clearing).Then(() => before.Active = false);
        DF1_GameManager.instance.PlayFinalSound();
        Object.Later(2.5f, () => button.Active = true);
    }
}
