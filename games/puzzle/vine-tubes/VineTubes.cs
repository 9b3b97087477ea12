namespace Kelmo.Games.Videira2;

/// <summary>
/// The earth is cut open: below the vine bunches of grapes are thirsty, and moles live between them. The child lays tubes, so that
/// water runs from the spring past every bunch up to the vine.
/// </summary>
public sealed class VineTubes : GameCard
{
    public override string Key => "vine-tubes";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    /// <summary>The earth is cut open as far as one sees, with the grass as high as on the screen.</summary>
    public override Picture Beside(string scene) => scene is "Videira2Main" or "Final" ? Pictures.DeepEarthBeside : Pictures.EarthBeside;

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Videira2Main", MenuScene.Build },
        { V2_GameManager.SceneOf(0), scene => GameScene.Build(scene, 0) },
        { V2_GameManager.SceneOf(1), scene => GameScene.Build(scene, 1) },
        { "Tutorial", TutorialScene.Build },
        { "Final", LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
