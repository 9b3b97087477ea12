using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// An answer that somebody on the bench holds up. Whoever holds it also says it, when the child's token is over it or a finger
/// taps it. Each token that lands on it takes the next place along its lower edge.
/// </summary>
sealed class MRC2_AnswerHolder(EventDispatcher events, FigureView holder) : Component
{
    public const float Width = 226, Height = 168;

    const float Quick = 0.1f, Wider = 1.2f, Widest = 1.3f, Room = 182, PictureHeight = 106;

    readonly Label m_description = new("", new TextStyle(34, Cocoa, Weight.SemiBold));
    readonly Image m_image = new();
    readonly AudioClip m_onSelectAudio = Sounds.Effect("fits");
    readonly SpokenText voice = new();

    readonly SceneObject sign = new("Sign", at: (Width / 2 - 16, Height / 2 - 12), active: false) { new PopIn(seconds: 0.3f), new Image(Ui.Right) };

    int m_slotIndex;
    bool m_hovered, m_isDragging;

    /// <summary>From the middle of the card.</summary>
    public IReadOnlyList<Vector2> m_tokenSlots { get; } = [new(-68, -96), new(0, -96), new(68, -96)];

    public bool IsCorrect { get; private set; }

    /// <summary>Where in the world the next token lands. Whoever lays the token down again and again begins anew with the first place.</summary>
    public Vector2 NextSlot
    {
        get
        {
            m_onSelectAudio.Play();
            World.Current.Log.Write($"next slot: {m_slotIndex}");
            return Object.Position + m_tokenSlots[m_slotIndex++ % m_tokenSlots.Count];
        }
    }

    /// <param name="letters">The same size for all answers to a question.</param>
    public void SetAnswer(Answer answer, bool correct, float letters)
    {
        IsCorrect = correct;
        voice.Hush();
        m_image.Picture = answer.Picture is null ? null : Ui.Centred(answer.Picture, PictureHeight);
        m_description.Style = m_description.Style with { Size = answer.Picture is null ? letters : 28, Width = Room, Height = answer.Picture is null ? Height - 44 : 34 };
        m_description.Object.Y = answer.Picture is null ? 6 : -50;
        m_description.Text = answer.Text.Now;
    }

    public void Say()
    {
        voice.Text = m_description.Text;
        holder.Object.PunchPosition(new(0, 14), 0.4f, vibrato: 4);
    }

    /// <summary>It is over: everybody sees which one was right.</summary>
    public void Reveal()
    {
        if (!IsCorrect) return;
        sign.Active = true;
        holder.Do(Gesture.Cheer);
    }

    /// <summary>The child's token has come over it, or has left it.</summary>
    public void Hover(bool isOver)
    {
        if (m_hovered == isOver) return;
        m_hovered = isOver;
        if (isOver)
        {
            events.Emit(new BeginHoveringAnswer());
            Say();
        }
        else events.Emit(new EndHoveringAnswer());
        Object.Order = isOver ? 1 : 0;                                // in front of the cards beside it
        if (m_isDragging) Object.ScaleTo(isOver ? Widest : Wider, Quick);
    }

    /// <summary>The child's token was let go over it.</summary>
    public void Take(SceneObject token)
    {
        token.MoveTo(NextSlot, Quick);
        events.Emit(new SelectAnswer(IsCorrect));
    }

    protected override void OnCreated()
    {
        holder.TalksWhile = () => voice.IsSpeaking;
        Object.Add([new SceneObject("Words") { m_description }, new SceneObject("Picture", at: (0, 20)) { m_image }, new SceneObject("Voice") { voice }]);
        Object.Add(sign);
        events.Subscribe<QuestionStart>(_ => Begin());
        events.Subscribe<DragBegin>(_ => Drag(true));
        events.Subscribe<DragEnd>(_ => Drag(false));
    }

    void Begin()
    {
        m_slotIndex = 0;
        sign.Active = false;
        holder.Do(Gesture.Idle);
    }

    void Drag(bool begins)
    {
        m_isDragging = begins;
        Object.ScaleTo(begins ? Wider : 1, Quick, begins ? Ease.OutBounce : null);
    }
}
