namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>
/// Kiro's flower stand at a bus stop, after the rain. Three buses bring three passengers, and each dreams of a bouquet: the
/// child builds the same one.
/// </summary>
public sealed class TalentsBouquets : GameCard
{
    public override string Key => "talents-bouquets";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "ParabolaTalentosKiroMain", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "BUS", BusScene.Build },
        { "Bouquet", BouquetScene.Build },
        { "NightTime", LastPicture.WithTitle },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool CountsEachTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
