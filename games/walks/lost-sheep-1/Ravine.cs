namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Knows the ways through the gates, for fair players and for the hand that shows the first steps.</summary>
public sealed class Ravine(Field field, SceneObject[] gates, SceneObject sheep, SceneObject fold) : Component
{
    /// <summary>Who sees eyes in the dark keeps away.</summary>
    const float FromBears = 2.4f;

    readonly Vector2[] bears = [.. field.PlacesOf('B')];

    public Ways Ways { get; private set; } = null!;

    /// <summary>First the sheep, then the fire.</summary>
    public Vector2 Goal => sheep.Alive() ? sheep.Position : fold.Position;

    /// <summary>Where to go now: to the goal, or to the gate behind which it lies.</summary>
    public Vector2? Next(Vector2 from) => Next(from, Goal, []);

    protected override void OnCreated() => Ways = new Ways(field) { Bars = (x, y) => bears.Any(bear => Vector2.Distance(bear, Field.Middle(x, y)) < FromBears) };

    Vector2? Next(Vector2 from, Vector2 goal, HashSet<SceneObject> tried)
    {
        if (Generics.Ways.PlaceOf(from) == Generics.Ways.PlaceOf(goal) || Ways.Find(from, goal).Count > 0) return goal;
        foreach (SceneObject gate in gates)
        {
            if (tried.Contains(gate) || Ways.Find(from, gate.Position).Count == 0) continue;
            SceneObject other = gates.Single(it => it != gate && field.Map[(int)it.X, (int)it.Y] == field.Map[(int)gate.X, (int)gate.Y]);
            if (Next(other.Position, goal, [.. tried, gate, other]) is not null) return gate.Position;
        }
        return null;
    }
}
