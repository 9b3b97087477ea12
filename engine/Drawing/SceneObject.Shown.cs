namespace Engine;

public partial class SceneObject
{
    /// <summary>Taps go through it and through everything below it, as through a panel on its way out.</summary>
    public bool Deaf { get; set => Findings.Set(ref field, value); }

    /// <summary>Cuts off what this object and its children show outside a shape.</summary>
    internal Clip? Clip { get; set => Findings.Set(ref field, value); }

    /// <summary>Whether it is the other object or lies somewhere below it.</summary>
    internal bool IsWithin(SceneObject? other)
    {
        if (other is null) return false;
        SceneObject? it = this;
        while (it is not null && it != other) it = it.Parent;
        return it is not null;
    }

    /// <param name="above">What the parents add; within a canvas only the order inside it counts.</param>
    internal void GatherShown(Shown above, List<Shown> into)
    {
        float alpha = above.Alpha * Math.Clamp(Alpha, 0, 1);
        if (!active || alpha == 0) return;                            // what can't be seen can't be touched either
        Depth depth = above.Depth;
        if (this is Canvas) depth = new Depth(depth.Order + Order, into.Count + 1, 0);
        else if (depth.Canvas > 0) depth = depth with { Within = depth.Within + Order };
        else depth = depth with { Order = depth.Order + Order };
        if (Clip is not null) Clip.Outer = above.Clip;
        above = new Shown(null!, depth, 0, alpha, Clip ?? above.Clip, above.IsDeaf || Deaf || doomed);
        foreach (Component component in components)
            if (component is Visual { IsRunning: true } visual) into.Add(above with { Visual = visual, Number = into.Count });
        foreach (SceneObject child in children)
            if (child != frontChild) child.GatherShown(above, into);
        frontChild?.GatherShown(above, into);
    }
}
