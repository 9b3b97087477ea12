namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Dots that show how the flight begins; where it ends, the child finds out.</summary>
sealed class Sight : Component
{
    const int Dots = 6, Apart = 5;

    public required CannonMovement Cannon { get; init; }

    protected override void OnCreated() => Object.Add(Enumerable.Range(0, Dots).Select(i => new Prop(Pictures.Dot, scale: Farm.Pixel * (1.15f - i * 0.1f))));

    protected override void OnFrame()
    {
        float degrees = Cannon.GetAngle();
        int i = 0;
        foreach (Vector2 place in Flight.From(Cannon.Muzzle(degrees), degrees).Where((_, step) => step % Apart == Apart - 1).Skip(1).Take(Dots))
        {
            SceneObject dot = Object.Children[i++];
            (dot.Position, dot.Active) = (place, GameController.instance.IsReady);
        }
    }
}
