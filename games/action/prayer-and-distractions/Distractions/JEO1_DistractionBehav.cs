namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>
/// Something that wants to play: a toy, whose empty place is seen while it is away, or a thought in its bubble, which is one
/// of three sweet things each time. A tap sends it out of the room.
/// </summary>
public sealed class JEO1_DistractionBehav : Component
{
    readonly AudioClip comes = Sounds.Effect("pop"), goes = Sounds.Effect("harp-down");

    bool m_once;

    /// <summary>Its empty place, or the bubble of a thought.</summary>
    public required SceneObject m_renderer;

    /// <summary>What is seen while it disturbs; a thought has three to choose from.</summary>
    public required SceneObject[] m_looks;

    public bool m_isThought;

    /// <summary>Who disturbed, tiptoeing out: one for each look, in the same order.</summary>
    public required Template[] m_leaving;

    public required Door m_door;

    public bool m_isDistracting { get; private set; }

    public SceneObject m_highlight { get; private set; } = null!;

    public void ActivateDistraction()
    {
        m_isDistracting = true;
        comes.Play(0.5f);
    }

    /// <summary>The child has tapped it.</summary>
    public void DeactivateDistraction()
    {
        if (!m_isDistracting || !JEO1_GameController.instance.IsPlaying) return;
        goes.Play(0.4f);
        m_door.LetOut(m_leaving[Array.IndexOf(m_looks, m_highlight)].Copy(at: m_highlight.WorldPosition));
        m_isDistracting = m_once = false;
        Show();
        JEO1_GameController.instance.SubtractBonus(this);
    }

    protected override void OnCreated()
    {
        m_highlight = m_looks[0];
        Show();
    }

    protected override void OnFrame() => Show();

    void Show()
    {
        if (m_isDistracting && m_isThought && !m_once)
        {
            m_once = true;
            m_highlight = m_looks.GetRandomItem();
        }
        m_renderer.Active = m_isThought == m_isDistracting;
        foreach (SceneObject look in m_looks) look.Active = m_isDistracting && look == m_highlight;
    }
}
