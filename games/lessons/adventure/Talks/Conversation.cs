namespace Brotevo;

/// <summary>What somebody says, line by line.</summary>
public sealed class Conversation : Sequence<string>
{
    public List<string> Dialogs = [];

    /// <summary>Happens when all of it has been said, before the talk goes on.</summary>
    public Action<Action>? Afterwards { get; set; }

    public bool isInitial => cursor == 0;

    public int GetCurrentDialog => cursor;

    protected override List<string> Items => Dialogs;

    public void Initialize(Action<string> currentMessageCallback, Action? onFinishDialogCallback = null, Action? onLastDialogCallback = null) =>
        Begin(currentMessageCallback, onFinishDialogCallback, onLastDialogCallback);

    public void Prior()
    {
        if (!isInitial) cursor--;
        Deliver();
    }
}
