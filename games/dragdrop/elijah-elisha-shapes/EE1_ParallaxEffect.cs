namespace Kelmo.Games.EliasEliseu1;

/// <summary>Lets a layer of clouds drift; at its end it begins anew, unseen, since it repeats itself.</summary>
public sealed class EE1_ParallaxEffect : Component
{
    public float maxValue, speed;
    public bool onlyOneWater;

    Vector2 originalPosition;

    protected override void OnCreated() => originalPosition = Object.Position;

    protected override void OnPhysicsStep()
    {
        if (Object.X >= maxValue && !onlyOneWater) Object.Position = originalPosition;
        Object.X += speed;
    }
}
