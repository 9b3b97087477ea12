namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Comes nearer along the road, evenly, while Kiro walks. What is seen of it are <see cref="Growing"/> pictures below its object.</summary>
public abstract class Approach : Component
{
    /// <summary>Seconds for the whole way.</summary>
    public float timeToCross = 3;

    protected float lane, way;

    public float Near => Road.Between(From, To, way);

    protected abstract float From { get; }

    protected abstract float To { get; }

    protected abstract void OnArrived();

    protected virtual void OnMoved(float before) { }

    /// <summary>How large it looks there.</summary>
    protected virtual float Size(float near) => near;

    protected void Begin(float lane, float seconds, float way = 0)
    {
        (this.lane, timeToCross, this.way) = (lane, seconds, way);
        Place();
    }

    protected override void OnFrame()
    {
        if (!CN1_GameManager.instance.IsWalking) return;
        float before = Near;
        way += Time.Delta / timeToCross;
        Place();
        OnMoved(before);
        if (way >= 1 && Object.Alive()) OnArrived();
    }

    void Place()
    {
        float near = Near;
        Object.Position = Road.At(lane, near);
        foreach (SceneObject picture in Object.Children) picture.Get<Growing>().Show(Size(near));
        Object.Order = Depth(near);
    }

    /// <summary>What is nearer covers what is farther away.</summary>
    public static int Depth(float near) => (int)(100 * near);
}
