namespace Kelmo.Games.GiraGira;

/// <summary>The title's way into the show: a second after the tap all turns white, then the curtains close.</summary>
public sealed class MainMenu_Button : Component
{
    const float Wait = 1;

    public required SceneObject thatWhiteScreen;
    public required GameManager gameManager;

    bool hasClicked;
    float endOfTime;

    public void Click() => hasClicked = true;

    protected override void OnFrame()
    {
        if (!hasClicked) return;
        endOfTime += Time.Delta;
        if (endOfTime < Wait) return;
        thatWhiteScreen.Active = true;
        if (thatWhiteScreen.Get<FadeToWhite>().timeHasEnded) gameManager.ChangeScene();
    }
}
