namespace Dravon.Mekto;

/// <summary>Actors that a game asks together: which are hidden, show one of them, clear them all away.</summary>
public class ActorGroup : Component
{
    public List<Actor> _actors = [];

    public void AddActor(Actor actor)
    {
        actor.RegisterEvents(OnActorEvent);
        _actors.Add(actor);
    }

    public void RemoveActor(Actor actor)
    {
        actor.UnregisterEvents(OnActorEvent);
        _actors.Drop(actor);
    }

    public Actor GetActor(int index) => _actors[index];

    public IEnumerable<Actor> GetActors(Func<Actor, bool> predicate) => _actors.Where(predicate);

    /// <summary>Takes an actor away, out of sight and out of the group.</summary>
    public void actorHideHandle(Actor actor)
    {
        _actors.Drop(actor);
        actor.Object.Active = false;
        actor.Hide();
    }

    public void Clear()
    {
        foreach (Actor actor in _actors.ToArray()) actorHideHandle(actor);
    }

    /// <summary>One that is hidden and could be shown.</summary>
    public Actor? GetRandomAvailable()
    {
        Actor[] hidden = [.. _actors.Where(actor => !actor.IsVisible && !actor.Available)];
        return hidden.Length == 0 ? null : hidden[Chance.Whole(0, hidden.Length)];
    }

    public void SelectRandomAvailable()
    {
        if (Enabled && Object.IsActive && GetRandomAvailable() is Actor actor && actor.Alive()) actor.Show();
    }

    protected virtual void OnActorEvent(ActorEvents actorEvent) { }

    protected override void OnEnabled()
    {
        foreach (Actor actor in _actors) actor.RegisterEvents(OnActorEvent);
    }

    protected override void OnDisabled()
    {
        foreach (Actor actor in _actors) actor.UnregisterEvents(OnActorEvent);
    }
}
