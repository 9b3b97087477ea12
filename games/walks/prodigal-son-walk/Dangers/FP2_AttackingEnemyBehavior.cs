namespace Kelmo.Games.OFilhoProdigo;

/// <summary>A bear beside a narrow place, at which it strikes when the son comes near.</summary>
public sealed class FP2_AttackingEnemyBehavior : Component, IDanger
{
    readonly Vector2 target;

    public FP2_AttackingEnemyBehavior(Vector2 at, Vector2 target)
    {
        this.target = target;
        Bear = new Striker(Lesson.Bear, at) { OnHit = () => FP2_GameController.Found?.PlayerDeath(), OnStruck = () => IsSpent = true };
    }

    public Striker Bear { get; }

    /// <summary>It has struck, and the son is still near: now he can pass.</summary>
    public bool IsSpent { get; private set; }

    public void Hit() => Bear.Strike(target);

    /// <summary>He has gone away from it.</summary>
    public void Forget() => IsSpent = false;

    /// <summary>Who looks lets it strike first.</summary>
    public bool Hurts(Vector2 place, float later) => !IsSpent && MathF.Abs(place.X - target.X) < 1 && MathF.Abs(place.Y - target.Y) < 1;
}
