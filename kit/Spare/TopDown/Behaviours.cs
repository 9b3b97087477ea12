/*
 * Two components for a world seen from above. The kill zone kills a vulnerable, living Health that
 * touches it and then reports whom it met. The swapper notes the direction a character faces and,
 * after the frame, plays the matching look only if that differs from the one showing.
 */
using Engine.Physics;
using Kelmo.TopDown;

namespace Dravon.Mechanics.TopDown;

/// <summary>Tells whom it has caught.</summary>
public sealed class KillZoneEvents : KillZone
{
    public Action<SceneObject>? onKill;

    protected override void Colliding(Collider collider)
    {
        SceneObject met = collider.Object;
        if (!Enabled || !Object.IsActive || !TargetLayerMask.Has(met.Layer)) return;
        // Health already at 0 is passed over, so a body that touches the zone again is not
        // reported twice.
        if (met.Components.OfType<Health>().FirstOrDefault() is not { Invulnerable: false, ImmuneToDamage: false, CurrentHealth: > 0 } health) return;
        // Kill comes first, so listeners of onKill find CurrentHealth at 0.
        health.Kill();
        onKill?.Invoke(met);
    }
}

/// <param name="name">Of the look that the animator shows.</param>
public sealed record DirectionAnimatorState(string name, FacingDirections direction);

/// <summary>Shows a character from the side to which he looks.</summary>
public sealed class TopDownDirectionalSwapper : Component
{
    public List<DirectionAnimatorState> directionStates = [];
    public CharacterOrientation2D? characterOrientationScript;

    Animator? _anim;
    FacingDirections facingDirection;
    bool inputChanged;

    public DirectionAnimatorState? currentState { get; private set; }

    public void SetInputDirection(FacingDirections direction)
    {
        // A change stays pending until UpdateDirection: West to East and back still counts as
        // changed, but the comparison with currentState then plays nothing.
        inputChanged |= facingDirection != direction;
        facingDirection = direction;
    }

    public void UpdateDirection()
    {
        if (!inputChanged) return;
        inputChanged = false;
        if (directionStates.Find(state => state.direction == facingDirection) is not DirectionAnimatorState next || next == currentState) return;
        currentState = next;
        World.Current.Log.Write("Animator change to " + next.name);
        _anim?.Play(next.name);
    }

    protected override void OnCreated() => _anim = Object.Components.OfType<Animator>().FirstOrDefault();

    protected override void OnAfterFrame()
    {
        if (characterOrientationScript is not null) SetInputDirection(characterOrientationScript.CurrentFacingDirection);
        UpdateDirection();
    }
}
