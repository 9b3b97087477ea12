namespace MuralhasDeJerico2;

/// <summary>The road around the city: which way the race goes at a place.</summary>
static class Road
{
    static readonly Area city = new(new(6), new(24, 14));

    /// <param name="turnsAt">So far outside of the city's edge the next road begins.</param>
    /// <returns>On, and towards the city, from whose wall the place is so far away.</returns>
    public static (Vector2 Along, Vector2 Inward, float In) At(Vector2 at, float turnsAt = 0) =>
        at.Y >= city.Most.Y + turnsAt && at.X < city.Most.X + turnsAt ? (Vector2.UnitX, -Vector2.UnitY, at.Y - city.Most.Y)
        : at.X >= city.Most.X + turnsAt && at.Y > city.Least.Y - turnsAt ? (-Vector2.UnitY, -Vector2.UnitX, at.X - city.Most.X)
        : at.Y <= city.Least.Y - turnsAt && at.X > city.Least.X - turnsAt ? (-Vector2.UnitX, Vector2.UnitY, city.Least.Y - at.Y)
        : (Vector2.UnitY, Vector2.UnitX, city.Least.X - at.X);

    /// <summary>Where to steer now: early enough to slide into the inner half of the next road, and away from the outer wall.</summary>
    /// <param name="late">Seconds until it is done.</param>
    public static Vector2 Next(MJ2_CarController car, float late)
    {
        if (car.IsStuck) return At(car.Object.WorldPosition).Along;
        const float Slide = 1.55f, Inner = 1.3f, TooFarOut = 1.9f, Wide = 4;
        Vector2 here = car.Object.WorldPosition, soon = here + car.Velocity * late;
        if (city.Contains(soon)) soon = here;                         // there is no road: a wall stops it
        var road = At(soon, turnsAt: Inner - Slide);
        bool isBeside = Vector2.Dot(soon - Vector2.Clamp(soon, city.Least, city.Most), road.Along) == 0;       // at a corner "inward" leads back
        return isBeside && Wide - road.In < TooFarOut ? road.Inward : road.Along;
    }
}
