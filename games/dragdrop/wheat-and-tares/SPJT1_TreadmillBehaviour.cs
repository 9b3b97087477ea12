namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>In the last half minute the belt brings everything twice as fast, and the music hurries too.</summary>
public sealed class SPJT1_TreadmillBehaviour(Belt belt) : Component
{
    readonly AudioClip hurried = Sounds.Music("happy-walk", new Dress(Shift: 5, Pace: 1.26, Lead: "clarinet"));

    bool m_changeSpeed;

    protected override void OnFrame()
    {
        if (m_changeSpeed || SPJT1_HudController.Found?.GetAccelerate() != true || !SPJT1_GameController.IsPlaying) return;
        m_changeSpeed = true;
        belt.Haste = 2;
        AudioController.Instance.Play(hurried, AudioController.SoundType.Music, 0.4f);
    }
}
