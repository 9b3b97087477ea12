namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Kiro calls for wheat or for weeds, and for something new after each sheaf.</summary>
public sealed class SPJT1_KiroSays(CalledSign sign) : FoundSingleton<SPJT1_KiroSays>
{
    const float Thinks = 0.1f;

    readonly AudioClip call = Sounds.Effect("pop");

    bool m_isTrigo;

    /// <summary>Whether he wants wheat.</summary>
    public bool GetTrigo() => m_isTrigo;

    public void ChangeKiroSpeech()
    {
        call.Play();
        m_isTrigo = Chance.Whole(0, 2) == 0;
        Object.Later(Thinks, () => sign.Call(m_isTrigo ? Pictures.CalledWheat : Pictures.CalledWeeds, Texts.Get(m_isTrigo ? "wheat" : "weeds")));
    }
}
