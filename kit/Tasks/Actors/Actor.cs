using System.Runtime.CompilerServices;

namespace Dravon.Mekto;

public sealed class ActorEvents
{
    public required Actor actor;
}

/// <summary>Something in a game that comes and goes, alone, in a group or on a board.</summary>
public class Actor : Component
{
    /// <summary>Shows itself in its first frame.</summary>
    public bool startAvailable = true;

    public Action? onShowComplete, onHideComplete, onReset;

    /// <summary>Told by actors that have something to say; groups listen.</summary>
    public Action<ActorEvents>? onActorEventsTrigger;

    /// <summary>What makes this actor equal to others, like the colour of a bubble. Without it each is only itself.</summary>
    public Component? componentToCompare;

    public bool IsVisible { get; protected set; }

    public bool Available { get; protected set; }

    public ActorSet? ActorSet { get; private set; }

    public static bool operator ==(Actor? one, Actor? other) => one is null ? other is null : one.Equals(other);

    public static bool operator !=(Actor? one, Actor? other) => !(one == other);

    public virtual void Show()
    {
        IsVisible = Available = true;
        onShowComplete?.Invoke();
    }

    /// <param name="instant">For actors that take their time to go.</param>
    public virtual void Hide(bool instant = false)
    {
        IsVisible = Available = false;
        onHideComplete?.Invoke();
    }

    public virtual void Reset() => onReset?.Invoke();

    public void RegisterEvents(Action<ActorEvents> handler) => onActorEventsTrigger += handler;

    public void UnregisterEvents(Action<ActorEvents> handler) => onActorEventsTrigger -= handler;

    public void AddToSet(ActorSet set)
    {
        set.actors.Add(this);
        ActorSet = set;
    }

    public void RemoveFromSet(ActorSet set)
    {
        set.actors.Drop(this);
        ActorSet = null;
    }

    public override bool Equals(object? other) => other switch
    {
        null => !this.Alive(),
        Actor actor when componentToCompare.Alive() && actor.componentToCompare.Alive() => componentToCompare.Equals(actor.componentToCompare),
        _ => ReferenceEquals(this, other),
    };

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    protected override void OnFirstFrame()
    {
        Hide();
        Reset();
        if (startAvailable) Show();
    }
}

static class ActorLists
{
    /// <summary>Takes out this very actor, and not an equal one: else the wrong one of two red bubbles would go.</summary>
    public static void Drop(this List<Actor> actors, Actor actor)
    {
        int place = actors.FindIndex(it => ReferenceEquals(it, actor));
        if (place >= 0) actors.RemoveAt(place);
    }
}
