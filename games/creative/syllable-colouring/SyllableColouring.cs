namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// Words lie as ribbons on Delilah's loom, cut into their syllables. Each colour lies below as a strip, cut too: it suits the
/// words with as many pieces. Kiro claps them, and whoever picks a colour sees
/// its pieces fly onto the word: are there as many? Samson sleeps beside the loom.
/// </summary>
public sealed class SyllableColouring : GameCard
{
    public override string Key => "syllable-colouring";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Tutorial", SD2_TutorialManager.Build },
        { "Game", scene => GameScene.Build(scene, board: 0, "Game 2") },
        { "Game 2", scene => GameScene.Build(scene, board: 1, "Game 3") },
        { "Game 3", scene => GameScene.Build(scene, board: 2, null) },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
