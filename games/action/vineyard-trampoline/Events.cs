namespace Kelmo.Games.TrabalhadoresVinha1;

// What the parts of the game tell each other, over the manager's Dispatcher.

/// <summary>Play begins.</summary>
/// <param name="GrapeCount">So many are to be caught.</param>
/// <param name="GameTime">In seconds.</param>
public sealed record OnGameStart(int GrapeCount, float GameTime);

/// <summary>Play is over: all grapes caught, no lives or no time left.</summary>
public sealed record OnGameEnd;

/// <summary>The white fade at the end is done.</summary>
public sealed record OnGameExit;

public sealed record OnJumpInput;

/// <summary>One step of steering.</summary>
/// <param name="Direction">Negative to the left, positive to the right.</param>
public sealed record OnHorizontalInput(float Direction);

/// <summary>The worker has landed and sinks into the trampoline.</summary>
public sealed record OnBounceBegin(bool PowerBounce, float Duration);

/// <summary>The trampoline throws him up again.</summary>
public sealed record OnBounceEnd;

/// <summary>Another colour is wanted from now on, perhaps the same once more.</summary>
public sealed record OnGrapeColorChanged(GrapeColor Color);

/// <summary>The worker touched a ripe one.</summary>
public sealed record OnGrapeCollected(TV1_Grape Grape);

/// <param name="Correct">It had the wanted colour.</param>
public sealed record OnGrapeCollectedEvaluated(bool Correct, TV1_Grape Grape);

/// <summary>So many of the wanted colours are caught by now.</summary>
public sealed record OnGrapeCountChanged(int Count);

/// <summary>Nobody caught it in time.</summary>
public sealed record OnGrapeDecayed(TV1_Grape Grape);

/// <summary>So many lives are left.</summary>
public sealed record OnLifeCountChanged(int Count);
