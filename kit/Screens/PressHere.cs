using System.Collections;

namespace Kelmo.Games.Generics;

/// <summary>
/// For who can't read: when none of its buttons has been pressed for a while, a hand holds the first one that helps now.
/// <code>new SceneObject("Help") { new PressHere { { up, () => way.Up }, { down, () => way.Down } } }</code>
/// It shows the way around something, never an answer. Before a jump it must be so about 1.2 seconds early, else nobody sees
/// the hand.
/// </summary>
/// <param name="patience">Seconds without a press until the hand comes.</param>
/// <param name="first">The same for its very first time, for what a child should see at once.</param>
public sealed class PressHere(float patience = 1.2f, float? first = null) : Component, IEnumerable
{
    readonly List<(SceneObject Place, Visual? Face, Func<bool> Helps, Func<bool>? IsPressed)> all = [];
    readonly SceneObject hand = new("Hand", active: false)
    {
        new SceneObject("Finger") { new PointingHand(default, new Vector2(0, -1)) { Drags = true } },
    };

    /// <summary>Looking for what helps costs more than the rest of a game, so it is done in every sixth frame only.</summary>
    const int Rest = 6;

    float idle;
    int frames;
    bool isUsed;

    /// <summary>For a page before which the game stands still.</summary>
    public bool CountsInPauses { get; init; }

    /// <summary>Which button it holds now; none while it isn't needed.</summary>
    public SceneObject? Shown { get; private set; }

    /// <param name="button">What the hand points at: a button, or a place on something larger that takes fingers.</param>
    /// <param name="helps">Whether it helps to press it now.</param>
    /// <param name="isPressed">Whether the child presses it, if a look at the button doesn't tell.</param>
    public void Add(SceneObject button, Func<bool> helps, Func<bool>? isPressed = null) =>
        all.Add((button, button.Find<Button>() ?? button.FindAbove<Visual>(), helps, isPressed));

    IEnumerator IEnumerable.GetEnumerator() => all.GetEnumerator();

    protected override void OnCreated() => Object.Add(hand);

    protected override void OnFrame()
    {
        idle = IsPressed ? 0 : idle + (CountsInPauses ? Time.RealDelta : Time.Delta);
        bool isDue = idle > (isUsed ? patience : first ?? patience);
        SceneObject? next = !isDue ? null : frames++ % Rest == 0 ? Helpful() : Shown;
        if (next == Shown) return;
        isUsed |= next is null;
        Shown = next;
        hand.Active = next is not null;
        if (next is not null) hand.WorldPosition = next.WorldPosition;
    }

    bool IsPressed
    {
        get
        {
            foreach (var (_, face, _, isPressed) in all)
                if (isPressed?.Invoke() ?? (face as Button)?.IsHeld ?? Input.AnythingHeld) return true;
            return false;
        }
    }

    /// <summary>None behind a panel.</summary>
    SceneObject? Helpful()
    {
        foreach (var (place, face, helps, _) in all)
            if (place.IsActive && helps() && face?.IsFree != false) return place;
        return null;
    }
}
