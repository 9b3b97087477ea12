namespace Kelmo.Generics;

/// <summary>Makes the picture on its object a button that acts at once when the finger comes down.</summary>
public sealed class DownClickButton : Component
{
    const float ColourSeconds = 0.2f;

    public Action? OnClick;
    public SKColor m_activeColor = SkiaSharp.SKColors.White, m_deactiveColor = new(255, 255, 255, 128);
    public AudioClip? m_onClickAudio;

    /// <summary>Set it with the scene; later use <see cref="Interactable"/>.</summary>
    public bool m_interactable = true;

    Image? m_image;

    /// <summary>Switched off, it is pale and deaf.</summary>
    public bool Interactable
    {
        get => m_interactable;
        set
        {
            m_interactable = value;
            m_image ??= Get<Image>();
            m_image.TintTo(value ? m_activeColor : m_deactiveColor, ColourSeconds, Ease.Linear).InRealTime();
        }
    }

    protected override void OnCreated()
    {
        m_image = Get<Image>();
        m_image.Touchable = true;
        if (!m_interactable) m_image.Tint = m_deactiveColor;
        Object.Add(new Press(Click));
    }

    void Click()
    {
        if (!m_interactable) return;
        m_onClickAudio.Play();
        OnClick?.Invoke();
    }
}
