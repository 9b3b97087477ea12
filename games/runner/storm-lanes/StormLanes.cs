namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>
/// Kiro rows through the storm for a minute and a half. The child sends his boat from lane to lane, past rocks and driftwood,
/// until Jesus says a word and the sea lies down.
/// </summary>
public sealed class StormLanes : GameCard
{
    public const string Main = "JesusAcalmaTempestadeMain";

    public override string Key => "storm-lanes";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
        { "GameOverModal", GameOverScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
