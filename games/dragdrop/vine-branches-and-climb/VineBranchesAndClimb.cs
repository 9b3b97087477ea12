using Kelmo.Games.Videira1.Game1;
using Kelmo.Games.Videira1.Game2;

namespace Kelmo.Games.Videira1;

/// <summary>
/// A vine climbs an old watchtower. First its loose branches are put back before they wither; then Kiro climbs to the top,
/// cuts what is dry and picks the grapes.
/// </summary>
public sealed class VineBranchesAndClimb : GameCard
{
    public override string Key => "vine-branches-and-climb";

    public override ScreenOrientation Orientation => ScreenOrientation.Portrait;

    public override Picture Beside(string scene) => Pictures.Beside;

    public override Picture Icon => Pictures.GameIcon;

    public override bool LeavesBehindLoading => true;

    public override SceneList Scenes => new(Key)
    {
        { "VR1_Menu", MenuScene.Build },
        { "TutorialGame1", TutorialScene.ForBranches },
        { "VR1_Game1", BranchScene.Build },
        { "TutorialGame2", TutorialScene.ForClimb },
        { "VR1_Game2", ClimbScene.Build },
    };

    public override Action<Scene> Last => LastPicture.Build;

    public override IFairPlayer NewPlayer() => new FairPlayer();
}
