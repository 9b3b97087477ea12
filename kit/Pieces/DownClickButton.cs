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
            var (from, to) = (m_image.Tint, value ? m_activeColor : m_deactiveColor);
            Object.Animate(ColourSeconds, t => m_image.Tint = Blend(from, to, t)).InRealTime();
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

    static SKColor Blend(SKColor from, SKColor to, float t)
    {
        byte Between(byte a, byte b) => (byte)MathF.Round(float.Lerp(a, b, t));
        return new SKColor(Between(from.Red, to.Red), Between(from.Green, to.Green), Between(from.Blue, to.Blue), Between(from.Alpha, to.Alpha));
    }
}
