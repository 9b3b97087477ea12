namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// A yard in Capernaum in the forenoon. With each right answer the child grows at the door post, and Grumo puts one box after
/// the other under his feet, to be taller all the same.
/// </summary>
public sealed class KingdomQuizRace : GameCard
{
    public override string Key => "kingdom-quiz-race";

    public override Picture Icon => Pictures.GameIcon;

    /// <summary>The yard stays, and the others take turns in it.</summary>
    public override SceneList Scenes => new(Key)
    {
        { Yard.Name, Yard.Build },
        { "Menu", MenuScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Game", GameScene.Build },
        { "Final", LastPicture.WithFall },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
