namespace Kelmo.Games.Videira1.Game1;

// What the parts of the first half tell each other over the dispatcher of VR1_GameManager.

public sealed record OnGameStart;

/// <summary>The camera is to rise to this vine.</summary>
sealed record OnVineShowAnimation(VR1_Vine Vine);

/// <summary>It is there.</summary>
public sealed record OnVineActivate;

/// <summary>A branch has found its place.</summary>
public sealed record OnCorrectVine;

/// <summary>A branch came to a wrong place.</summary>
public sealed record OnWrongVine;

public sealed record OnVineCompleted;

/// <summary>What is still loose withers.</summary>
public sealed record OnTimerEnd;

public sealed record OnHeartCountChanged(int RemainingHearts);

public sealed record OnLifeEnd;

/// <summary>The last vine is done; so many were below it.</summary>
public sealed record OnGameEnd(int VineCount);

public sealed record OnRestartGame;

public sealed record OnCloseGame;
