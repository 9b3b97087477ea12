namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// The stones of a road through the Jordan have sunk. The child puts a shape into each, and it rises out of the water; then
/// Elijah and Elisha walk over to the horse of fire.
/// </summary>
public sealed class ElijahElishaShapes : GameCard
{
    public override string Key => "elijah-elisha-shapes";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "EE1_Menu", MenuScene.Build },
        { "EE1_PreLevel1", scene => PreLevelScene.Build(scene, 1) },
        { "EE1_Level1", scene => LevelScene.Build(scene, 1) },
        { "EE1_PreLevel2", scene => PreLevelScene.Build(scene, 2) },
        { "EE1_Level2", scene => LevelScene.Build(scene, 2) },
        { "EE1_PreLevel3", scene => PreLevelScene.Build(scene, 3) },
        { "EE1_Level3", scene => LevelScene.Build(scene, 3) },
        { "EE1_Victory", LastPicture.WithTitle },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
