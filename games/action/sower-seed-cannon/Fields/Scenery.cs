namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Shows now and then how far the barrel can be turned.</summary>
public sealed class AimCircleBehavior : Component
{
    const float Fades = 0.55f;

    public float m_startDelay = 1;

    protected override void OnFirstFrame()
    {
        Object.Alpha = 0;
        Run(Blink());
    }

    IEnumerator<Wait> Blink()
    {
        yield return Wait.Seconds(m_startDelay);
        while (true)
        {
            yield return Object.FadeTo(1, Fades);
            yield return Wait.Seconds(2);
            yield return Object.FadeTo(0, Fades);
            yield return Wait.Seconds(1);
        }
    }
}

/// <summary>Pecks now and then, at least every six seconds, and caws.</summary>
public sealed class CrowBehavior : Component
{
    const float Down = -38;

    public AudioClip m_cawClip = Sounds.Effect("raven");

    public bool FacesLeft { get; init; }

    int m_peckTimer;

    protected override void OnFirstFrame()
    {
        Run(Peck());
        Run(Caw());
    }

    IEnumerator<Wait> Peck()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (Chance.Whole(0, 100) >= 10 && ++m_peckTimer <= 5) continue;
            m_peckTimer = 0;
            for (int i = 0; i < 2; i++)
            {
                yield return Object.TurnTo(FacesLeft ? -Down : Down, 0.12f);
                yield return Object.TurnTo(0, 0.14f);
            }
        }
    }

    IEnumerator<Wait> Caw()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(2, 10));
            m_cawClip.Play(0.2f);
        }
    }
}
