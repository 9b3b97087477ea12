namespace Kelmo.Games.Videira1.Game2;

// What the parts of the second half tell each other over the dispatcher of VR1_GameManager.

public sealed record OnGameStart;

public sealed record OnClickCut;

public sealed record OnClickChest;

/// <summary>So many have been cut.</summary>
public sealed record OnCutBranch(int BranchCount);

/// <summary>So many have been picked.</summary>
public sealed record OnCollectGrape(int GrapeCount);

/// <summary>Something was left on the vine.</summary>
public sealed record OnGroundCollision;

public sealed record OnHeartCountChanged(int RemainingHearts);

public sealed record OnLifeEnd;

public sealed record OnTimerEnd;

/// <summary>Kiro is at the top.</summary>
public sealed record OnGameEnd;

public sealed record OnRestartGame;

public sealed record OnCloseGame;
