namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Told to all who listen, in the order in which they came.</summary>
public class JCP2_Event<T>
{
    Action<T> listeners = _ => { };

    public void AddListener(Action<T> listener) => listeners += listener;

    public void RemoveListener(Action<T> listener) => listeners = (listeners - listener)!;

    public void Invoke(T what) => listeners(what);
}

public sealed class JCP2_Event
{
    Action listeners = () => { };

    public void AddListener(Action listener) => listeners += listener;

    public void RemoveListener(Action listener) => listeners = (listeners - listener)!;

    public void Invoke() => listeners();
}

/// <summary>What the mat has run into, and with which of its colliders.</summary>
public readonly record struct JCP2_Hit(JCP2_ParaliticoController Player, SceneObject Other, Collider Collision);

public sealed class JCP2_PlayerCollisionEvent : JCP2_Event<JCP2_Hit>;

public sealed class JCP2_PlayerDeath : JCP2_Event<JCP2_ParaliticoController>;
