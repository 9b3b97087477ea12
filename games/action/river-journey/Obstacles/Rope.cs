namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Runs from a wheel to the free end of half a drawbridge, wherever that is now: so one sees what the wheel is for.</summary>
sealed class Rope : SceneObject
{
    const float Length = 100;

    static readonly Picture look = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(0, -4, Length, 8, 0), Chestnut);
        pen.Mark(Shape.Box(0, -3, Length, 3, 0), Straw);
    });

    public Rope(Vector2 wheel, SceneObject half, Vector2 end, int order) : base("Rope", at: wheel, order: order)
    {
        Add(new Image(look));
        Add(new EachFrame(() => Reach(half, end)));
        Reach(half, end);
    }

    void Reach(SceneObject half, Vector2 end)
    {
        Vector2 way = half.Position + Vector2.Transform(end, Matrix3x2.CreateRotation(half.Angle * MathF.PI / 180)) - Position;
        Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        Scale = new Vector2(way.Length() / Length, 1);
    }
}
