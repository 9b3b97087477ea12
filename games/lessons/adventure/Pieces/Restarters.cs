using TransformaAguaEmVinho;

namespace Brotevo;

/// <summary>Deep water and other abysses: Kiro is carried back to where he stood safely.</summary>
public sealed class CliffRestarter : Component, IContactListener
{
    const float FadeSeconds = 0.1f, Wait = 1;

    public required SceneObject RestartPoint;

    public Template? WaterSplash;

    public AudioClip? WaterSplashSound;

    /// <summary>Who steps there is carried back.</summary>
    public static bool IsAt(Vector2 place) => Colliders.AllAt(place).Any(it => it.Object.Find<CliffRestarter>() is not null);

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        KiroController kiro = other.Object.Get<KiroController>();
        if (kiro.IsCarriedBack) return;                               // below a plank two waters meet
        kiro.IsCarriedBack = true;
        SceneObject look = other.Object.Find<FigureView>()!.Object;
        WaterSplashSound.Play();
        look.FadeTo(0, FadeSeconds);
        kiro.m_playerState = KiroController.PlayerStates.Talking;
        WaterSplash?.Copy(at: kiro.Object.WorldPosition);
        Object.Later(Wait, () => AV_TransitionController.Instance.DoIn(() =>
        {
            if (kiro.Object.Alive())
            {
                kiro.StandOn(RestartPoint.WorldPosition);
                look.FadeTo(1, FadeSeconds);
            }
            AV_TransitionController.Instance.DoOut(null);
        }));
    }
}

/// <summary>Something one crashes into: a puff of smoke, and Kiro begins a little earlier again. It swings past who stands.</summary>
public sealed class ObstacleRestarter : Component, IContactListener
{
    const float FadeSeconds = 0.1f, Wait = 0.3f;

    public LayerMask PlayerLayer = LayerMask.Of(Layers.Player);

    public required SceneObject RestartPoint;

    public Template? Smoke;

    public AudioClip? CrashSound;

    public void OnContactBegin(Collider other)
    {
        if (!PlayerLayer.Has(other.Object.Layer)) return;
        KiroController kiro = other.Object.Get<KiroController>();
        if (kiro.Stands) return;
        SceneObject look = other.Object.Find<FigureView>()!.Object;
        look.FadeTo(0, FadeSeconds);
        Smoke?.Copy(at: kiro.Object.WorldPosition);
        kiro.m_velocity = Vector2.Zero;
        CrashSound.Play();
        Object.Later(Wait, () => AV_TransitionController.Instance.DoIn(() =>
        {
            if (kiro.Object.Alive())
            {
                kiro.Object.WorldPosition = RestartPoint.WorldPosition;
                kiro.m_playerState = KiroController.PlayerStates.Free;
            }
            AV_TransitionController.Instance.DoOut(() =>
            {
                if (look.Alive()) look.FadeTo(1, FadeSeconds);
            });
        }));
    }
}
