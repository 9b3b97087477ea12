namespace Kelmo.Games.TesouroCeu;

/// <summary>
/// What is this week's treasure? Three pictures of the week's story are put together, each for a key to the chest above the
/// clouds. In the open chest lie the words to take home.
/// </summary>
public sealed class TreasureJigsaw : GameCard
{
    public override string Key => "treasure-jigsaw";

    public override Picture Icon => Pictures.GameIcon;

    /// <summary>The jigsaw and the open chest have the number of the week in their names.</summary>
    public override SceneList Scenes => new(Key)
    {
        { StartScene.Name, StartScene.Build },
        { StageSelectScene.Name, StageSelectScene.Build },
        { JigsawScene.Name, JigsawScene.Build },
        { ChestScene.Name, ChestScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
