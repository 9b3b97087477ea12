using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Where Kiro goes, and when he jumps. Keys say both at once; who has only a mouse can't. So a press on "jump" leads as far as it has to, and
/// while he is helped one that comes too early is kept until the way is free: then it leads there, whatever the finger does meanwhile.
/// It lies on the button to jump.
/// </summary>
sealed class MouseSteering : Component, IPressable
{
    /// <summary>So long a press is kept at most, and so long it is still wanted once it is right: the finger may have gone. So long he runs on.</summary>
    const float Patience = 6.5f, Goes = 0.1f, Runs = 1;

    readonly PlayerCollider kiro;
    readonly SteerCross cross;
    readonly EarlyPress press;
    readonly OneJump one = new();
    JumpPlan plan;
    float from;
    double wentAt = double.MinValue;
    bool isLeading, hasWaited;

    public MouseSteering(PlayerCollider kiro, SteerCross cross)
    {
        (this.kiro, this.cross) = (kiro, cross);
        press = new EarlyPress(Go)
        {
            Until = IsRight,
            For = () => !kiro.grounded ? EarlyPress.JustBefore : PlayerMovement.IsHelped && cross.Way.X == 0 ? Patience : 0,
        };
    }

    /// <summary>-1 to the left, 1 to the right.</summary>
    public float Way => !isLeading ? cross.Way.X : (kiro.Object.X - from) * plan.Side < plan.Far ? plan.Side : 0;

    public bool Jumps => Input.IsByFinger ? IsGoing && kiro.grounded : IsHeld;

    bool IsGoing => Time.Now - wentAt < Goes;

    bool HasArrived => kiro.grounded && Time.Now - wentAt > (plan.RunsOn ? Runs : Goes);

    bool IsHeld => Get<Button>().IsHeld;

    public void OnPress(Pointer pointer)
    {
        hasWaited &= press.IsKept;
        press.Press();
    }

    protected override void OnCreated()
    {
        Object.Add(press);
        Object.Add(one);
    }

    protected override void OnFrame()
    {
        if (kiro is not { gameStarted: true, isDead: false }) return;
        kiro.Journey.Guide.Explore(kiro.Object.WorldPosition);
        if (HasArrived || (cross.Way.X != 0 && !hasWaited)) isLeading = false;
        if (Input.IsByFinger && IsHeld && kiro.grounded && !IsGoing && !press.IsKept && !one.IsEnough) press.Press();
    }

    protected override void OnDisabled() => isLeading = false;

    bool IsRight()
    {
        if (!kiro.grounded) return false;
        plan = JumpPlan.From(kiro.Object.WorldPosition, kiro.isFlipped ? -1 : 1, PlayerMovement.IsHelped, kiro.Journey);
        hasWaited |= plan.Waits && press.IsKept;
        return !plan.Waits;
    }

    void Go()
    {
        if (kiro.grounded) (from, wentAt, isLeading) = (kiro.Object.X, Time.Now, cross.Way.X == 0 || hasWaited);
    }
}
