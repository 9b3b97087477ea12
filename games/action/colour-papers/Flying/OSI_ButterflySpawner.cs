namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Lets butterflies fly, in the colours of the level; most of them are blue.</summary>
public sealed class OSI_ButterflySpawner : SpawnPoint
{
    /// <summary>In the order of <see cref="OSI_LevelSettings.Colours"/>.</summary>
    public required IReadOnlyList<Template> butterflies;

    /// <summary>Out of so many one is drawn.</summary>
    public required int typesButterfly;

    /// <summary>The fewer colours are asked for, the more butterflies it takes that looking pays; in the first level papers can be wrong, too.</summary>
    protected override float Pace => 0.2f * (Game.index_ == 0 ? 3 : Game.getLevel().Asked.Count);

    protected override Template? Choose()
    {
        int kind = Chance.Whole(0, typesButterfly);
        return butterflies[kind < Game.getLevel().Asked.Count ? kind : 0];
    }
}
