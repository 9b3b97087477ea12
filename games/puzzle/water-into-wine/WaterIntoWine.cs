namespace TransformaAguaEmVinho;

/// <summary>
/// In the courtyard of the feast in Cana. A right answer brings pipes; the child lays them so that water runs into the jar. When
/// six jars are full, the master of the feast holds up his cup.
/// </summary>
public sealed class WaterIntoWine : GameCard
{
    public override string Key => "water-into-wine";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "AV_Menu", MenuScene.Build },
        { "AV_Story", StoryScene.Build },
        { "AV_Game", GameScene.Build },
        { AV_QuizController.SceneName, QuizScene.Build },
        { AV_GameTutorialController.SceneName, TutorialScene.Build },
        { AV_EndController.SceneName, LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
