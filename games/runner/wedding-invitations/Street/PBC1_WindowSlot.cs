namespace Kelmo.Games.Casamento1;

/// <summary>A window of a house. It can be tapped once, and then waits for its invitation.</summary>
public sealed class PBC1_WindowSlot : Component
{
    PBC1_Window m_settings = null!;
    Action<PBC1_WindowSlot>? m_onHit;
    bool isListening;

    public PBC1_Window Settings => m_settings;

    public Image Renderer => Object.Get<Image>();

    public bool InvitationAccepeted { get; set; }

    /// <summary>Nobody has tapped it yet.</summary>
    public bool IsWaiting => isListening;

    static EventDispatcher Events => PBC1_GameManager.Instance.Dispatcher;

    public void Setup(PBC1_Window settings, Action<PBC1_WindowSlot> onHit)
    {
        (m_settings, m_onHit) = (settings, onHit);
        Renderer.Picture = settings.Normal;
        if (!isListening) Events.Subscribe<OnRaycastHit>(Answer);
        isListening = true;
    }

    public void OnHit()
    {
        Renderer.Picture = Settings.AfterHit;
        Object.PunchScale(new Vector2(0.16f), 0.35f);
        InvitationAccepeted = true;
        m_onHit!(this);
    }

    /// <summary>Nobody is at the window and before the door at once.</summary>
    public void Leave() => Renderer.Picture = Settings.Empty ?? Settings.AfterHit;

    protected override void OnDestroyed() => StopListening();

    void Answer(OnRaycastHit hit)
    {
        if (hit.SceneItem != Object || !isListening) return;
        StopListening();
        Object.PunchScale(new Vector2(0.08f), 0.2f);
        Events.Emit(new OnWindowClicked(this));
    }

    void StopListening()
    {
        if (isListening && PBC1_GameManager.Instance.Alive()) Events.Unsubscribe<OnRaycastHit>(Answer);
        isListening = false;
    }
}
