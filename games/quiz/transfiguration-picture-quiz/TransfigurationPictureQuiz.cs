namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>
/// A white cloud lies on the mountain. Each of its eight puffs asks a question, and a right answer blows it away: behind the
/// last one Jesus shines between Moses and Elijah.
/// </summary>
public sealed class TransfigurationPictureQuiz : GameCard
{
    public override string Key => "transfiguration-picture-quiz";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { ClosingStory.Name, LastPicture.WithStory },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
