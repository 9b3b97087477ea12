namespace Brotevo;

/// <summary>Lets land and sky, which are as large as the usual view, also fill a wider one: they are so far away that nobody sees them shrink.</summary>
sealed class FillsView : Component
{
    readonly float usual = Camera.HalfHeight;

    protected override void OnEnabled() => World.Current.Camera.Settled += Fill;

    protected override void OnDisabled() => World.Current.Camera.Settled -= Fill;

    void Fill()
    {
        float scale = MathF.Max(1, Camera.HalfHeight / usual);
        Object.Scale = new Vector2(scale);
        Object.Position = Camera.Position * (1 - scale);
    }
}
