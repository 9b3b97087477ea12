using Engine.Physics;

namespace Kelmo.TopDown;

public enum FacingDirections { West, East, North, South }

public enum CharacterConditions { Normal, ControlledMovement, Frozen, Paused, Dead, Stunned }

/// <summary>Somebody in a world that is seen from above. What he can do are components beside this one.</summary>
public sealed class Character : Component
{
    public CharacterConditions Condition;
}

/// <summary>What a character can do.</summary>
public abstract class CharacterAbility : Component
{
    /// <summary>Tells the engineer what it is for.</summary>
    public virtual string HelpBoxText() => "";
}

/// <summary>Knows where a character looks.</summary>
public sealed class CharacterOrientation2D : CharacterAbility
{
    public FacingDirections CurrentFacingDirection = FacingDirections.East;

    public bool IsFacingRight => CurrentFacingDirection != FacingDirections.West;
}

/// <summary>Walks where it is told to, by keys, a knob or a brain.</summary>
public sealed class CharacterMovement : CharacterAbility
{
    /// <summary>Units a second.</summary>
    public float WalkSpeed = 200;

    Vector2 input;

    /// <summary>From -1 to 1.</summary>
    public void SetHorizontalMovement(float value) => input.X = value;

    public void SetVerticalMovement(float value) => input.Y = value;

    protected override void OnFrame()
    {
        if (input == default || Object.Find<Character>()?.Condition is CharacterConditions.Frozen or CharacterConditions.Paused or CharacterConditions.Dead or CharacterConditions.Stunned) return;
        Object.WorldPosition += input * WalkSpeed * Time.Delta;
        if (Object.Find<CharacterOrientation2D>() is not CharacterOrientation2D orientation) return;
        orientation.CurrentFacingDirection = MathF.Abs(input.X) >= MathF.Abs(input.Y)
            ? input.X < 0 ? FacingDirections.West : FacingDirections.East
            : input.Y < 0 ? FacingDirections.South : FacingDirections.North;
    }
}

public sealed class Health : Component
{
    public float CurrentHealth = 10;
    public bool Invulnerable, ImmuneToDamage;
    public Action? OnDeath;

    public void Kill()
    {
        CurrentHealth = 0;
        if (Object.FindAbove<Character>() is Character character) character.Condition = CharacterConditions.Dead;
        OnDeath?.Invoke();
    }
}

/// <summary>Who comes here is lost: water, a pit.</summary>
public abstract class KillZone : Component, IContactListener
{
    public LayerMask TargetLayerMask = LayerMask.All;

    public void OnContactBegin(Collider other) => Colliding(other);

    protected abstract void Colliding(Collider collider);
}
