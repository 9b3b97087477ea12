namespace Kelmo.Games.Casamento2;

/// <summary>
/// The king's feast has begun, and whoever ate the invitations sits at the table too. An aim glides from face to face; when
/// it is on a rascal without a festive scarf, the child taps anywhere, and he is gone in a puff of smoke.
/// </summary>
public sealed class WeddingFeastIntruders : GameCard
{
    public const string Menu = "Casamento2Main", Tutorial = "Tutorial", Game = "Game", Final = "Final";

    public override string Key => "wedding-feast-intruders";

    public override Picture Icon => Pictures.GameIcon;

    public override SceneList Scenes => new(Key)
    {
        { Menu, MenuScene.Build },
        { Tutorial, TutorialScene.Build },
        { Game, GameScene.Build },
        { Final, LastPicture.BeforeParty },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
