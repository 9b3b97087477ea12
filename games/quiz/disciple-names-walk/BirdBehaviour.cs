namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Flies across the sky, again and again from its beginning.</summary>
sealed class BirdBehaviour : Component
{
    /// <summary>Seconds for one flight.</summary>
    public required float Speed { get; init; }

    /// <summary>Where it ends.</summary>
    public required float X { get; init; }

    float from, time;

    protected override void OnCreated() => from = Object.X;

    protected override void OnFrame()
    {
        time = (time + Time.Delta / Speed) % 1;
        Object.X = float.Lerp(from, X, time);
    }
}
