namespace Kelmo.Games.OBomPastor2;

/// <summary>
/// Morning at the fold: the low sun draws each shepherd on the wall. Then the fog rolls by, and there are more people than
/// before. Whoever wasn't there is a thief in disguise, and vanishes in a puff of smoke when he is tapped.
/// </summary>
public sealed class ShepherdAndThieves : GameCard
{
    public override string Key => "shepherd-and-thieves";

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Game", GameScene.Build },
        { "Tutorial", TutorialScene.Build },
        { "Final", FinalScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
