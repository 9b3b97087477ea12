using Kelmo.TopDown;

namespace Dravon.Mekto.Mechanics;

/// <summary>Lets a character walk along a way.</summary>
public sealed class AIActionMoveSpline : AIAction
{
    const float Arrived = 0.00001f;

    public required SplineContainer spline;

    /// <summary>A way that leads this little aside counts as straight up or down.</summary>
    public float xSmooth = 0.1f;

    Character? _character;
    CharacterMovement? _characterMovement;
    float _splineLength, _splinePercentage, _savedPercentage;

    /// <summary>Where it walks now; at first where it looks.</summary>
    public Vector2 Direction { get; private set; }

    public override void PerformAction() => Move();

    /// <summary>The next time it goes on from here; else it begins anew.</summary>
    public void SavePercentage() => _savedPercentage = _splinePercentage;

    public override void OnEnterState() => _splinePercentage = _savedPercentage;

    public override void OnExitState() => Walk(default);

    protected override void OnCreated()
    {
        _character = Object.FindAbove<Character>();
        _characterMovement = Object.FindAbove<CharacterMovement>();
        Direction = new(Object.FindAbove<CharacterOrientation2D>() is { IsFacingRight: false } ? -1 : 1, 0);
        _splineLength = spline.Length;
    }

    void Move()
    {
        if (_character is null || _characterMovement is null || _character.Condition is CharacterConditions.Frozen or CharacterConditions.Dead) return;
        _splinePercentage += _characterMovement.WalkSpeed * Time.Delta / _splineLength;
        Vector2 way = spline.EvaluatePosition(_splinePercentage) - Object.WorldPosition;           // beyond the end it stays there
        Direction = way.Length() > Arrived ? Vector2.Normalize(way) : default;
        Walk(MathF.Abs(Direction.X) < xSmooth ? Direction with { X = 0 } : Direction);
    }

    void Walk(Vector2 direction)
    {
        _characterMovement?.SetHorizontalMovement(direction.X);
        _characterMovement?.SetVerticalMovement(direction.Y);
    }
}
