using ObjectPool;
using PlayerScripts;

namespace Standalone;

/// <summary>Goes back to its pool after some seconds.</summary>
public sealed class DeactivateOnTime(float deactivateTime) : Component, IPooledObjects
{
    double deactivateTimeStamp;

    public void OnObjectSpawn() => deactivateTimeStamp = Time.Now + deactivateTime;

    protected override void OnFrame()
    {
        if (Time.Now >= deactivateTimeStamp) Object.Active = false;
    }
}

/// <summary>Wakes things when Kiro comes.</summary>
public sealed class ObjectTrigger(IReadOnlyList<SceneObject> objects) : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is null) return;
        foreach (SceneObject it in objects) it.Active = true;
        Object.Active = false;
    }
}
