namespace Kelmo.Games.Nascimento;

// What this game calls the parts of a lane runner.

public sealed class BB1_NascimentoGameManager : LaneManager;

public sealed class BB1_TutorialController : LaneTutorial;

public sealed class BB1_NascimentoPlayer : LanePlayer;

public sealed class BB1_StarCounter : LaneStarCounter;
