/*
 * One seat that the manager fills anew for its round. Setup must come before the first frame in
 * which the seat is active, because the animation and IsIntruder read the settings. A tap reaches
 * the seats as OnAimHit, and the one that was meant passes itself to the manager's callback.
 */
namespace Kelmo.Games.Casamento2;

/// <summary>A seat at the table, with whoever sits there in this round.</summary>
public sealed class PBC2_Guest : Component
{
    public float m_animationSpeed = 12;

    PBC2_GuestSettings m_settings = null!;
    Action<PBC2_Guest>? m_onHitCallback;
    Image? m_renderer;
    float m_currentFrameTime;
    int m_frameIndex;

    public bool IsIntruder => m_settings.IsIntruder;

    public Image Renderer => m_renderer ??= Object.Get<Image>();

    public void Setup(PBC2_GuestSettings settings, Action<PBC2_Guest> onHitCallback)
    {
        (m_settings, m_onHitCallback) = (settings, onHitCallback);
        m_frameIndex = Chance.Whole(0, settings.Sprites.Count);       // no two move in step
        Renderer.Picture = settings.Sprites[m_frameIndex];
    }

    protected override void OnCreated() => PBC2_GameManager.Instance.Dispatcher.Subscribe<OnAimHit>(hit =>
    {
        if (hit.SceneItem == Object) m_onHitCallback?.Invoke(this);
    });

    protected override void OnFrame()
    {
        float frame = 1 / m_animationSpeed;
        m_currentFrameTime += Time.Delta;
        if (m_currentFrameTime <= frame) return;
        m_frameIndex++;
        // The rest is carried over to keep the pace: at 8 pictures a second one lasts 0.125, so
        // 0.14 leaves 0.015.
        m_currentFrameTime -= frame;
        // The index only grows; the remainder brings it back to the first picture.
        Renderer.Picture = m_settings.Sprites[m_frameIndex % m_settings.Sprites.Count];
    }
}
