namespace Kelmo.Games.DoisFundamentos2;

/// <summary>
/// At the foot of Sinai. A picture sleeps in the stone tablets and says its sentence; the child sets the picture's word into the
/// boxes below it, and with each letter a strip of the picture wakes.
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
