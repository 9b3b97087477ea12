namespace Kelmo.Games.GiraGira;

/// <summary>What the show says before and after a turn: Kiro reads it out, and the picture tells the rest to who can't read.</summary>
public sealed class MessageBox : SceneObject
{
    readonly SpokenText voice = new();
    readonly Label words = new("", Ui.Reading(500, 36) with { Height = 230 });
    readonly Image sign = new();
    Action? m_onCloseModalClicked;

    public MessageBox() : base("Message", active: false)
    {
        Add(Ui.Dimmed(0.35f));
        Add(new Panel(860, 400));
        Add(new PopIn(seconds: 0.3f));
        Add(new SceneObject("Sign", at: (-270, 20), scale: 1.9f) { new Sway(3), sign });
        Add(new SceneObject("Words", at: (130, 45)) { words });
        Add(new SceneObject("Say again", at: (60, -130)) { voice.Button(46) });
        Add(new SceneObject("Voice") { voice });
        Add(new SceneObject("On", at: (200, -130)) { new SceneObject("Next") { new Beckon(), new RoundButton(Icon.Check, Olive, OnCloseModal, radius: 58) { Key = Key.Enter, OtherKey = Key.Right } } });
    }

    /// <summary>What is to be done in this turn.</summary>
    public Picture? Sign { get => sign.Picture; set => sign.Picture = value; }

    /// <param name="onClick">Done when the child closes the box.</param>
    public void Show(string message, Action? onClick)
    {
        words.Text = message.Replace("\\n", "\n", StringComparison.Ordinal);
        m_onCloseModalClicked = onClick;
        Active = true;
        voice.Text = words.Text;
    }

    /// <summary>For the ear beside the task.</summary>
    public void SayAgain() => voice.Say();

    void OnCloseModal()
    {
        if (!Active) return;
        Active = false;
        m_onCloseModalClicked?.Invoke();
    }
}
