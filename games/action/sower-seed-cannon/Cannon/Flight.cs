namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The way that a seed will take, step by step as the bodies fall.</summary>
static class Flight
{
    /// <summary>How fast a seed leaves the cannon, and how large it is for what it touches.</summary>
    public const float Speed = 9.9f, Radius = 0.3f;

    /// <summary>Below this it is gone.</summary>
    public const float Lowest = -6;

    const float Gravity = -9.81f, Moment = 0.02f;

    public static IEnumerable<Vector2> From(Vector2 muzzle, float degrees)
    {
        var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
        Vector2 place = muzzle, speed = Speed * new Vector2(along, up);
        while (place.Y > Lowest)
        {
            speed.Y += Gravity * Moment;
            yield return place += speed * Moment;
        }
    }

    /// <summary>The layer on which a seed comes down, 0 if it leaves the farm.</summary>
    public static int Ends(Vector2 muzzle, float degrees) =>
        From(muzzle, degrees).Select(place => Farm.LayerAt(place, Radius)).FirstOrDefault(layer => layer != 0);
}
