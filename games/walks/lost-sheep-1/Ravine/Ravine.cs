namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Knows the way to the sheep and home through all gates, for fair players and for the bell.</summary>
public sealed class Ravine(Field field, OP1_Pile pile, SceneObject sheep, SceneObject fold) : Component
{
    /// <summary>Who sees eyes in the dark keeps away.</summary>
    const float FromBears = 2.4f;

    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly Vector2[] bears = [.. field.PlacesOf('B')];
    Dictionary<(int X, int Y), (int X, int Y)> next = [];
    (Vector2 Goal, bool IsOpen) known;

    public Ways Ways { get; private set; } = null!;

    /// <summary>First the sheep, then the fire.</summary>
    public Vector2 Goal => sheep.Alive() ? sheep.Position : fold.Position;

    /// <summary>Where to go now: to the goal, or to the gate that leads there. Nothing while the thorns lie across the way.</summary>
    public Vector2? Next(Vector2 from)
    {
        if (known != (Goal, pile.IsOpen)) Spread();
        (int X, int Y) at = Generics.Ways.PlaceOf(from), goal = Generics.Ways.PlaceOf(Goal);
        while (at != goal)
        {
            if (!next.TryGetValue(at, out var step)) return null;
            if (Math.Abs(step.X - at.X) + Math.Abs(step.Y - at.Y) > 1) return Field.Middle(at.X, at.Y);
            at = step;
        }
        return Goal;
    }

    /// <summary>For whoever stands so near a bear that no way leads on from there: back to where one does.</summary>
    public IReadOnlyList<(int X, int Y)> AwayFromBear(Vector2 from)
    {
        (int X, int Y) at = Generics.Ways.PlaceOf(from);
        return IsNearBear(at.X, at.Y) ? Search.Way(at, next.ContainsKey, place => Around(place).Where(it => !field.IsSolid(it.X, it.Y))) ?? [] : [];
    }

    protected override void OnCreated() => Ways = new Ways(field) { Bars = IsNearBear };

    bool IsNearBear(int x, int y) => Array.Exists(bears, bear => Vector2.Distance(bear, Field.Middle(x, y)) < FromBears);

    /// <summary>From the goal backwards.</summary>
    void Spread()
    {
        known = (Goal, pile.IsOpen);
        next = Search.Spread(Generics.Ways.PlaceOf(Goal), at => Beside(at).Where(place => IsFree(place.X, place.Y)));
    }

    IEnumerable<(int X, int Y)> Beside((int X, int Y) at)
    {
        char sign = field.Map[at.X, at.Y];
        return char.IsDigit(sign) ? Around(at).Concat(field.PlacesOf(sign).Select(Generics.Ways.PlaceOf).Where(other => other != at)) : Around(at);
    }

    static IEnumerable<(int X, int Y)> Around((int X, int Y) at) => sides.Select(side => (at.X + side.X, at.Y + side.Y));

    bool IsFree(int x, int y)
    {
        bool isInside = x >= 0 && y >= 0 && x < field.Map.Width && y < field.Map.Rows;
        return isInside && !field.IsSolid(x, y) && !IsNearBear(x, y) && (pile.IsOpen || field.Map[x, y] != 'P');
    }
}
