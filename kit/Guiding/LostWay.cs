namespace Kelmo.Games.Generics;

/// <summary>
/// For games in which nobody loses by standing still: whoever has got nowhere for long has lost his way, and is <see cref="Led"/> through this level.
/// <code>new LostWay(() => game.IsPlaying ? kiro : null)</code>
/// </summary>
/// <param name="walker">Who has to get on; none while he needn't.</param>
public sealed class LostWay(Func<SceneObject?> walker) : Component
{
    /// <summary>By then he has seen so often which buttons there are.</summary>
    const int Shown = 3;

    /// <summary>A part of half the view's height. Who only steps to and fro hasn't got on.</summary>
    const float Near = 0.6f;

    Vector2 from;
    float time;

    protected override void OnFrame()
    {
        if (Led.Now || walker() is not SceneObject it)
        {
            time = 0;
            return;
        }
        if (Vector2.Distance(it.WorldPosition, from) > Near * Camera.HalfHeight) (from, time) = (it.WorldPosition, 0);
        time += Time.Delta;
        if (time > Shown * Led.Rests) Led.Loses();
    }
}
