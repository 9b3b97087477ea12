namespace Kelmo.Games.OBomPastor2;

// What the parts of the game tell each other, over the manager's Dispatcher.

/// <summary>The tutorial is closed, or there was none.</summary>
public sealed record OnGameStart;

/// <summary>The round is dealt, and its shepherds stand there to be remembered.</summary>
public sealed record OnPrepareRound(OBP2_GameManager.Round Round, int RoundIndex);

public sealed record OnMemorizationPopupClicked;

public sealed record OnMemorizationTimerUpdate(float RemainingTime);

public sealed record OnMemorizationTimerEnd;

/// <summary>Cover everything in white.</summary>
public sealed record OnWhiteTransitionIn;

/// <summary>Let the white fade away.</summary>
public sealed record OnWhiteTransitionOut;

public sealed record OnWhiteTransitionFinished;

/// <summary>Behind the white the thieves join the shepherds.</summary>
public sealed record OnRoundBegin;

public sealed record OnRoundBeginPopupClicked;

public sealed record OnRaycastHit(SceneObject SceneItem);

public sealed record OnShepherdSelected(bool Innocent);

public sealed record OnThiefCaught(int TotalCaught);

public sealed record OnChancesChanged(int Remaining);

/// <summary>All thieves of the round are caught.</summary>
public sealed record OnRoundEnd;

public sealed record OnGameOverChances;

public sealed record OnGameOverTime;
