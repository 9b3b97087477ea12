using Kelmo.Films;

namespace Kelmo.Games.MesaPosta;

/// <summary>What belongs on the table in a level, and the pairs that come in for it.</summary>
public sealed class PSP1_LevelSettings
{
    /// <summary>One for each place of the shelf, so that it can be filled twice.</summary>
    const int Pairs = Shelf.Places;

    const float ThingSize = 90;

    PSP1_LevelSettings(IReadOnlyList<string> names)
    {
        Things = [.. names.Select(name => Ui.Centred(Wardrobe.Picture(name), ThingSize))];
        pieceOrder = [.. Enumerable.Range(0, Pairs).Select(i => i % Things.Count + 1)];
    }

    /// <summary>In the order of their places at the table. Their outlines differ, so that a pale shape tells them apart.</summary>
    public IReadOnlyList<Picture> Things { get; }

    /// <summary>Of each pair its place at the table, counted from 1.</summary>
    public readonly IReadOnlyList<int> pieceOrder;

    /// <summary>Those of the week that is played.</summary>
    public static PSP1_LevelSettings[] All => [.. GameFiles.Here.Json<string[][]>("levels.json").Select(names => new PSP1_LevelSettings(names))];
}
