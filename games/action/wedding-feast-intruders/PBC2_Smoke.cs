namespace Kelmo.Games.Casamento2;

/// <summary>Where somebody was a moment ago.</summary>
public sealed class PBC2_Smoke : Component
{
    const float Seconds = 1;

    readonly Template puff = Bursts.Smoke();

    public void Destroy() => Object.Destroy();

    protected override void OnFirstFrame()
    {
        puff.Copy(at: Object.WorldPosition);
        Object.Later(Seconds, Destroy);
    }
}
