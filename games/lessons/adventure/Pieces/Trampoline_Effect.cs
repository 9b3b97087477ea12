namespace Brotevo;

/// <summary>Throws Kiro up as soon as he touches it.</summary>
public sealed class Trampoline_Effect : Component, IContactListener
{
    const float Sinks = 0.2f, Rests = 0.5f;

    public required Animator Animator;

    /// <summary>Units a second upwards.</summary>
    public float Force = 20;

    public AudioClip? Trampolinesound;

    public required Collider collider;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG) Run(Throw(other.Object.Get<KiroController>()));
    }

    IEnumerator<Wait> Throw(KiroController kiro)
    {
        kiro.OnTrampolin = true;
        kiro.m_velocity.Y = 0;
        Animator.SetTrigger("Jump");
        collider.Enabled = false;
        yield return Wait.Seconds(Sinks);
        Trampolinesound.Play();
        kiro.AddForce(new Vector2(0, Force));
        kiro.OnTrampolin = false;
        yield return Wait.Seconds(Rests);
        collider.Enabled = true;
    }
}
