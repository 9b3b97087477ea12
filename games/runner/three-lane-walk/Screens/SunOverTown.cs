namespace Kelmo.Games.CuraDeNaama1;

/// <summary>How far Kiro has come: behind the town at the end of the road one ray of the sun after the other grows.</summary>
public sealed class SunOverTown : SceneObject
{
    const int Rays = 10;

    const float Radius = 148, HalfRay = 27;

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
        lit = Pen.Draw(pen => pen.Fill(Shape.Box(-12, -27, 24, 54, 10), Sun, 5)),
        pale = Pen.Draw(pen => pen.Mark(Shape.Box(-12, -27, 24, 54, 10), Clear(Milk, 0.6f)));

    readonly SceneObject[] rays = [.. Enumerable.Range(0, Rays).Select(_ => new Prop(lit, name: "Light"))];

    public SunOverTown(Place at) : base("Sun over the town", at, order: Behind)
    {
        Add(new Prop(disc));
        for (int i = 0; i < Rays; i++)
        {
            float degrees = 171 - i * 18;
            var (y, x) = MathF.SinCos(float.DegreesToRadians(degrees));
            Add(new SceneObject("Ray", at: (x * Radius, y * Radius)) { new Prop(pale), rays[i] });
            rays[i].Parent!.Angle = degrees - 90;
        }
        Add(new Prop(town, scale: 0.62f));
        Value = 0;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        set
        {
            for (int i = 0; i < Rays; i++)
            {
                float grown = Math.Clamp(value * Rays - i, 0, 1);
                rays[i].Active = grown > 0.01f;
                (rays[i].Scale, rays[i].Y) = (new Vector2(1, grown), HalfRay * (grown - 1));       // outwards from the sun
            }
        }
    }
}
