namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>
/// Four friends carry a man who can't walk to Jesus: through the hills, over the lake and up to the roof of the full house.
/// The child lets them run and jump. Thorns and goats cost one of three hearts; falling into the lake costs only seconds.
/// What the way looks like stands in level.txt.
/// </summary>
public sealed class ParalyticPlatformer : GameCard
{
    public override string Key => "paralytic-platformer";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "JesusCuraParalitico1Main", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "HUD", HudScene.Build },
        { "Victory", VictoryScene.Build },
        { "EndGame", EndScene.Build },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
