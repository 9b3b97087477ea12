namespace Kelmo.Games.CardGridPairs;

/// <summary>The cards of the menu breathe, one after the other, a second each.</summary>
public sealed class JPP_AnimatorController : Component
{
    const float Breath = 0.12f;

    public required IReadOnlyList<SceneObject> animators;

    int index;

    protected override void OnFirstFrame() => Object.Every(1, Next);

    void Next()
    {
        index = (index + 1) % animators.Count;
        SceneObject card = animators[index];
        card.Animate(1, t => card.Scale = new Vector2(1 + Breath * MathF.Sin(t * MathF.PI)));
    }
}
