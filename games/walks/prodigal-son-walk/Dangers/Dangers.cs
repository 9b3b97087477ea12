namespace Kelmo.Games.OFilhoProdigo;

/// <summary>What harms the son. All of them go by the level's clock, so who looks knows what comes.</summary>
interface IDanger
{
    /// <summary>So near nobody goes who looks.</summary>
    const float Close = 0.25f;

    /// <summary>Whether the son would be hurt at that place, or nearly, so many seconds from now.</summary>
    bool Hurts(Vector2 place, float later);
}

/// <summary>Stands still until the son has taken his first step, and again when he has left the level.</summary>
public sealed class LevelClock(SceneObject son) : Component
{
    /// <summary>For fair players.</summary>
    public required Ways Ways { get; init; }

    Vector2 start;
    bool hasBegun, isOver;

    public float Seconds { get; private set; }

    public void Stop() => isOver = true;

    protected override void OnFirstFrame() => start = son.Position;

    protected override void OnFrame()
    {
        if (!son.Alive() || isOver) return;
        hasBegun |= son.Position != start;
        if (hasBegun) Seconds += Time.Delta;
    }
}
