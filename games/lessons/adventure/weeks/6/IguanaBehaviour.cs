/*
 * Runs an endless loop that flicks the tongue at once and then after each pause, while a contact
 * with the player sets off the snap and its sound.
 */
namespace Brotevo;

/// <summary>Flicks its tongue now and then, and snaps when Kiro comes near. It does nothing to him.</summary>
public sealed class IguanaBehaviour : Component, IContactListener
{
    public float TimeBetweenTongueAnim = 2;

    public AudioClip? m_attackAudio, m_idleAudio;

    Animator m_animator = null!;

    public void PlayClip(AudioClip? clip)
    {
        if (clip is not null) AudioController.Instance.Play(clip, AudioController.SoundType.SoundEffect2D);
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        m_animator.SetTrigger("DoAttack");
        PlayClip(m_attackAudio);
    }

    protected override void OnCreated()
    {
        // Must come before Flick, which sets a trigger on the animator in its first step.
        m_animator = Get<Animator>();
        Run(Flick());
    }

    IEnumerator<Wait> Flick()
    {
        while (true)
        {
            m_animator.SetTrigger("DoTongue");
            PlayClip(m_idleAudio);
            yield return Wait.Seconds(TimeBetweenTongueAnim);
        }
    }
}
