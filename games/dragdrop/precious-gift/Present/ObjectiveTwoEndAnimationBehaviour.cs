namespace Kelmo.Games.PreciosoPresente;

/// <summary>The ribbons come, the child pulls them off, and the present opens.</summary>
public sealed class ObjectiveTwoEndAnimationBehaviour : Component
{
    readonly FirstOnly opened = new();

    /// <summary>Switched off until the present is ready.</summary>
    public required Animator m_endAnim;

    public required AnimEventTrigger m_animEvent;
    public required List<FitaBehaviour> m_fitas;
    public required List<SceneObject> m_objectsToDisableOnEnd;
    public required SceneObject m_hud;
    public AudioClip? m_puxandoFita, m_estrelaEstourando;

    public void DoEndAnimation()
    {
        m_hud.Active = false;
        m_endAnim.Enabled = true;
    }

    protected override void OnFirstFrame()
    {
        m_animEvent.callback = OnFinishAnimation;
        foreach (FitaBehaviour ribbon in m_fitas) ribbon.OnClickCallback = OnFitaClicked;
    }

    void OnFinishAnimation() => ObjectiveModalManager.Show(ObjectiveModalManager.ModalsType.ObjectiveTwoCompleted, () =>
    {
        foreach (FitaBehaviour ribbon in m_fitas) ribbon.CanClick = true;
        // A hand was pointing at the bow.
        if (Input.Pointer.WentDown) m_fitas.LastOrDefault(ribbon => Input.Pointer.Under.Contains(ribbon.Object))?.Click();
    });

    void OnFitaClicked()
    {
        m_puxandoFita.Play();
        if (m_fitas.Exists(ribbon => !ribbon.IsAlreadyAnimated) || !opened.Take()) return;       // a quick second tap opens nothing twice
        m_estrelaEstourando.Play();
        foreach (SceneObject it in m_objectsToDisableOnEnd) it.Active = false;
        FinalSceneManager.Show();
    }
}
