namespace Kelmo.Games.OvelhaPerdida2;

// What the parts of the game tell each other through the manager's dispatcher.

/// <summary>A direction is held; told in every frame.</summary>
public sealed class OnDirectionalInput
{
    public Vector2 Direction { get; set; }
}

public sealed class OnPlankCollected
{
    /// <summary>Nothing is shown if it is empty.</summary>
    public string Message { get; set; } = "";
}

/// <summary>The shepherd has thrown it to the bridge, which is shown meanwhile.</summary>
public sealed class OnPlankFalls
{
    public float Duration { get; set; }
}

public sealed record OP2_BridgeMessage(string Title, string UpperMessage, string LowerMessage);

/// <summary>The shepherd stands before a bridge that has something new to tell.</summary>
public sealed class OnBridgeReached
{
    public required OP2_BridgeMessage Message { get; set; }

    public int PlankCount { get; set; }
}

/// <summary>The shepherd has come into a yard that isn't solved.</summary>
public sealed class OnPuzzleEnter
{
    public required OP2_Puzzle Puzzle { get; set; }
}

/// <summary>It is solved, or he has left it.</summary>
public sealed class OnPuzzleExit
{
    public required OP2_Puzzle Puzzle { get; set; }
}

public sealed class OnPuzzleRestart;

/// <summary>A box has fallen into its hole.</summary>
public sealed class OnPuzzlePieceStored;

public sealed class OnUpdateTime
{
    public int RemainingSeconds { get; set; }
}

public sealed class OnGameLose;

/// <summary>The sheep is found.</summary>
public sealed class OnFinalAnimation
{
    public Vector2 Pivot { get; set; }

    public float Duration { get; set; }
}

public sealed class OnGameEnd;

public sealed class OnGameRestart;

public sealed class OnGameExit;
