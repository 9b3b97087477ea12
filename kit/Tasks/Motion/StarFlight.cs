namespace Kelmo.Games.Generics;

/// <summary>
/// A star flies from what was done well to the counter of points, which jumps: so somebody who can't read numbers sees why they grow.
/// <code>
/// var stars = new StarFlight(TopRow.Points(score));     // in the same canvas
/// stars.From(wolf.WorldPosition);
/// </code>
/// </summary>
public sealed class StarFlight(SceneObject counter) : Component
{
    const float Seconds = 0.7f;

    readonly Template star = new(() => new Prop(Ui.Star, order: 10));
    readonly AudioClip arrival = Sounds.Effect("star");

    /// <summary>Off where stars come all the time.</summary>
    public bool Rings { get; init; } = true;

    public void From(Vector2 place)
    {
        SceneObject won = star.Copy(Object);
        won.WorldPosition = place;
        won.MoveTo(counter.WorldPosition, Seconds, Ease.InOutQuad).Then(() =>
        {
            won.Destroy();
            if (Rings) arrival.Play(0.5f);
            counter.PunchScale(new Vector2(0.25f), 0.3f);
        });
    }
}
