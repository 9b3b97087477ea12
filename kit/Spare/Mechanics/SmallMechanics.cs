using Engine.Physics;

namespace Dravon.Mechanics;

/// <summary>Flies off when it is switched on, its nose ahead, and is back at its place when it is switched off.</summary>
public sealed class Projectile : Component
{
    const float Resting = 0.00001f;

    /// <summary>Units a second.</summary>
    public Vector2 _startVelocity;

    Vector2 defaultPos;

    /// <summary>Seconds since it flew off.</summary>
    public float EnlapsedTime { get; private set; }

    protected override void OnEnabled()
    {
        EnlapsedTime = 0;
        defaultPos = Object.WorldPosition;
        Get<Body>().Velocity = _startVelocity;
    }

    protected override void OnDisabled() => Object.WorldPosition = defaultPos;

    protected override void OnPhysicsStep()
    {
        Vector2 way = Get<Body>().Velocity;
        if (way.Length() > Resting) Object.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }

    protected override void OnFrame() => EnlapsedTime += Time.Delta;
}

/// <summary>Keeps its object moving at one speed. A mirrored object moves the other way.</summary>
public sealed class ConstantKinematicTranslator : Component
{
    /// <summary>Units a second.</summary>
    public Vector2 overwrittenVelocity;

    Vector2 velocity;

    public void SetVelocityX(float v) => velocity.X = Object.WorldMatrix.M11 >= 0 ? v : -v;

    public void SetVelocityY(float v) => velocity.Y = Object.WorldMatrix.M22 >= 0 ? v : -v;

    protected override void OnEnabled()
    {
        SetVelocityX(overwrittenVelocity.X);
        SetVelocityY(overwrittenVelocity.Y);
    }

    protected override void OnPhysicsStep() => Get<Body>().MoveTo(Object.WorldPosition + velocity * Clock.PhysicsSeconds);
}

/// <summary>Tells what happens between its object and others of one tag.</summary>
public sealed class GenericPhysicsTrigger : Component, IContactListener
{
    public string triggeredTag = "";
    public Action<Collider>? onEnter, onStay, onExit;

    public void OnContactBegin(Collider other) => Tell(onEnter, other);

    public void OnContactStay(Collider other) => Tell(onStay, other);

    public void OnContactEnd(Collider other) => Tell(onExit, other);

    void Tell(Action<Collider>? others, Collider other)
    {
        if (other.Object.Tag == triggeredTag) others?.Invoke(other);
    }
}

/// <summary>Moves its object sideways, as far as its track goes. Buttons add and take away.</summary>
public sealed class TranslationController : Component
{
    public float speedMultiplier = 1;

    /// <summary>Half the track.</summary>
    public float maxRadius = 10;

    float xOffset;
    int xInput;

    /// <summary>A button adds 1 when it is pressed and takes it away when it is let go.</summary>
    public void IncrementInput(int value) => xInput += value;

    protected override void OnCreated() => xOffset = Object.WorldPosition.X;

    protected override void OnPhysicsStep()
    {
        Vector2 place = Object.WorldPosition;
        float x = place.X + speedMultiplier * xInput * Clock.PhysicsSeconds;
        Get<Body>().MoveTo(place with { X = Math.Clamp(x, xOffset - maxRadius, xOffset + maxRadius) });
    }
}

/// <summary>Turns a value between two others into a fraction, for bars and maps.</summary>
public sealed class ProgressionHandler : Component
{
    public float _minValue, _maxValue = 1;

    /// <summary>Told only when it has changed.</summary>
    public Action<float>? onPercentageChanged;

    float _previousPercent;

    public float percentage { get; private set; }

    /// <summary>What the fraction stands for.</summary>
    public float Value => _minValue + percentage * (_maxValue - _minValue);

    public void Setup(float min, float max) => (_minValue, _maxValue) = (min, max);

    public void SetValue(float value)
    {
        percentage = (value - _minValue) / (_maxValue - _minValue);
        if (percentage == _previousPercent) return;
        _previousPercent = percentage;
        onPercentageChanged?.Invoke(percentage);
    }
}
