namespace Kelmo.Games.OJovemRico;

/// <summary>Somebody with an empty bowl. The first coin makes him glad, and whoever had one before him gives him bread.</summary>
public sealed class NPCBehavior : Component
{
    const float Hop = 46, HopSeconds = 0.45f;

    static readonly PerRun<NPCBehavior?> lastGlad = new();

    /// <summary>A coin still gives a heart.</summary>
    public bool m_canCollide = true;

    public required FigureView Look { get; init; }

    /// <summary>Over his head from then on.</summary>
    public required SceneObject Heart { get; init; }

    /// <summary>In his hand.</summary>
    public required SceneObject Bread { get; init; }

    public required Template FlyingBread { get; init; }

    public void Coin()
    {
        Look.Do(Pictures.Thanks);
        Look.Object.JumpTo(Look.Object.WorldPosition, Hop, HopSeconds);
        Heart.Active = true;
        if (lastGlad.Value.Alive()) lastGlad.Value!.Give(to: this);
        else Bread.Active = true;
        lastGlad.Value = this;
    }

    /// <summary>There is enough for both.</summary>
    void Give(NPCBehavior to)
    {
        SceneObject loaf = FlyingBread.Copy(at: Bread.WorldPosition);
        loaf.Scale = new Vector2(to.Object.WorldScale);
        loaf.JumpTo(to.Look.RightHand.WorldPosition, 60, HopSeconds).Then(() =>
        {
            loaf.Destroy();
            if (to.Alive()) to.Bread.Active = true;
        });
    }
}
