namespace Kelmo.Games.Casamento1;

// What the parts of the game tell each other, over the manager's dispatcher.

/// <summary>Play begins, with so many seconds.</summary>
public sealed record OnGameStart(float GameTime);

public sealed record OnTimeUpdate(float Remainingtime);

public sealed record OnTimeEnd;

/// <summary>Once a level.</summary>
public sealed record OnGameEnd(OnGameEnd.Result GameResult)
{
    public enum Result { Win, Lose_Time, Lose_Lifes }
}

/// <summary>The white fade after a win is done.</summary>
public sealed record OnGameWon;

/// <summary>The child wants to try the level again.</summary>
public sealed record OnGameReset;

public sealed record OnJumpInput;

public sealed record OnJump;

/// <summary>A finger came down on something in the street.</summary>
public sealed record OnRaycastHit(SceneObject SceneItem);

public sealed record OnWindowClicked(PBC1_WindowSlot Window);

/// <summary>An invitation has arrived.</summary>
public sealed record OnWindowHit(bool Correct, PBC1_WindowSlot? Window = null);

/// <summary>Kiro has run into something.</summary>
public sealed record OnContactWithPlayer;

public sealed record OnLifeCountChanged(int RemainingLifes);
