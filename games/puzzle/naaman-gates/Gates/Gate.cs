namespace Kelmo.Games.HistoriaNaama2;

/// <summary>What the child moves. A right one counts once for its phase.</summary>
public abstract class Gate : Component
{
    /// <summary>Of one that slides by itself.</summary>
    protected const float Speed = 5 * Hill.Unit;

    bool trueOnlyOnce;

    public bool imRightMove;

    /// <summary>It has come to rest where it was moved: what is behind it can come out.</summary>
    public Action? OnMoved;

    /// <summary>It has counted.</summary>
    public bool IsCounted => trueOnlyOnce;

    /// <summary>How a finger takes it to where it is open; nothing for one that is tapped.</summary>
    public virtual Vector2 Way => default;

    /// <summary>Where one takes it.</summary>
    public Vector2 Grip => Object.Child("Handle")!.Find<Image>()!.Middle;

    /// <summary>It can still be moved.</summary>
    public virtual bool CanMove => myFase.IsOn;

    public HN2_BlinkEffect Blink => Object.Find<HN2_BlinkEffect>()!;

    public HN2_FaseManager myFase => Object.FindAbove<HN2_FaseManager>()!;

    protected static HN2_GameManager Game => Scenes.Find<HN2_GameManager>()!;

    /// <summary>Who only taps a gate that slides sees how it wants to go.</summary>
    protected void Beckon(Vector2 way) => Object.Animate(0.5f, t => Object.Nudge = way * (14 * MathF.Sin(t * MathF.PI)));

    /// <summary>Whether it counted now.</summary>
    protected bool Count()
    {
        if (!imRightMove || trueOnlyOnce) return false;
        trueOnlyOnce = true;
        myFase.AddToObstaclesDone();
        return true;
    }
}
