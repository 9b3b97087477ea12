/*
 * Shows one message at a time, with its data in a static request, because the screen is built in a
 * scene of its own. A Show overload fills the request and Open adds the scene; PopupScene then
 * reads the fields, picks the buttons by style and ties them to the click methods here. Those run
 * the stored action and call Hide, which removes the scene, and OnDestroyed empties the request.
 * Until then another Show opens nothing.
 */
using Dravon.Loading;
using Kelmo;

namespace Dravon.UI;

/// <summary>The older message, with a fixed set of buttons for each style.</summary>
public sealed class PopUpController : Component
{
    /// <summary>
    /// PopupScene gives Confirm_Cancel and DoubleOption two buttons and the others a single OK;
    /// DoubleOption also gets a round close button, OnlyOnce a tick.
    /// </summary>
    public enum Style { CloseButton, Ok, Confirm_Cancel, Sequence, DoubleOption, OnlyOnce, ConfirmClose }

    /// <summary>
    /// PopupScene multiplies this by 0.36 and keeps to a least size: 92 gives 33.12 on an upright
    /// screen, but 38 on a wide one.
    /// </summary>
    const float LargeFont = 92;

    sealed class Request
    {
        public Style Style;
        public string Message = "", Confirm = "", Cancel = "", ToggleKey = "";
        public float FontSize;
        public Action? OnConfirm, OnCancel, OnClose;
        public readonly OpenMark Opened = new();
    }

    static readonly PerRun<Request> request = new(() => new Request());

    /// <summary>"Don't show this again" is ticked.</summary>
    public Func<bool> m_toggle = () => false;

    internal static ref Style style => ref request.Value.Style;
    internal static ref string m_message => ref request.Value.Message;
    internal static ref float m_fontSize => ref request.Value.FontSize;
    internal static ref string m_cofirmText => ref request.Value.Confirm;
    internal static ref string m_cancelText => ref request.Value.Cancel;
    static ref string m_toggleKey => ref request.Value.ToggleKey;
    static ref Action? m_onConfirmAction => ref request.Value.OnConfirm;
    static ref Action? m_onCancelAction => ref request.Value.OnCancel;
    static ref Action? m_onClose => ref request.Value.OnClose;

    public static bool m_isOpen => request.Value.Opened.IsSet;

    public static void Show(string message, ScreenOrientation screenOrientation, Action? onClose = null) =>
        Show(message, LargeFont, screenOrientation, onClose);

    public static void Show(string message, float fontSize, ScreenOrientation screenOrientation, Action? onClose = null)
    {
        // Checked before a field is written, since the open message takes its actions from the
        // same request when a button is pressed.
        if (m_isOpen) return;
        m_onClose = onClose;
        Open(Style.CloseButton, message, fontSize);
    }

    public static void Show(string message, string confirmText, string cancelText, ScreenOrientation screenOrientation, Action? onConfirmAction, Action? onCancelAction)
    {
        if (m_isOpen) return;
        (m_cofirmText, m_cancelText, m_onConfirmAction, m_onCancelAction) = (confirmText, cancelText, onConfirmAction, onCancelAction);
        Open(Style.Confirm_Cancel, message, LargeFont);
    }

    public static void Show(string message, string confirmText, string cancelText, ScreenOrientation screenOrientation,
        Action? onConfirmAction, Action? onCancelAction, Action? onClose)
    {
        if (m_isOpen) return;
        (m_cofirmText, m_cancelText, m_onConfirmAction, m_onCancelAction, m_onClose) = (confirmText, cancelText, onConfirmAction, onCancelAction, onClose);
        Open(Style.DoubleOption, message, LargeFont);
    }

    /// <param name="key">Keeps the wish not to see the message again.</param>
    public static void Show(string message, string key, ScreenOrientation screenOrientation, Action? onClose)
    {
        // Comes before the check of m_isOpen, so a hushed message lets its caller go on even while
        // another one is open.
        if (Preferences.GetInt(key) == 1)
        {
            onClose?.Invoke();
            return;
        }
        if (m_isOpen) return;
        (m_onClose, m_toggleKey) = (onClose, key);
        Open(Style.OnlyOnce, message, LargeFont);
    }

    public static void Hide()
    {
        if (Scenes.Find<PopUpController>() is PopUpController shown) LoadingManager.Scene.Remove(shown.Object.Scene);
    }

    public void OnConfirmButtonClick()
    {
        // The message still counts as open here, so a Show from within the action opens nothing.
        m_onConfirmAction?.Invoke();
        Hide();
    }

    public void OnCancelButtonClick()
    {
        m_onCancelAction?.Invoke();
        Hide();
        // Copied to an array first, so that a screen which adds or removes objects can't disturb
        // the loop.
        foreach (IHidesLoading screen in Scenes.FindAll<IHidesLoading>().ToArray()) screen.HideLoading();
    }

    public void OnCloseButtonClicked()
    {
        // Kept in a local, since the field may be emptied before the call.
        Action? close = m_onClose;
        // Stores the 1 that Show looks for under this key; without a tick nothing is stored and
        // the message comes again.
        if (style == Style.OnlyOnce && m_toggle()) Preferences.SetInt(m_toggleKey, 1);
        else m_onClose = null;
        close?.Invoke();
        Hide();
    }

    protected override void OnCreated() => request.Value.Opened.Set();

    /// <summary>
    /// A Show sets only the actions of its own style, so old ones must not stay behind for the next
    /// message.
    /// </summary>
    protected override void OnDestroyed()
    {
        (m_message, m_toggleKey, m_onClose, m_onCancelAction, m_onConfirmAction) = ("", "", null, null, null);
        request.Value.Opened.Clear();
    }

    static void Open(Style kind, string message, float fontSize)
    {
        (style, m_message, m_fontSize) = (kind, message, fontSize);
        request.Value.Opened.Set();
        // PopupModal uses the same scene; PopupScene builds this kind only when no PopupModal is
        // awaited.
        LoadingManager.Scene.Add(PopupModal.SceneKey);
    }
}

/// <summary>A screen that waits for something and shows so: a cancelled message takes its sign away.</summary>
public interface IHidesLoading
{
    void HideLoading();
}
