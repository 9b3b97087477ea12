namespace Dravon.Mechanics;

/// <summary>One of several things that change places: tap one, then another.</summary>
public class PositionSwapper : Component
{
    /// <summary>Of a jump, in a world that is ten units high.</summary>
    const float JumpHeight = 3, HalfWorld = 5;

    public required PositionSwapGroup group;

    /// <summary>Of the things that it may change places with; empty, it may with all.</summary>
    public List<string> validSwapTags = [];

    /// <summary>How many places before and behind it the other may stand; (0, 0) sets no limit.</summary>
    public Vector2 siblingSwapRange;

    /// <summary>Seconds.</summary>
    public float TransitionDelay, TransitionDuration;

    public Easing TransitionEasing = Ease.Linear;

    /// <summary>Gets what marks the place it must go to. Left out, it glides there.</summary>
    public Action<SceneObject>? swapAction;

    public Action? endSwap;

    Vector2 startPosition;
    float startRotation;
    int startIndex = -1;

    public bool InTransition { get; private set; }

    /// <summary>Luck doesn't choose it.</summary>
    public bool Locked { get; set; }

    public virtual void SwapButtonClicked()
    {
        if (group.Enabled && !InTransition) SelectSwap();
    }

    public void SelectSwap()
    {
        if (group.positions.Contains(this)) group.SwapPosition(this);
    }

    public virtual bool VerifySwapWith(PositionSwapper other)
    {
        if (validSwapTags.Count > 0 && !validSwapTags.Contains(other.Object.Tag)) return false;
        int apart = other.Object.Index - Object.Index;
        return siblingSwapRange == default || (siblingSwapRange.X <= apart && apart <= siblingSwapRange.Y);
    }

    public void SwapTo(SceneObject t) => Go(t, Object.MoveTo(t.WorldPosition, TransitionDuration, TransitionEasing));

    public void JumpTo(SceneObject t) =>
        Go(t, Object.JumpTo(t.WorldPosition, JumpHeight * Camera.HalfHeight / HalfWorld, TransitionDuration, TransitionEasing));

    /// <summary>Back to where it stood at first. Whatever moves in the game comes to its end.</summary>
    public void ResetPosition()
    {
        Tweens.FinishAll();
        if (startIndex >= 0) Object.Index = startIndex;
        (Object.WorldPosition, Object.Angle) = (startPosition, startRotation);
    }

    protected override void OnCreated() => swapAction ??= SwapTo;

    protected override void OnFirstFrame() => (startPosition, startRotation, startIndex) = (Object.WorldPosition, Object.Angle, Object.Index);

    void Go(SceneObject t, Tween way)
    {
        InTransition = true;
        Object.TurnTo(t.Angle, TransitionDuration, TransitionEasing).After(TransitionDelay);
        way.After(TransitionDelay).Then(() =>
        {
            InTransition = false;
            endSwap?.Invoke();
        });
    }
}
