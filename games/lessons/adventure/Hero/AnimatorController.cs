namespace Brotevo;

/// <summary>Tells the animator how Kiro moves.</summary>
public sealed class AnimatorController : Component
{
    Animator m_animator = null!;
    KiroController m_kiroController = null!;

    protected override void OnFirstFrame()
    {
        m_animator = Get<Animator>();
        m_kiroController = Object.FindAbove<KiroController>()!;
    }

    protected override void OnFrame()
    {
        m_animator.SetFloat("VelH", MathF.Abs(m_kiroController.DeltaPosition.X));
        m_animator.SetFloat("VelV", m_kiroController.DeltaPosition.Y);
        if (!m_kiroController.OnSwimming) m_animator.SetBool("grounded", m_kiroController.m_grounded);
        if (m_kiroController.OnCipo)
        {
            m_kiroController.OnCipo = false;
            m_animator.SetTrigger("OnCipo");
        }
        m_animator.SetBool("onLadder", m_kiroController.OnLadder);
        m_animator.SetBool("OnSwimming", m_kiroController.OnSwimming);
    }
}
