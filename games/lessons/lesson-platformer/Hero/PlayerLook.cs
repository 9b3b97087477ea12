using Managers;

namespace PlayerScripts;

/// <summary>Shows what Kiro does. After a fall he sits beside his lamp until the child wants to go on.</summary>
sealed class PlayerLook(FigureView body) : Component
{
    public static readonly Figure Kiro = Cast.Kiro with { Wear = Wear.Armour, Head = Head.Helmet };

    public static readonly Gesture[] Moves = [Gesture.Run, Gesture.Jump, Gesture.Fall, Gesture.Throw, Gesture.Sit];

    const float ThrowSeconds = 0.3f, RestSeconds = 1.2f, FlickerSeconds = 0.1f;

    PlayerCollider kiro = null!;
    bool isResting;
    double seen = -10;

    protected override void OnFirstFrame() => kiro = Object.FindAbove<PlayerCollider>()!;

    protected override void OnFrame()
    {
        Object.Alpha = kiro.isDead ? 0 : kiro.recentDamaged && Time.Now % (2 * FlickerSeconds) < FlickerSeconds ? 0.4f : 1;
        body.FacesLeft = kiro.isFlipped;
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
            isResting = kiro.SinceReturn < RestSeconds && (isResting || kiro.SinceReturn < 0.1f) && kiro.horizontalAxis == 0 && kiro.grounded;
            if (isResting) return Gesture.Sit;
            if (kiro.isDefending) return Gesture.Guard;
            if (!kiro.grounded) return kiro.Get<Body>().Velocity.Y > 0 ? Gesture.Jump : Gesture.Fall;
            return kiro.isMoving ? Gesture.Run : Gesture.Idle;
        }
    }
}
