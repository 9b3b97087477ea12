namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// A word on Delilah's loom is a pale picture, cut into its syllables. Below lie trays with one to four balls of wool: the right
/// one has a ball for each piece. One is always neutral, two are a primary colour, three a secondary one, four a further mix. The
/// balls fly onto the word, so that one sees whether they are as many, and each piece that is tapped gets back its colours. Kiro
/// claps the word, and Samson sleeps beside the loom.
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
