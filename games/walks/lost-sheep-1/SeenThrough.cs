namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>
/// Lets shine through what somebody stands in front of, while he pushes against it: seen from above, his head hides the stone that
/// stops him.
/// <code>shepherd.Add(new SeenThrough(look))</code>
/// </summary>
/// <param name="looks">Of somebody who has a <see cref="Stroll"/>.</param>
public sealed class SeenThrough(params SceneObject[] looks) : Component
{
    /// <summary>He gets on with less than this part of his speed; and so long he has to push.</summary>
    const float Stuck = 0.25f, Patience = 0.25f;

    const float Pale = 0.4f, PerSecond = 4;

    Vector2 last;
    float pushes;

    protected override void OnCreated() => last = Object.Position;

    protected override void OnAfterFrame()
    {
        Stroll stroll = Get<Stroll>();
        if (Time.Delta == 0) return;
        bool isStuck = stroll.Way != default && Vector2.Distance(Object.Position, last) < Stuck * stroll.Speed * Time.Delta;
        last = Object.Position;
        pushes = isStuck ? pushes + Time.Delta : 0;
        foreach (SceneObject look in looks) look.Alpha = Smooth.Towards(look.Alpha, pushes > Patience ? Pale : 1, PerSecond * Time.Delta);
    }
}
