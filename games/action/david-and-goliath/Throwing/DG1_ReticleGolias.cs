namespace Kelmo.Games.DaviEGolias;

/// <summary>
/// The ring that looks for Goliath: it sweeps from side to side, and the sides come closer to his way. Who waits, hits.
/// </summary>
public sealed class DG1_ReticleGolias : Component, IContactListener
{
    const float Seconds = 30, SlowsDownAfter = 15, HalfWidth = 110, CardSeconds = 0.6f;

    /// <summary>From this size on he is near: before, the ring would be off him again until a finger is down.</summary>
    const float Near = 0.7f;

    /// <summary>Up to this size he is far off, and whoever throws without looking misses him. Later that might win, and to wait is right.</summary>
    const float Far = 0.5f;

    /// <summary>Seconds that the stone of a child who is led still meets him after the ring has gone on: it shines only briefly, and a small finger comes late.</summary>
    const float Late = 0.4f;

    /// <summary>The ends of the sweep, and where they go.</summary>
    public required SceneObject leftReticle, rightReticle, endLeftReticle, endRightReticle;

    public required Template bullet;
    public required SceneObject bulletParent;
    public AudioClip? wrongSound, rightSound;

    /// <summary>Seconds of one sweep.</summary>
    public float speed = 0.5f;

    /// <summary>Of the ring, when he stands before David.</summary>
    public required float size;

    bool side;
    double loaded, first, shone = double.MinValue;

    public static DG1_ReticleGolias instance => Scenes.Find<DG1_ReticleGolias>()!;

    public bool reticleOverTarget { get; private set; }

    public bool IsFar => Object.Scale.X < Far * size;

    /// <summary>Right over him, and he is near enough.</summary>
    public bool IsRightOver =>
        reticleOverTarget && DG1_GoliasController.instance.Object is SceneObject he
        && he.Scale.X > Near && MathF.Abs(he.X - Object.X) < HalfWidth * he.Scale.X;

    static DG1_GameManager Game => DG1_GameManager.instance;

    public void StartReticle()
    {
        first = Time.Now + CardSeconds;
        Run(Sweep());
        rightReticle.MoveTo(endRightReticle.WorldPosition, Seconds, Ease.Linear);
        leftReticle.MoveTo(endLeftReticle.WorldPosition, Seconds, Ease.Linear);
        Object.Later(SlowsDownAfter, () => speed = 1);
    }

    public void FireBullet()
    {
        if (!Game.GetGameState() || Time.Now < first) return;         // so soon it is a second tap on the card
        bool isRight = reticleOverTarget || (Led.Now && Time.Now < shone + Late);
        if (!isRight && Time.Now < loaded) return;                    // a double tap is one throw
        loaded = Time.Now + Sling.LoadSeconds;
        Shot.Throw(bullet, bulletParent, Object.WorldPosition, isRight ? rightSound : wrongSound,
            isRight ? DG1_GoliasController.instance.Object.Child("Helmet") : null);
        if (isRight)
        {
            DG1_GoliasController.instance.KillGolias();
            Object.FadeTo(0, 0.5f);
        }
        else DG1_UIController.instance.LoseLife();
    }

    public void OnContactBegin(Collider other) => reticleOverTarget |= IsGoliath(other);

    public void OnContactEnd(Collider other) => reticleOverTarget &= !IsGoliath(other);

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.C)) StartReticle();
        if (IsRightOver) shone = Time.Now;
        if (Game.GetGameState()) Object.Scale = DG1_GoliasController.instance.Object.Scale * size;
    }

    IEnumerator<Wait> Sweep()
    {
        while (Game.GetGameState())
        {
            SceneObject end = side ? rightReticle : leftReticle;
            side = !side;
            yield return Object.MoveTo(end.WorldPosition, speed, Ease.Linear);
        }
    }

    static bool IsGoliath(Collider other) => other.Object.FindAbove<DG1_GoliasController>() is not null;
}
