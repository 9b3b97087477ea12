namespace Brotevo;

/// <summary>What can be seen and pressed in the laboratory.</summary>
public sealed class LaboratoryUIHolder : Component
{
    /// <summary>What the doctor says before the level, and after it.</summary>
    public required Label m_dialogText, m_dialogTextFinal;

    public required Button m_nextDialogButton;

    /// <summary>The title picture, which waits for a first touch.</summary>
    public required SceneObject m_brotevoImage;

    /// <summary>Kiro leaps through the gate. It tells its end through a <see cref="GenericEventTrigger"/>.</summary>
    public required SceneObject m_kiroAnimation;

    public required Label m_weekText, m_levelText;

    /// <summary>The glass of the gate, which leads into the level.</summary>
    public required Button m_glassClick;
}
