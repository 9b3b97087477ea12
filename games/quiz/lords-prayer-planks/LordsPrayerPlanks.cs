namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>
/// Sunrise in the olive garden, where Jesus prays with his friends. Words swing past on planks: the child catches those that
/// the prayer lacks, verse by verse, and the sun climbs.
/// </summary>
public sealed class LordsPrayerPlanks : GameCard
{
    public override string Key => "lords-prayer-planks";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", LastPicture.WithPrayer },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
