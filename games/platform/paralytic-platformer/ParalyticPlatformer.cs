namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>
/// Four friends carry a man who can't walk to Jesus: through the town, over the lake and up to the roof of the full house.
/// The child lets them run and jump. Thorns and goats cost one of three hearts; falling into the lake costs only seconds.
/// The way stands in level.txt, what is told in story.json. In week 50 they carry him to Peter and John at the temple: a file
/// with a week's number takes the place of the other one.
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

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneObject? Runner => Engine.Scenes.Find<JCP_PlayerMovement>()?.Object;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
