namespace Brotevo;

/// <summary>A vine: Kiro catches it and is flung on. Then it needs some seconds to hang still again.</summary>
public sealed class CipoMovement : Component
{
    const float CatchSeconds = 0.5f, TintSeconds = 0.2f, RestSeconds = 5;

    /// <summary>The fling, in units a second.</summary>
    public Vector2 Force = new(8, 10);

    public required Collider RightCollider, LeftCollider;

    public Template? CipoEffect;

    KiroController m_kiro = null!;
    Visual[] m_sprites = [];

    public void TriggerLeftJump() => Run(Fling(Force));

    public void TriggerRightJump() => Run(Fling(Force with { X = -Force.X }));

    protected override void OnFirstFrame()
    {
        m_kiro = Scenes.Find<KiroController>()!;
        m_sprites = [.. Object.Tree().SelectMany(it => it.Components).OfType<Visual>()];
    }

    IEnumerator<Wait> Fling(Vector2 force)
    {
        Shade(1, 0.5f);
        RightCollider.Enabled = LeftCollider.Enabled = false;
        m_kiro.m_velocity = Vector2.Zero;
        m_kiro.OnCipo = true;
        SceneObject kiro = m_kiro.Object;
        kiro.MoveTo(new Vector2(Object.WorldPosition.X, kiro.WorldPosition.Y + 0.5f), CatchSeconds).Then(() =>
        {
            m_kiro.AddForce(force);
            m_kiro.OnCipo = false;
        });
        yield return Wait.Seconds(RestSeconds);
        Shade(0.5f, 1);
        CipoEffect?.Copy(at: Object.WorldPosition);
        RightCollider.Enabled = LeftCollider.Enabled = true;
    }

    void Shade(float from, float to) => Object.Change(from, to, TintSeconds, light =>
    {
        byte tone = (byte)(light * 255);
        foreach (Visual sprite in m_sprites) sprite.Tint = new SKColor(tone, tone, tone);
    });
}
