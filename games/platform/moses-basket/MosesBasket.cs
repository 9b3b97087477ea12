namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>
/// The basket with the baby drifts down the Nile. Miriam runs along on the bank, over frogs and under storks, and never lets it out of
/// sight, until the princess finds it.
/// </summary>
public sealed class MosesBasket : GameCard
{
    public const string Main = "NascimentoDeMoisesMain", Lesson = "NascimentoDeMoises_Lesson",
        Gameplay = "NascimentoDeMoises_Gameplay", Victory = "NascimentoDeMoises_Victory";

    public override string Key => "moses-basket";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { Main, MenuScene.Build },
        { Lesson, LessonScene.Build },
        { Gameplay, GameScene.Build },
        { Victory, VictoryScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
