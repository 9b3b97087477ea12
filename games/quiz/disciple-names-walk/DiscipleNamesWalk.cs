namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>
/// A morning at the lake. Jesus walks along the shore and meets his friends, one after the other. The child spells who it is,
/// and each friend joins the row behind Jesus.
/// </summary>
public sealed class DiscipleNamesWalk : GameCard
{
    public override string Key => "disciple-names-walk";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { GameTutorialController.SceneName, GameTutorialController.Build },
        { TipController.SCENE_NAME, TipController.Build },
        { EndScene.SCENE_NAME, EndScene.Build },
    };

    public override Action<Scene> Last => EndScene.Picture;

    public override IFairPlayer NewPlayer() => new SpellingPlayer();
}
