namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>
/// Under Jonah's ship fish swim past, and a sign says which of them to tap: first by the way they go, then by their size, then
/// by their colour. What looks like a rock behind them is the great fish.
/// </summary>
public sealed class JonahFish : GameCard
{
    public override string Key => "jonah-fish";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "HistoriaDeJonas1Main", MenuScene.Build },
        { "Tutorial", StoryScenes.Before },
        { "Gameplay_Fase1", StageScene.Ways },
        { "Gameplay_Fase2", StageScene.Sizes },
        { "Gameplay_Fase3", StageScene.Colours },
        { "Final", StoryScenes.After },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
