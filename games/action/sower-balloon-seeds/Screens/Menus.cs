namespace Kelmo.Games.Semeador1;

public sealed class OS1_MenuController : MenuController;

/// <summary>Three pages: where to sow, where not to, and how to get past a bird.</summary>
public sealed class OS1_TutorialController : PageTurner
{
    /// <param name="p_index">1 is the next page, -1 the one before.</param>
    public void ChangeIndex(int p_index)
    {
        if (p_index > 0) NextPanel();
        else if (p_index < 0) LastPanel();
    }

    protected override void OnLastPanelDone()
    {
        OS1_GameController.Forget();
        Scenes.Load("Game");
    }
}
