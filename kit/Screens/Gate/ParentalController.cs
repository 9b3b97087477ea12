using Dravon.Loading;
using Kelmo;
using Kelmo.Utils;

namespace Dravon.UI;

/// <summary>The gate before web pages, account matters and printers.</summary>
public sealed class ParentalController : ColourGate<ParentalController>
{
    public static readonly string[] AllColors = ["Red", "Green", "Blue", "Black", "White", "Brown", "Orange", "Yellow", "Pink"];

    static readonly PerRun<List<string>> names = new(() => [.. AllColors]);

    /// <summary>The order of the last board.</summary>
    public static List<string> colors => names.Value;

    /// <summary>Opens the gate over the present screen, whose shape it takes. While one is open, nothing happens.</summary>
    /// <param name="onParentalReturn">Told once, whether a parent has passed.</param>
    public static void Show(Action<bool>? onParentalReturn)
    {
        if (m_open) return;
        MarkOpen();
        m_OnParentalReturn = onParentalReturn;
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey);
    }

    protected override string[] NextBoard()
    {
        colors.Shuffle();
        return [.. colors];
    }

    protected override string WordFor(string colour) => Texts.Get("Colors/" + colour);
}

/// <summary>A coloured thing to tap, once.</summary>
public class ParentalItem : Component, IKeyable
{
    const float Pale = 0.3f;

    Action m_onClicked = () => { };

    public string ItemKey { get; private set; } = "";

    public required Image Image;

    /// <summary>For a tap.</summary>
    public AudioClip? m_button;

    public void Setup(string key, Picture image, Action onclick) => (ItemKey, Image.Picture, m_onClicked) = (key, image, onclick);

    void IClickable.OnClick(Pointer pointer)
    {
        Object.Alpha = Pale;
        m_button.Play();
        m_onClicked();
        Enabled = false;
    }
}
