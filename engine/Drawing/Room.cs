namespace Engine;

/// <summary>How much room things take on the screen.</summary>
public static class Room
{
    /// <summary>What is seen of an object and all below it, in the units of another object, or of the world. Nothing seen is an empty area.</summary>
    public static Area Of(SceneObject it, SceneObject? within = null)
    {
        Area area = new(new Vector2(float.MaxValue), new Vector2(float.MinValue));
        if (within is null || !Matrix3x2.Invert(within.WorldMatrix, out Matrix3x2 toOwn)) toOwn = Matrix3x2.Identity;
        Add(ref area, it, toOwn);
        return area.Least.X <= area.Most.X ? area : default;
    }

    /// <summary>The middle of its own picture or of the first one below it, in the world: what is seen need not lie around the object's place.</summary>
    public static Vector2 MiddleOf(SceneObject it) => it.Find<Visual>()?.Middle ?? it.WorldPosition;

    static void Add(ref Area area, SceneObject it, Matrix3x2 toOwn)
    {
        if (!it.Active) return;
        foreach (Component component in it.Components)
        {
            if (component is not Visual { Bounds.IsEmpty: false } visual) continue;
            Area own = visual.ExtentBy(it.WorldMatrix * toOwn);
            area = new Area(Vector2.Min(area.Least, own.Least), Vector2.Max(area.Most, own.Most));
        }
        foreach (SceneObject child in it.Children) Add(ref area, child, toOwn);
    }
}
