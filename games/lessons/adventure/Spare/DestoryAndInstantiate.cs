namespace Brotevo;

/// <summary>An effect that goes when its last speck has faded.</summary>
public sealed class DestroyVFX : Component
{
    /// <summary>So long new specks come, and so long each of them lives.</summary>
    public float duration = 0, startLifetime = 1;

    protected override void OnFirstFrame() => Object.Later(duration + startLifetime, Object.Destroy);
}
