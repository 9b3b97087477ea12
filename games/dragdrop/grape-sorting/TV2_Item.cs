namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>A bunch on the belt. What was wanted when it was picked up stays right, however fast the wish changes.</summary>
sealed class TV2_Item(TV2_GrapeManager game, int kind, bool isCorrect) : Component
{
    bool? whenPicked;

    public int Kind => kind;

    /// <summary>The bunch is good, not spoiled.</summary>
    public bool IsCorrect => isCorrect;

    public bool IsWanted => whenPicked ?? (isCorrect && kind == game.Wanted);

    public void Pick() => whenPicked = isCorrect && game.Wants(kind);

    public void Vanish() => Object.ScaleTo(Vector2.Zero, 0.25f).Then(Object.Destroy);
}
