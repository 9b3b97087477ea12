using SkiaSharp;

namespace Engine;

/// <summary>The upright rectangle that things take up, y upwards.</summary>
public readonly record struct Room(Vector2 Least, Vector2 Most)
{
    public static readonly Room None = new(new Vector2(float.MaxValue), new Vector2(float.MinValue));

    public Vector2 Size => Vector2.Max(Most - Least, Vector2.Zero);

    public Vector2 Middle => (Least + Most) / 2;

    /// <summary>What is seen of an object and all below it, in the units of another object or of the world.</summary>
    public static Room Of(SceneObject it, SceneObject? within = null)
    {
        Matrix3x2 toOwn = Matrix3x2.Identity;
        if (within is not null && !Matrix3x2.Invert(within.WorldMatrix, out toOwn)) return None;
        return None.With(it, toOwn);
    }

    Room With(SceneObject it, Matrix3x2 toOwn)
    {
        if (!it.Active) return this;
        Room room = this;
        foreach (Component component in it.Components)
        {
            if (component is not Visual { Bounds: { IsEmpty: false } b }) continue;
            Matrix3x2 m = it.WorldMatrix * toOwn;
            room = room.With(Vector2.Transform(new(b.Left, -b.Top), m)).With(Vector2.Transform(new(b.Right, -b.Top), m))
                .With(Vector2.Transform(new(b.Left, -b.Bottom), m)).With(Vector2.Transform(new(b.Right, -b.Bottom), m));
        }
        foreach (SceneObject child in it.Children) room = room.With(child, toOwn);
        return room;
    }

    Room With(Vector2 point) => new(Vector2.Min(Least, point), Vector2.Max(Most, point));
}
