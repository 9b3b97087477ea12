/*
 * Holds river scenery as a backdrop and three strips of growing width, each painted by its own
 * callback. Outlook finds the public static Vista fields here by reflection and uses the field's
 * name as the key that a level's stretch gives, so renaming one breaks levels that name it.
 */
namespace Kelmo.Games.Generics;

/// <summary>Endless scenery beside a river, as <see cref="Lands"/> has it for Egypt.</summary>
public static class Rivers
{
    /// <summary>Green banks, and the mountains of Moab behind them.</summary>
    public static readonly Vista Jordan = new(Land.Wide(land =>
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.5f), Mix(Mint, Milk, 0.7f), Linen);
        land.Sun(980, 150, 58);
        land.Grain();
    }),
    Strip(1536, land =>
    {
        // Far things take the most Sky into their colours, here about half; the last strip mixes
        // in none.
        land.Hill(Mix(Lilac, Sky, 0.5f), 300, 214, 286, 236, 330, 262);
        land.Hill(Mix(Pal.Meadow, Sky, 0.45f), 350, 322, 356, 316, 350, 330);
        land.Put(Growth.Cypress, Mix(Cypress, Sky, 0.45f), (300, 334, 0.5f), (336, 336, 0.4f), (1080, 336, 0.5f));
    }),
    Strip(2048, land =>
    {
        // The water is painted first, so the reeds stand before it.
        land.Waves(400, 8, 128, Mix(Sky, Lake, 0.4f));
        land.Put(Growth.Reed, Mix(Olive, Sky, 0.35f), (300, 410, 0.7f), (340, 410, 0.6f), (1260, 410, 0.7f), (1310, 410, 0.55f));
    }),
    Strip(2560, land =>
    {
        land.Hill(Mix(Pal.Meadow, Sand, 0.2f), 520, 500, 524, 506, 520, 498);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.25f), (620, 512, 1.3f), (1820, 508, 1.4f));
        land.Put(Growth.Reed, Mix(Olive, Mint, 0.1f), (120, 520, 1.5f), (190, 520, 1.2f), (980, 516, 1.3f), (1050, 516, 1.6f), (1500, 514, 1.4f), (2240, 510, 1.5f), (2300, 512, 1.2f));
        land.Put(Growth.Lily, Milk, (330, 522, 1), (1240, 520, 1.1f), (2060, 514, 1));
    }));

    /// <summary>
    /// Adds the grain after the shapes, so it lies over them; the backdrop doesn't pass through
    /// here and calls Grain itself.
    /// </summary>
    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);
}
