namespace Kelmo.Games.Casamento2;

// What the parts of the game tell each other. The manager hands it out once a frame, in the order in which it happened.

/// <summary>So many seconds for all rounds together.</summary>
public sealed record OnGameStart(float GameDuration);

/// <summary>A group sits at the table, counted from 0.</summary>
public sealed record OnRoundPrepareBegin(int Index);

/// <summary>The child has seen the card.</summary>
public sealed record OnRoundPrepareEnd;

public sealed record OnRoundStart(PBC2_GuestGroup Group);

/// <summary>The child tapped while the aim was on something.</summary>
public sealed record OnAimHit(SceneObject SceneItem);

public sealed record OnIntruderHit(PBC2_Guest Intruder);

public sealed record OnIntruderFoundCountChanged(int Count);

public sealed record OnWrongIntruderCountChanged(int Count);

/// <summary>No intruder is left at the table.</summary>
public sealed record OnRoundEnd;

public sealed record OnNextRound;

/// <summary>The white over everything fades to this opacity.</summary>
public sealed record OnWhiteTransitionBegin(float Value, float Duration);

public sealed record OnWhiteTransitionEnd;

public sealed record OnTimerEnd;

public sealed record OnGameEnd(OnGameEnd.Result GameResult)
{
    public enum Result { Win, Timeout, Lose }
}

public sealed record OnGameRestart;
