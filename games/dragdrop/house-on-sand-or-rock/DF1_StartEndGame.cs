namespace Kelmo.Games.DoisFundamentos;

/// <summary>The buttons of the menu and of the storm.</summary>
public sealed class DF1_StartEndGame : PrefixedMenu
{
    /// <summary>After the first storm the child builds on the other ground; after the second one comes the party.</summary>
    public override void FinishGame()
    {
        DF1_GameManager game = DF1_GameManager.instance;
        if (game.levelIndex > 0)
        {
            base.FinishGame();
            return;
        }
        game.levelIndex = 1;
        game.sand = !game.sand;
        game.PlayGameSound();
        game.GoToGame();
    }
}
