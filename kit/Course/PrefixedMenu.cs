namespace Kelmo.Games.Generics;

/// <summary>What the buttons do in the menu and in the victory scene of a <see cref="PrefixedManager"/>.</summary>
public abstract class PrefixedMenu : Component
{
    protected static PrefixedManager Manager => PrefixedManager.Any;

    public virtual void GoToGame() => Manager.GoToGame();

    /// <summary>Leaves the game.</summary>
    public virtual void QuitGame() => Manager.QuitToSelection();

    /// <summary>The party, after the victory scene.</summary>
    public virtual void FinishGame() => Manager.FinishGame();
}
