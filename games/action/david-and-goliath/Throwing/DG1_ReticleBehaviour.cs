namespace Kelmo.Games.DaviEGolias;

/// <summary>A ring that glides from jar to jar without a rest. Its button throws a stone to where it is.</summary>
public sealed class DG1_ReticleBehaviour : Component, IContactListener
{
    const float RightOver = 86;

    /// <summary>Seconds until it sets off.</summary>
    const float Rests = 1;

    /// <summary>Jars to glide to while they can be seen.</summary>
    public required List<SceneObject> targets;

    /// <summary>Seconds from one jar to the next.</summary>
    public required float speed;

    public required Template bullet;
    public required SceneObject bulletParent;
    public AudioClip? wrongSound, rightSound;

    readonly List<SceneObject> touched = [];
    int lastTarget;
    double loaded;

    public bool reticleOverTarget => targetTriggered is not null;

    /// <summary>The jar under the ring; of two that stand close together the nearer one. One that was hit in this very frame is no jar any more.</summary>
    public SceneObject? targetTriggered => touched.Where(jar => jar.Active).MinBy(jar => Vector2.Distance(jar.WorldPosition, Object.WorldPosition));

    /// <summary>Right over a jar that may be hit. A stone still hits a little later, since fingers are slower than eyes.</summary>
    public bool IsRightOver =>
        IsOnJar && targetTriggered is SceneObject jar && jar.Find<Peep>() is { IsLeaving: false }
        && Vector2.Distance(jar.WorldPosition, Object.WorldPosition) < RightOver;

    /// <summary>On something that may be hit.</summary>
    public bool IsOnJar => targetTriggered?.Find<DG1_TargetInfos>() is { isBlue: false };

    static DG1_GameManager Game => DG1_GameManager.instance;

    public void StartReticle()
    {
        loaded = Time.Now + Rests;                                    // the card's button lay over this one: its second tap is no throw
        Run(Glide());
    }

    public void FireBullet()
    {
        if (!Game.GetGameState()) return;
        SceneObject? target = targetTriggered;
        bool isRight = IsOnJar;
        if (!isRight && Time.Now < loaded) return;                    // a double tap is one throw, not a throw and a mistake
        loaded = Time.Now + Sling.LoadSeconds;
        Shot.Throw(bullet, bulletParent, Object.WorldPosition, isRight ? rightSound : wrongSound, target);
        if (target is not null) target.Active = false;
        if (isRight) DG1_UIController.instance.MakePoint();
        else DG1_UIController.instance.LoseLife();
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<DG1_TargetInfos>() is not null) touched.Add(other.Object.Parent!);
    }

    public void OnContactEnd(Collider other) => touched.Remove(other.Object.Parent!);

    IEnumerator<Wait> Glide()
    {
        yield return Wait.Seconds(Rests);
        while (Game.GetGameState())
        {
            if (targets.Where((target, i) => i != lastTarget && target.Active).Any())
            {
                lastTarget = DrawTarget();
                yield return Object.MoveTo(targets[lastTarget].WorldPosition, speed, Ease.Linear);
            }
            else yield return Wait.Frame;
        }
    }

    int DrawTarget()
    {
        while (true)
        {
            int target = Chance.Whole(0, targets.Count);
            if (target == lastTarget) World.Current.Log.Write("Não pode esse último não");
            else if (!targets[target].Active) World.Current.Log.Write("Não pode esse desativo não");
            else return target;
        }
    }
}
