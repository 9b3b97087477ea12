namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// A whirlwind on the bank of the parted Jordan has torn the shapes out of a road of stones. The child puts each back into its
/// outline; then Elijah and Elisha walk on over them.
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
