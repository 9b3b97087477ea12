namespace Kelmo.Games.Casamento2;

/// <summary>Takes somebody away, once he has been seen with cream on his face.</summary>
public sealed class PBC2_Smoke : Component
{
    public const float ComesAfter = 0.5f;

    const float Seconds = 1.5f;

    readonly Template puff = Bursts.Smoke();

    public void Destroy() => Object.Destroy();

    protected override void OnFirstFrame()
    {
        Object.Later(ComesAfter, () => puff.Copy(at: Object.WorldPosition));
        Object.Later(Seconds, Destroy);
    }
}
