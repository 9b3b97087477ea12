namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// The Samaritan sneaks down the steep road to Jericho, from shadow to shadow, while robbers look the other way. He finds the
/// hurt man whom others have passed by, puts him on his donkey and brings him to the inn.
/// </summary>
public sealed class SamaritanSneak : GameCard
{
    public override string Key => "samaritan-sneak";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { OBS2_GameController.Tutorial, TutorialScene.Build },
        { OBS2_GameController.Hud, HudScene.Build },
        { OBS2_GameController.Caught, CaughtScene.Build },
        { OBS2_GameController.TimeOver, TimeOverScene.Build },
        { OBS2_GameController.Final, FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
