using Kelmo.Films;
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// A card with an answer. It is said when the child's token is over it or a finger taps it, which brings the token too. Each token that lands on it takes the
/// next place along its upper edge.
/// </summary>
sealed class MRC2_AnswerHolder(EventDispatcher events) : Component
{
    public const float Width = 300, Height = 180;

    const float Quick = 0.1f, Flight = 0.35f, Far = 150, Wider = 1.04f, Widest = 1.12f, Room = 270, PictureWidth = 230, PictureHeight = 118;

    readonly Label m_description = new("", new TextStyle(31, Cocoa, Weight.SemiBold) { Width = Room, Height = 44, Lines = 1 });
    readonly Image m_image = new();
    readonly AudioClip m_onSelectAudio = Sounds.Effect("fits");
    readonly SpokenText voice = new();

    readonly SceneObject sign = new("Sign", at: (Width / 2 - 16, Height / 2 - 12), active: false) { new PopIn(seconds: 0.3f) };
    readonly Image verdict = new(Ui.Right);

    int m_slotIndex;
    bool m_hovered, m_isDragging, isChosen;

    /// <summary>From the middle of the card: on its upper edge, where the picture stays free and a token still counts as lying on it.</summary>
    public IReadOnlyList<Vector2> m_tokenSlots { get; } = [new(-110, 86), new(-36, 86), new(38, 86)];

    public bool IsCorrect { get; private set; }

    /// <summary>Where in the world the next token lands.</summary>
    public Vector2 NextSlot
    {
        get
        {
            m_onSelectAudio.Play();
            World.Current.Log.Write($"next slot: {m_slotIndex}");
            return Object.Position + m_tokenSlots[m_slotIndex++];
        }
    }

    public void SetAnswer(Answer answer, bool correct)
    {
        IsCorrect = correct;
        voice.Hush();
        Picture shown = Wardrobe.Head(answer.Drawn!.Now) ?? answer.Picture!;
        (float wide, float high) = (shown.Bounds.Width, shown.Bounds.Height);
        m_image.Picture = Ui.Centred(shown, MathF.Max(wide, high) * MathF.Min(PictureWidth / wide, PictureHeight / high));
        m_description.Text = answer.Text.Now;
    }

    public void Say()
    {
        voice.Text = m_description.Text;
        m_image.Object.PunchPosition(new(0, 14), 0.4f, vibrato: 4);
    }

    /// <summary>It is over: everybody sees which one was right, and whether the child's was wrong.</summary>
    public void Reveal()
    {
        verdict.Picture = IsCorrect ? Ui.Right : Ui.Wrong;
        sign.Active = IsCorrect || isChosen;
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

    /// <summary>The child's token was let go over it, or comes from afar because the card was tapped.</summary>
    public void Take(SceneObject token)
    {
        isChosen = true;
        Vector2 slot = NextSlot;
        token.MoveTo(slot, Vector2.Distance(token.Position, slot) > Far ? Flight : Quick);
        events.Emit(new SelectAnswer(IsCorrect));
    }

    protected override void OnCreated()
    {
        Object.Add(
        [
            new SceneObject("Words", at: (0, -60)) { m_description },
            new SceneObject("Picture", at: (0, 20)) { m_image },
            new SceneObject("Voice") { voice },
        ]);
        sign.Add(verdict);
        Object.Add(sign);
        events.Subscribe<QuestionStart>(_ => Begin());
        events.Subscribe<DragBegin>(_ => Drag(true));
        events.Subscribe<DragEnd>(_ => Drag(false));
    }

    void Begin()
    {
        (m_slotIndex, isChosen) = (0, false);
        sign.Active = false;
    }

    void Drag(bool begins)
    {
        m_isDragging = begins;
        if (begins && isChosen)
        {
            isChosen = false;
            m_slotIndex--;                                            // the token's place is free again
        }
        Object.ScaleTo(begins ? Wider : 1, Quick, begins ? Ease.OutBounce : null);
    }
}
