using Dravon.UI;

/// <summary>Answers the back key, once each time it is switched on.</summary>
public sealed class AndroidBackButton : Component
{
    bool m_enabled;

    public Action? OnBackButtonPressed;

    protected override void OnEnabled() => m_enabled = true;

    protected override void OnFrame()
    {
        if (!m_enabled || !Input.Pressed(Key.Escape)) return;
        m_enabled = false;
        OnBackButtonPressed?.Invoke();
    }
}

/// <summary>Makes a picture in the world answer at once when a finger comes down.</summary>
public sealed class SpriteButton : Component, IPressable
{
    public Action? onClick;

    public void OnPress(Pointer pointer) => onClick?.Invoke();
}

/// <summary>Opens a page in the system's browser, for parents only.</summary>
public class OpenURL : Component
{
    public string DestinationURL = "";

    public virtual void Open() => ParentalController.Show(passed => { if (passed) WebPages.Open(DestinationURL); });
}
