namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Dots that show how the flight begins; where it ends, the child finds out. Only for who is led they go all the way.</summary>
sealed class Sight : Component
{
    const int Dots = 7, Most = 24, Apart = 5;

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
        bool isReady = GameController.instance.IsReady;
        Vector2[] way = [.. Flight.From(Cannon.Muzzle(degrees), degrees).TakeWhile(place => Farm.LayerAt(place, Flight.Radius) == 0)];
        Vector2[] seen = [.. way.Where((_, step) => step % Apart == Apart - 1).Skip(1).Take(Led.Now ? Most : Dots)];
        for (int i = 0; i < Most; i++)
        {
            SceneObject dot = Object.Children[i];
            dot.Active = isReady && i < seen.Length;
            if (dot.Active) dot.Position = seen[i];
        }
        ring.Active = isReady && Led.Now && way.Length > 0;
        if (ring.Active) ring.Position = way[^1] - new Vector2(0, Flight.Radius);
    }
}
