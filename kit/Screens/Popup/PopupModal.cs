using Dravon.Loading;
using Kelmo;

namespace Dravon.UI;

/// <summary>One choice under a message.</summary>
public readonly record struct ModalButton(string Text, Action? OnClick);

/// <summary>
/// A message to the parent, with a button for every choice. While one is open, others are dropped. A choice takes effect
/// once the message has gone, so it may open the next one.
/// </summary>
public sealed class PopupModal : Component
{
    public const string SceneKey = "Popup";

    const float DimmedTo = 0.7f;

    sealed class Request
    {
        public string Message = "";
        public Action? OnCancel;
        public List<ModalButton> Buttons = [];
        public PopupModal? Shown;
        public readonly OpenMark Opened = new();
    }

    static readonly PerRun<Request> request = new(() => new Request());

    public required SceneObject m_box, m_fade;

    /// <summary>Nothing else can be chosen, so the Enter key or the space bar will do.</summary>
    public ModalButton? m_onlyChoice;

    public Action? OnShownEvent;

    bool isClosing, isClosed;
    Action? whenClosed;

    internal static ref string _message => ref request.Value.Message;
    internal static ref Action? _onCancel => ref request.Value.OnCancel;
    internal static ref List<ModalButton> _buttons => ref request.Value.Buttons;
    static ref PopupModal? _modal => ref request.Value.Shown;

    /// <summary>Asked for and not yet closed.</summary>
    public static bool _isOpen => request.Value.Opened.IsSet;

    /// <summary>Asked for, and its scene still has to be made.</summary>
    internal static bool IsAwaited => _isOpen && !_modal.Alive();

    public static void Show(string message, Action? onCancel = null) => Open(message, onCancel, null);

    /// <param name="onCancel">Gives the message a further button, which leaves it open.</param>
    public static void Show(string message, Action? onCancel = null, params ModalButton[] buttons) => Open(message, onCancel, buttons);

    /// <summary>Closes the message that is open.</summary>
    public static void Hide(Action? onHideCompleted = null)
    {
        if (_modal.Alive()) _modal.Close(onHideCompleted);
    }

    /// <summary>Closes the message for a choice. The first one holds: two fingers must not say yes and no.</summary>
    internal static void Choose(ModalButton choice)
    {
        if (_modal.Alive() && !_modal.isClosing) _modal.Close(choice.OnClick);
    }

    protected override void OnCreated()
    {
        World.Current.Log.Write("Modal created");
        World.Current.Input.Writer = null;                            // keys are for the message now
        _modal = this;
        request.Value.Opened.Set();
    }

    /// <summary>It may go with its scene, before anybody has chosen.</summary>
    protected override void OnDestroyed()
    {
        if (!isClosed) request.Value.Opened.Clear();
    }

    protected override void OnFirstFrame()
    {
        m_fade.Alpha = 0;
        m_fade.FadeTo(DimmedTo, 1).InRealTime();
        m_box.PunchScale(new Vector2(0.1f), 0.3f, vibrato: 4, elasticity: 0.1f).InRealTime();
    }

    protected override void OnFrame()
    {
        if (m_onlyChoice is ModalButton choice && (Input.Pressed(Key.Enter) || Input.Pressed(Key.Space))) Choose(choice);
    }

    static void Open(string message, Action? onCancel, ModalButton[]? buttons)
    {
        if (_isOpen) return;
        (_message, _onCancel, _buttons) = (message, onCancel, [.. buttons ?? []]);
        request.Value.Opened.Set();
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey, _ =>
        {
            if (_modal.Alive()) _modal.OnShownEvent?.Invoke();
            World.Current.Log.Write("Modal Loaded");
        });
    }

    void Close(Action? then)
    {
        whenClosed += then;
        if (isClosing) return;
        isClosing = true;
        m_box.FinishTweens();
        m_box.ScaleTo(0, 0.2f).InRealTime();
        m_fade.StopTweens();
        m_fade.FadeTo(0, 0.5f).InRealTime().Then(() =>
        {
            (_message, _onCancel, _buttons) = ("", null, []);
            request.Value.Opened.Clear();
            isClosed = true;                                          // the next message may come before this one has gone
            LoadingManager.Scene.Remove(Object.Scene, () => { if (_modal == this) _modal = null; });
            whenClosed?.Invoke();
        });
    }
}

/// <summary>Opens a message from a button or an event of a scene.</summary>
public sealed class SimplePopup : Component
{
    /// <summary>Whether <see cref="value"/> names a text of the translations, or is the text itself.</summary>
    public bool localize;
    public string value = "";

    public void Show() => PopupModal.Show(localize ? Texts.Get(value) : value);
}
