using Kelmo.Games.LessonPlatformer;
using Managers;
using ObjectPool;
using Settings.Player;

namespace PlayerScripts;

/// <summary>Kiro's hearts, and his way back to the last lamp. Nobody loses a lesson.</summary>
public abstract class PlayerBase : Component
{
    protected Body myRigidbody = null!;
    protected BoxCollider myCollider = null!;
    protected CheckPoint? lamp;

    /// <summary>As a light he flies back to his lamp. From farther away it gets dark for a moment: whole screens that rush by would flash.</summary>
    const float GoingBackSeconds = 0.65f, Near = 7, DarkSeconds = 0.3f;

    double sparedUntil;

    public PlayerAttributes myAttributes { get; init; } = new();

    public int currentHealth { get; private set; }

    /// <summary>Stands still and sees nobody until the lesson starts.</summary>
    public bool gameStarted { get; private set; }

    public bool isDead { get; private set; }

    /// <summary>He has come through the gate.</summary>
    public bool IsLeaving { get; private set; }

    public bool attacking { get; protected set; }

    public bool isDefending { get; protected set; }

    /// <summary>Looks to the left.</summary>
    public bool isFlipped { get; protected set; }

    /// <summary>Where he comes back to.</summary>
    public Vector2 checkPointPos { get; protected set; }

    /// <summary>Seconds since he has come back to his lamp.</summary>
    public float SinceReturn { get; private set; } = float.MaxValue;

    /// <summary>Has just been hit, and is spared for a moment.</summary>
    public bool recentDamaged => Time.Now < sparedUntil;

    public bool CanAct => gameStarted && !attacking && !isDead;

    /// <summary>Told what took a heart.</summary>
    public Action<SceneObject>? OnHurt { get; set; }

    public virtual void StartGame() => gameStarted = true;

    /// <summary>Whether something that comes back after a fall lies beyond his last lamp.</summary>
    public bool CompareCheckPoint(int Id) => (lamp?.checkPointId ?? 0) < Id;

    /// <summary>He fades in the gate's light, and nothing happens to him any more.</summary>
    public void Leave() => IsLeaving = true;

    public void StopAllMovement() => myRigidbody.Velocity = default;

    /// <summary>Something hits him. While he is spared, behind his shield or gone it doesn't count.</summary>
    /// <param name="by">Shakes for a moment, so that one sees what it was.</param>
    public void StartDamage(SceneObject by)
    {
        if (recentDamaged || isDead || isDefending || IsLeaving) return;
        sparedUntil = Time.Now + myAttributes.kiroFlashAnimTime;
        currentHealth--;
        OnHurt?.Invoke(by);
        if (currentHealth <= 0) StartDeath(false);
        else BT_AudioHandler.Play(BT_AudioHandler.Death, SecondaryAudioSource: true);            // a lost heart sounds the same, whatever took it
    }

    public virtual void StartDeath(bool byWater)
    {
        if (!isDead && !IsLeaving) Die(byWater);
    }

    protected virtual void Die(bool byWater)
    {
        myCollider.Enabled = false;
        StopAllMovement();
        myRigidbody.Moved = Moved.ByHand;
        (isDead, isDefending, currentHealth, sparedUntil) = (true, false, 0, 0);
        BT_AudioHandler.Play(BT_AudioHandler.Death, SecondaryAudioSource: true);
        ObjectPooler.instance?.SpawnFromPool(byWater ? "Splash Kill" : "Smoke Kill", Object.WorldPosition);
        LessonEvents.PlayerDied.Raise();
        Led.Loses();
        Object.Later(myAttributes.kiroFadeAnimTime - GoingBackSeconds, GoBack);
    }

    /// <summary>The view goes along.</summary>
    void GoBack()
    {
        if (Vector2.Distance(Object.WorldPosition, checkPointPos) < Near)
        {
            Object.MoveTo(checkPointPos, GoingBackSeconds, Ease.InOutQuad).Then(ReturnToLastCheckPoint);
            return;
        }
        var dark = new Cover(colour: Cocoa) { Deaf = true };          // an arrow that is held goes on being held
        Scenes.Active.Add(new Canvas { dark });
        dark.FadeTo(1, DarkSeconds).Then(() =>
        {
            Object.WorldPosition = checkPointPos;
            dark.FadeTo(0, GoingBackSeconds - DarkSeconds).Then(() =>
            {
                dark.Parent!.Destroy();
                ReturnToLastCheckPoint();
            });
        });
    }

    public void ReturnToLastCheckPoint()
    {
        if (lamp.Alive()) lamp.Flare();
        Object.WorldPosition = checkPointPos;
        myCollider.Enabled = true;
        myRigidbody.Moved = Moved.ByForces;
        StopAllMovement();
        (isDead, isFlipped, currentHealth, SinceReturn) = (false, false, myAttributes.maxHealth, 0);
    }

    protected override void OnCreated()
    {
        (myRigidbody, myCollider) = (Get<Body>(), Get<BoxCollider>());
        checkPointPos = Object.WorldPosition;
        currentHealth = myAttributes.maxHealth;
    }

    protected override void OnFrame() => SinceReturn += Time.Delta;
}
