namespace Kelmo.Games.Generics;

/// <summary>
/// For a game in which somebody has to get somewhere and can't lose: as long as he only steps to and fro, he is <see cref="Stuck"/>.
/// <code>new LostWay(() => game.IsPlaying ? kiro : null)</code>
/// </summary>
/// <param name="walker">Who has to get on; none while he needn't.</param>
public sealed class LostWay(Func<SceneObject?> walker) : Stuck(Steps(walker), () => walker() is not null)
{
    /// <summary>So many times half the view's height, which is more than a jump.</summary>
    const float Step = 1.2f;

    static Func<int> Steps(Func<SceneObject?> walker)
    {
        int steps = 0;
        Vector2 from = default, before = default;
        return () =>
        {
            if (walker() is SceneObject it && IsFar(it, from) && IsFar(it, before)) (before, from, steps) = (from, it.WorldPosition, steps + 1);
            return steps;
        };

        static bool IsFar(SceneObject it, Vector2 place) => Vector2.Distance(it.WorldPosition, place) > Step * Camera.HalfHeight;
    }
}
