namespace Kelmo.Games.Generics;

/// <summary>
/// A card that turns over on its edge, and a routine waits for it: <c>yield return card.Turn(up: true);</c>
/// <code>new SceneObject("Card", at) { new TurningCard(Cards.Face(fish)), new Tap(...) }</code>
/// </summary>
public sealed class TurningCard(Picture face, Picture? back = null, bool up = false) : Component
{
    readonly Image image = new() { Touchable = true };
    readonly AudioClip sound = Sounds.Effect("whoosh");
    Vector2 size;

    /// <summary>What it shows when it lies face up. For another deal it can be changed.</summary>
    public Picture Face { get; set; } = face;

    public float Seconds { get; init; } = 0.3f;

    public Picture Back { get; } = back ?? Art.Cards.Back;

    /// <summary>It lies face up, or is on its way there.</summary>
    public bool IsUp { get; private set; } = up;

    public Tween Turn(bool up)
    {
        if (IsUp == up) return Object.Later(0, () => { });
        IsUp = up;
        sound.Play(0.4f);
        return Object.Animate(Seconds, t =>
        {
            Lean(Object, size, t);
            if (t >= 0.5f) Show();
        });
    }

    /// <summary>Halfway a card stands on its edge, a little nearer to the eye.</summary>
    internal static void Lean(SceneObject card, Vector2 size, float t)
    {
        float turned = Math.Clamp(t, 0, 1) * MathF.PI;
        card.Scale = size * new Vector2(MathF.Abs(MathF.Cos(turned)), 1) * (1 + 0.08f * MathF.Sin(turned));
    }

    protected override void OnCreated()
    {
        size = Object.Scale;
        Object.Add(image);
        Show();
    }

    void Show() => image.Picture = IsUp ? Face : Back;
}
