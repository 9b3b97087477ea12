namespace Kelmo.Games.CuraDeNaama1;

/// <summary>How far Kiro has come: behind the town at the end of the road the sun gets ray after ray.</summary>
public sealed class SunOverTown : SceneObject
{
    const int Rays = 10;

    const float Radius = 148;

    /// <summary>After the land, before all that moves.</summary>
    const int Behind = -9;

    static readonly Picture town = Pen.Draw(Things.City), disc = Pen.Draw(pen =>
    {
        pen.Inside(Shape.Box(-300, -300, 600, 300, 0), () =>
        {
            pen.Glow(0, 0, 230, Sun);
            pen.Mark(Shape.Oval(0, 0, 118, 118), Mix(Sun, Milk, 0.35f));
        });
    }),
        lit = Pen.Draw(pen => pen.Fill(Shape.Box(-12, -27, 24, 54, 10), Sun, 5)), pale = Pen.Draw(pen => pen.Mark(Shape.Box(-12, -27, 24, 54, 10), Clear(Milk, 0.6f)));

    readonly Image[] rays = [.. Enumerable.Range(0, Rays).Select(_ => new Image(pale))];

    public SunOverTown(Place at) : base("Sun over the town", at, order: Behind)
    {
        Add(new Prop(disc));
        for (int i = 0; i < Rays; i++)
        {
            float degrees = 171 - i * 18;
            var (y, x) = MathF.SinCos(float.DegreesToRadians(degrees));
            Add(new SceneObject("Ray", at: (x * Radius, y * Radius)) { rays[i] });
            rays[i].Object.Angle = degrees - 90;
        }
        Add(new Prop(town, scale: 0.62f));
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        set
        {
            for (int i = 0; i < Rays; i++) rays[i].Picture = i < value * Rays - 0.001f ? lit : pale;
        }
    }
}
