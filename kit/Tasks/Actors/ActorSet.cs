namespace Dravon.Mekto;

/// <summary>Actors in a row along the way on their set's object. They move and turn as one.</summary>
public sealed class ActorSet : Actor
{
    public List<Actor> actors = [];

    SplineContainer? _path;

    /// <summary>Turns the way around its middle, so that all its points lie in that direction, as far away as before.</summary>
    public void OrbitPosition(float degree)
    {
        if (_path is null) return;
        var direction = new Vector2(MathF.Cos(degree * MathF.PI / 180), MathF.Sin(degree * MathF.PI / 180));
        Vector2 middle = Object.WorldPosition;
        for (int i = 0; i < _path.Spline.Count; i++)
        {
            float distance = Vector2.Distance(middle, Object.ToWorld(_path.Spline[i].Place));
            _path.Spline.Move(i, Object.ToOwn(middle + direction * distance));
        }
    }

    public void RepeatAction(Func<Actor, bool> filter, Action<Actor>? action)
    {
        foreach (Actor actor in actors.Where(filter).ToArray()) action?.Invoke(actor);
    }

    protected override void OnCreated() => _path = Object.Components.OfType<SplineContainer>().FirstOrDefault();

    /// <summary>From one end to the other; a single actor stands in the middle.</summary>
    protected override void OnAfterFrame()
    {
        if (_path is null) return;
        for (int i = 0; i < actors.Count; i++)
            actors[i].Object.WorldPosition = _path.EvaluatePosition(actors.Count == 1 ? 0.5f : i / (actors.Count - 1f));
    }
}
