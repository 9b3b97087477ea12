namespace Kelmo.Games.PreciosoPresente;

/// <summary>
/// Everybody comes to the stable: the child drags each one to its shadow. Then a present is decorated, its ribbons are
/// pulled, and there is the most precious gift of all.
/// </summary>
public sealed class PreciousGift : GameCard
{
    public override string Key => "precious-gift";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "GameObjectiveOne", ObjectiveOneScene.Build },
        { "GameObjectiveTwo", ObjectiveTwoScene.Build },
        { ObjectiveModalManager.SCENE_NAME, ModalScene.Build },
        { FinalSceneManager.SCENE_NAME, FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
