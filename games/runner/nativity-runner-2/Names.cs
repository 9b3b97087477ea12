namespace Kelmo.Games.Nascimento;

// What this game calls the parts of a lane runner.

public sealed class NJ2_NascimentoGameManager : LaneManager;

public sealed class NJ2_TutorialController : LaneTutorial;

public sealed class NJ2_NascimentoPlayer : LanePlayer;

public sealed class NJ2_StarCounter : LaneStarCounter;
