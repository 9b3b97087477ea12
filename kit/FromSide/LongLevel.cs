namespace Kelmo.Games.Generics;

/// <summary>For levels of many screens, side by side.</summary>
public static class LongLevel
{
    /// <summary>The start's own screen, and as much again as somebody can run through before the rest is painted.</summary>
    const float Seen = 30;

    /// <summary>The level opens as soon as its beginning is painted.</summary>
    /// <param name="start">Where the hero begins, running to the right.</param>
    public static SceneObject OpensFrom(this SceneObject level, Vector2 start)
    {
        foreach (SceneObject it in level.Tree()) it.IsFarOff = it.WorldPosition.X > start.X + Seen;
        return level;
    }
}
