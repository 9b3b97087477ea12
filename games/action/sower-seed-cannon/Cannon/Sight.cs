namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Dots along the flight and a ring where it ends, for a child who is led. Everybody else finds out.</summary>
sealed class Sight : Component
{
    const int Most = 24, Apart = 5;

    readonly SceneObject ring = new Prop(Pictures.Ring, scale: Farm.Pixel);

    public required CannonMovement Cannon { get; init; }

    protected override void OnCreated()
    {
        Object.Add(Enumerable.Range(0, Most).Select(i => new Prop(Pictures.Dot, scale: Farm.Pixel * MathF.Max(1, 1.7f - i * 0.1f))));
        Object.Add(ring);
    }

    protected override void OnFrame()
    {
        float degrees = Cannon.GetAngle();
        bool isSeen = Led.Now && GameController.instance.IsReady;
        Vector2[] way = [.. Flight.From(Cannon.Muzzle(degrees), degrees).TakeWhile(place => Farm.LayerAt(place, Flight.Radius) == 0)];
        Vector2[] seen = [.. way.Where((_, step) => step % Apart == Apart - 1).Skip(1).Take(Most)];
        for (int i = 0; i < Most; i++)
        {
            SceneObject dot = Object.Children[i];
            dot.Active = isSeen && i < seen.Length;
            if (dot.Active) dot.Position = seen[i];
        }
        ring.Active = isSeen && way.Length > 0;
        if (ring.Active) ring.Position = way[^1] - new Vector2(0, Flight.Radius);
    }
}
