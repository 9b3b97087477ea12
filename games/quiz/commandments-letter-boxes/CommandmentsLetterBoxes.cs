namespace Kelmo.Games.DoisFundamentos2;

/// <summary>
/// Evening at the foot of Sinai. A picture on the stone tablets says its sentence; the child brings letters of stone from a cart
/// and sets the picture's word into the tablets. With each letter that falls into its place the mountain answers.
/// </summary>
public sealed class CommandmentsLetterBoxes : GameCard
{
    public override string Key => "commandments-letter-boxes";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { Gameplay(1), scene => GameScene.Build(scene, 1) },
        { Gameplay(2), scene => GameScene.Build(scene, 2) },
        { Gameplay(3), scene => GameScene.Build(scene, 3) },
        { Gameplay(4), scene => GameScene.Build(scene, 4) },
        { DF2_TutorialCanvas.SceneName, DF2_TutorialCanvas.Build },
        { "Victory", LastPicture.WithWords },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();

    public static string Gameplay(int word) => $"Gameplay ({word})";
}
