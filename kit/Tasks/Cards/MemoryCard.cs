namespace Kelmo.Games.Generics;

/// <summary>What a card asks when it is tapped, and whom it tells that it lies face up.</summary>
public interface IMemoryTable
{
    /// <summary>A card is turning up; no other one may begin.</summary>
    bool GetIsFlipping();

    void ChangeFlipping(bool flipping);

    void SetCards(MemoryCard card);
}

/// <summary>A card of a memory game. It lies face down until it is tapped, and for good once its twin is found.</summary>
public abstract class MemoryCard : Component, IClickable
{
    const float Seconds = 0.3f, Rest = 0.1f;

    /// <summary>So long both pictures of a wrong pair can be looked at.</summary>
    const float Remember = 1;

    static readonly Template stars = Bursts.Stars();

    public required Picture m_backSide;
    public Picture? m_frontSide;

    int m_index;
    bool m_flipped, m_finished;
    Vector2 size;
    Animator animator = null!;

    protected abstract IMemoryTable Table { get; }

    public int GetIndex() => m_index;

    /// <summary>The two cards of a pair have the same one.</summary>
    public void SetIndex(int index) => m_index = index;

    public void SetFrontCard(Picture front) => m_frontSide = front;

    /// <summary>It is face up, or on its way there.</summary>
    public bool GetFlipped() => m_flipped;

    public bool GetFinished() => m_finished;

    /// <summary>Found: it shines once, and lies face up for good.</summary>
    public void SetFinish()
    {
        m_finished = true;
        Shine();
    }

    public virtual void FlipCard()
    {
        if (m_flipped || m_finished || Table.GetIsFlipping()) return;
        Table.ChangeFlipping(true);
        m_flipped = true;
        Turn("Card_flip");
        Object.Find<AudioSource>()?.Play();
    }

    public void UnflipCard()
    {
        m_flipped = false;
        Turn("Card_unflip");
    }

    /// <summary>Turned up by the game itself, and found.</summary>
    public void FlipCardExtra()
    {
        m_finished = true;
        if (m_flipped) Shine();
        else
        {
            m_flipped = true;
            Turn("CardFlip");                                         // shines when it lies
        }
    }

    public virtual void ChangeToFrontSide() => Get<Image>().Picture = m_frontSide;

    public void ChangeToBackSide() => Get<Image>().Picture = m_backSide;

    /// <summary>It lies face up now.</summary>
    public void StopAnimation()
    {
        animator.Speed = 0;
        if (m_finished)
        {
            Shine();
            return;
        }
        Table.ChangeFlipping(false);
        Table.SetCards(this);
    }

    public void StopUnflip() => animator.Speed = 0;

    void IClickable.OnClick(Pointer pointer) => FlipCard();

    protected override void OnCreated()
    {
        size = Object.Scale;
        Object.Add(animator = new Animator
        {
            { "Card_flip", TurnUp() },
            { "CardFlip", TurnUp() },
            { "Card_unflip", new Motion(Remember + Seconds, TurnDown).At(Remember + Seconds / 2, ChangeToBackSide).AtEnd(StopUnflip) },
        });
        animator.Speed = 0;                                           // rests until it is turned
    }

    void Shine()
    {
        Object.PunchScale(new Vector2(0.14f), 0.6f, vibrato: 4);
        stars.Copy(Object);
    }

    void Turn(string state)
    {
        animator.Speed = 1;
        animator.Play(state);
    }

    Motion TurnUp() => new Motion(Seconds + Rest, (_, t) => Lean(t * (Seconds + Rest) / Seconds)).At(Seconds / 2, ChangeToFrontSide).AtEnd(StopAnimation);

    void TurnDown(SceneObject card, float t)
    {
        float time = t * (Remember + Seconds);
        card.Angle = time < 0.4f ? 4 * MathF.Sin(time / 0.4f * 2 * MathF.Tau) : 0;      // no, these two are different
        Lean((time - Remember) / Seconds);
    }

    void Lean(float t) => TurningCard.Lean(Object, size, t);
}
