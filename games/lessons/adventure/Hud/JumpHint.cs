namespace Brotevo;

/// <summary>Who runs against a step and doesn't know how to go on is shown the button for it.</summary>
sealed class JumpHint(Vector2 button) : Component
{
    const float Patience = 0.9f, Stays = 2.5f;

    readonly SceneObject hand = new("Jump hand", active: false) { new PointingHand(button) };
    float blocked;

    protected override void OnCreated() => Object.Add(hand);

    protected override void OnEnabled() => blocked = 0;

    protected override void OnFrame()
    {
        if (Scenes.Find<Controller2D>() is not Controller2D kiro) return;
        if (!kiro.m_collisions.m_below) blocked = 0;
        else blocked = Math.Clamp(blocked + (kiro.m_collisions.m_right ? Time.Delta : -Time.Delta), 0, Stays);
        hand.Active = blocked > Patience;
    }
}
