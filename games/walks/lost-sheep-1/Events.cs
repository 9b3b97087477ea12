namespace Kelmo.Games.OvelhaPerdida1.Events;

// What the parts of a stage tell each other through its manager's dispatcher.

/// <summary>An arrow is held; told in every frame.</summary>
public sealed class HorizontalMove
{
    public float Direction { get; set; }
}

public sealed class VerticalMove
{
    public float Direction { get; set; }
}

/// <summary>The shepherd has met something, whose tag says what that means.</summary>
public sealed class EventCollision
{
    public int Damage { get; set; } = 1;

    public required SceneObject SceneItem { get; set; }
}
