namespace Brotevo;

/// <summary>Who meets somebody from a plank high above hops down to him first: else one would see neither of them while they talk.</summary>
static class ComesDown
{
    const float Step = 1.2f, Hop = 1.4f, Seconds = 0.6f;

    /// <param name="place">Where Kiro stands during the talk.</param>
    public static void To(Vector2 place, KiroController kiro, Action talk)
    {
        SceneObject it = kiro.Object;
        Vector2 from = it.WorldPosition;
        float high = from.Y - place.Y - Step;
        if (high < 0 || Colliders.Ray(from + new Vector2(0, 0.2f), -Vector2.UnitY, high, LayerMask.Of(Layers.Ground)) is null)
        {
            talk();                                                   // he stands there, or will in a moment
            return;
        }
        (kiro.Enabled, kiro.m_grounded, kiro.m_velocity) = (false, false, default);
        it.Change(0, 1, Seconds, t => it.WorldPosition = Vector2.Lerp(from, place, t) + new Vector2(0, Hop * 4 * t * (1 - t)), Ease.Linear).Then(() =>
        {
            kiro.Enabled = true;
            talk();
        });
    }
}
