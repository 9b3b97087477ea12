namespace Kelmo.Games.GiraGira;

/// <summary>What the show says before and after a turn: written, read aloud, and with a picture for those who can’t read.</summary>
public sealed class MessageBox : SceneObject
{
    static readonly Picture Field = Pen.Draw(pen => pen.Mark(Shape.Box(-196, -190, 392, 380, 60), Mix(Sky, Milk, 0.4f)));

    readonly SpokenText voice = new();
    readonly Label words = new("", Ui.Reading(500, 44) with { Height = 270 });
    readonly Image sign = new();
    readonly SceneObject shown = new("Shown", at: (-272, 10));
    readonly PressHere way;
    Action? m_onCloseModalClicked;

    public MessageBox() : base("Message", at: (0, 48), active: false)
    {
        Add(Ui.Dimmed(0.35f));
        Add(new Panel(1000, 520));
        Add(new PopIn(seconds: 0.3f));
        Add(new Prop(Field, at: (-272, 10)));
        Add(new SceneObject("Sign", at: (-272, 10)) { new Sway(3), sign });
        Add(shown);
        Add(new SceneObject("Words", at: (180, 75)) { words });
        Add(new SceneObject("Say again", at: (90, -150)) { voice.Button(50) });
        Add(new SceneObject("Voice") { voice });
        var next = new SceneObject("Next")
        {
            new Beckon(), new RoundButton(Icon.Check, Olive, OnCloseModal, radius: 66) { Key = Key.Enter, OtherKey = Key.Right },
        };
        SceneObject help = WayOn.HandFor(next);
        next.Add(help);
        Add(new SceneObject("On", at: (250, -150)) { next });
        way = help.Find<PressHere>()!;
    }

    /// <summary>What the words are about, in any size.</summary>
    public Picture Sign
    {
        set
        {
            Clear();
            sign.Picture = Ui.Centred(value, 310);
        }
    }

    /// <summary>What is to be done, and how.</summary>
    public SceneObject Example
    {
        set
        {
            Clear();
            shown.Add(value);
            shown.Add(new SceneObject("Rests") { new EachFrame(HideHand) });          // after the hand, which fades by itself
        }
    }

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

    /// <summary>The one in the example rests when the other one shows how it goes on.</summary>
    void HideHand()
    {
        if (way.Shown is not null && shown.Find<PointingHand>() is PointingHand hand) hand.Object.Alpha = 0;
    }

    void Clear()
    {
        sign.Picture = null;
        foreach (SceneObject old in shown.Children.ToArray()) old.Destroy();
    }

    void OnCloseModal()
    {
        if (!Active) return;
        Active = false;
        m_onCloseModalClicked?.Invoke();
    }
}
