namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>
/// A girl prays for two minutes, and ball, cat, cake, kite and sweet thoughts want to play. Each of them drives the
/// light around her back; whoever is tapped tiptoes out into the garden, and it grows again.
/// </summary>
public sealed class PrayerAndDistractions : GameCard
{
    public override string Key => "prayer-and-distractions";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "JesusEnsinaOrar1Main", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Victory", VictoryScene.Build },
        { "GameOver", GameOverScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override bool TakesAnyTap => true;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
