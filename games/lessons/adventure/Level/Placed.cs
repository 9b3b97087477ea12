namespace Brotevo;

/// <summary>What stands in the level by its letters, for moments in which something opens or breaks.</summary>
sealed class Placed : Component
{
    const float Near = 20;

    static readonly Template dust = Bursts.Smoke(LevelScene.Pixel);

    readonly List<(char Sign, SceneObject It)> all = [];

    public SceneObject? Keep(char sign, SceneObject? it)
    {
        if (it is not null) all.Add((sign, it));
        return it;
    }

    /// <summary>It goes in dust, and nothing is in the way any more.</summary>
    public void Open(string signs, float around)
    {
        foreach (var (sign, it) in all)
        {
            if (!signs.Contains(sign) || !it.Alive() || MathF.Abs(it.WorldPosition.X - around) > Near) continue;
            dust.Copy(at: it.WorldPosition + Vector2.UnitY);
            it.Destroy();
        }
    }
}
