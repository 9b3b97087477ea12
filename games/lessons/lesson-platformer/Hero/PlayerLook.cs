using Kelmo.Games.LessonPlatformer;
using Npc;

namespace PlayerScripts;

/// <summary>Shows what Kiro does. After a fall he sits beside his lamp, his helmet over one eye, until the child wants to go on.</summary>
/// <param name="fallen">Seen in place of him meanwhile.</param>
/// <param name="goingBack">From his fall until he is back at his lamp.</param>
sealed class PlayerLook(FigureView body, SceneObject fallen, SceneObject goingBack) : Component
{
    public static readonly Figure Kiro = Cast.Kiro with { Wear = Wear.Armour, Head = Head.Helmet };

    /// <summary>Hit, he runs on, but not with a smile.</summary>
    static readonly Gesture runsHurt = Gesture.Run with { Mood = Mood.Surprised };

    public static readonly Gesture[] Moves = [Gesture.Run, Gesture.Jump, Gesture.Fall, Gesture.Throw, Gesture.Sorry, runsHurt];

    const float ThrowSeconds = 0.3f, FlickerSeconds = 0.1f;

    PlayerCollider kiro = null!;
    bool isResting;
    double seen;
    float left;

    /// <summary>Not in front of his lamp.</summary>
    public static SceneObject Fallen() => new("Fallen", at: (-56, 0), active: false)
    {
        new Person(Kiro with { HatHasSlipped = true }, gesture: Gesture.Sit, facesLeft: false),
    };

    /// <summary>Small, within a light.</summary>
    public static SceneObject GoingBack() => new("Going back", at: (0, 1), scale: Looks.Pixel, active: false, order: 20)
    {
        new Prop(Looks.Bubble),
        new SceneObject("Within") { new Person(Kiro with { HatHasSlipped = true }, at: (0, -66), scale: 0.9f, Gesture.Sit) },
    };

    protected override void OnFirstFrame()
    {
        kiro = Object.FindAbove<PlayerCollider>()!;
        seen = kiro.LastShot;
    }

    protected override void OnFrame()
    {
        const float LeavesInSeconds = 0.8f;
        if (kiro.IsLeaving) left = Smooth.Towards(left, 1, Time.Delta / LeavesInSeconds);
        Object.Alpha = kiro.isDead ? 0 : kiro.IsLeaving ? 1 - left : kiro.recentDamaged && Time.Now % (2 * FlickerSeconds) < FlickerSeconds ? 0.4f : 1;
        goingBack.Active = kiro.isDead;
        body.FacesLeft = kiro.isFlipped;
        bool wantsToRest = kiro.horizontalAxis == 0 && kiro.grounded && !kiro.isDefending && kiro.LastShot == seen;
        isResting = wantsToRest && (isResting || kiro.SinceReturn < 0.1f);
        if (fallen.Active != isResting) (fallen.Active, body.Object.Active) = (isResting, !isResting);
        if (kiro.LastShot > seen)
        {
            seen = kiro.LastShot;
            body.Do(Gesture.Throw);
        }
        else if (Time.Now - kiro.LastShot > ThrowSeconds) body.Do(Now);
    }

    Gesture Now
    {
        get
        {
            if (kiro.isDefending) return Gesture.Guard;
            if (!kiro.grounded) return kiro.Get<Body>().Velocity.Y > 0 ? Gesture.Jump : Gesture.Fall;
            if (kiro.isMoving) return kiro.recentDamaged ? runsHurt : Gesture.Run;
            return kiro.recentDamaged || NpcDialogue.instance?.IsSad == true ? Gesture.Sorry : Gesture.Idle;
        }
    }
}
