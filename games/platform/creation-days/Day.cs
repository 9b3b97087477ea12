namespace Kelmo.Games.ACriacao2;

/// <summary>What makes one day different from the others. What stands where is in its text.</summary>
/// <param name="Night">Lies over the day's land until its coins are taken.</param>
/// <param name="Dark">How dark it is at first, from 0 to 1; the first day has a darkness of its own.</param>
/// <param name="Brings">The sign on its coins.</param>
/// <param name="Ground">What one stands on, so many units wide and high; the upper left corner is at 0.</param>
sealed record Day(Vista Land, SKColor Night, float Dark, SKColor Sea, Picture Brings, Func<int, int, Picture> Ground, params Front[] Fronts)
{
    /// <summary>On the seventh all rest.</summary>
    public const int Last = 6;

    static readonly Day[] all =
    [
        new(Worlds.Light, Mix(Pal.Night, Plum, 0.35f), 0, Mix(Lilac, Denim, 0.5f), Pictures.LightSign, Pictures.MistGround, Pictures.Wisps),
        new(Worlds.Heaven, Mix(Plum, Denim, 0.5f), 0.42f, Mix(Sky, Lake, 0.6f), Pictures.CloudSign, Pictures.CloudGround, Pictures.Wisps),
        new(Worlds.DryLand, Mix(Lake, Denim, 0.5f), 0.36f, Mix(Sky, Lake, 0.65f), Pictures.TreeSign, Pictures.RockGround, Front.Ferns, Front.PalmCrown),
        new(Worlds.Lights, Mix(Pal.Night, Cocoa, 0.5f), 0.75f, Mix(Pal.Night, Lake, 0.5f), Pictures.StarSign, Pictures.NightGround, Front.Ferns),
        new(Worlds.Living, Mix(Lake, Plum, 0.4f), 0.32f, Mix(Lake, Sky, 0.1f), Pictures.FishSign, Pictures.ReefGround, Front.Reeds, Front.PalmCrown),
        new(Worlds.Herds, Mix(Plum, Coral, 0.35f), 0.3f, Mix(Lake, Mint, 0.25f), Pictures.LambSign, Pictures.MeadowGround, Front.Wheat, Front.VineLeaves),
    ];

    public static Day Of(int number) => all[Math.Clamp(number, 1, Last) - 1];

    public Picture Coin => Pictures.CoinWith(Brings);
}
