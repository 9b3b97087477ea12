namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>
/// At night, in a black ravine, a shepherd sees only as far as his lantern shines. He follows the bell of his lost sheep, which
/// rings from the side where it is, keeps away from eyes in the dark, and carries the sheep to the fire of the fold.
/// </summary>
public sealed class LostSheep1 : GameCard
{
    public override string Key => "lost-sheep-1";

    public override Picture Icon => Pictures.GameIcon;

    public override Action<Scene> Last => LastPicture.Build;

    public override SceneList Scenes => new(Key)
    {
        { "OvelhaPerdida1Main", MenuScene.Build }, { "Tutorial", TutorialScene.Build },
        { "Stage_0", FirstStage }, { "Again", FromThePause }, { "Stage_1", scene => StageScene.Build(scene, level: 1, initialTime: 300) },
        { "HUD", HudScene.Build }, { "Victory", VictoryScene.Build },
    };

    public override IFairPlayer NewPlayer() => new FairPlayer();

    static void FirstStage(Scene scene) => StageScene.Build(scene, level: 0, initialTime: 240);

    /// <summary>Who begins anew has all his hearts again.</summary>
    static void FromThePause(Scene scene)
    {
        OP1_PlayerController.Life = OP1_PlayerController.Lives;
        FirstStage(scene);
    }
}
