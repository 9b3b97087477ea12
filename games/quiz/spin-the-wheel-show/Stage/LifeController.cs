namespace Kelmo.Games.GiraGira;

/// <summary>Paper hearts on strings. One falls with each lost turn.</summary>
public sealed class LifeController : Component
{
    public required List<SceneObject> lifes;

    /// <param name="onLostLifeCompleted">Told whether at least one is left.</param>
    public void LoseAlife(Action<bool> onLostLifeCompleted)
    {
        SceneObject heart = lifes[^1];
        heart.PunchScale(new Vector2(0.25f), 1).Then(() => heart.FadeTo(0, 0.6f).Then(() =>
        {
            heart.Destroy();
            lifes.Remove(heart);
            onLostLifeCompleted(lifes.Count > 0);
        }));
    }
}
