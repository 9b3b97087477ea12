namespace Npc;

/// <summary>Somebody who only stands by, until a told scene lets him walk off: then he is gone.</summary>
sealed class NpcCharacter : Component
{
    /// <summary>Places a second, below 0 to the left.</summary>
    public float velocity { get; init; } = 2;

    public float vanishTime { get; init; } = 6;

    /// <summary>How he goes, if not simply walking.</summary>
    public Gesture? gait { get; init; }

    public void StartNpc()
    {
        var away = new Vector2(velocity * vanishTime, 0);
        Object.Find<FigureView>()!.WalkTo(Object.Position + away, vanishTime, gait).Then(() => Object.Active = false);
    }
}
