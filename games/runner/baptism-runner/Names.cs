namespace Kelmo.Games.BatismoNuva;

// What this game calls the parts of a lane runner.

public sealed class BL2_NascimentoGameManager : LaneManager;

public sealed class BL2_TutorialController : LaneTutorial;

public sealed class BL2_NascimentoPlayer : LanePlayer
{
    public override void OnPressed(LaneController lane)
    {
        World.Current.Log.Write($"Colidi! {lane.Object.Name}");
        base.OnPressed(lane);
    }
}
