namespace Kelmo.Games.GraoMostarda2;

/// <summary>Sleeps in its nest until Kiro comes; then it flies to the others and sings its note after theirs.</summary>
public sealed class GM2_BirdScript : Component
{
    /// <summary>He touches the rim of its nest.</summary>
    const float Near = 2.1f;

    /// <summary>Its place in the song.</summary>
    public required int Number { get; init; }

    protected override void OnFrame()
    {
        if (GM2_GameController.Found is not { m_playable: true, m_player: { CatchesBirds: true } kiro }) return;
        Vector2 way = kiro.Object.WorldPosition - Object.WorldPosition;
        if (MathF.Abs(way.X) > Near || way.Y is < -1.6f or > 1.2f) return;
        GM2_HudController.instance.GetBird(this);
        Object.Destroy();
    }
}
