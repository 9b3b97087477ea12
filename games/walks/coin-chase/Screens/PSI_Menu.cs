namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The ways out of the menu lead through a white cover.</summary>
public sealed class PSI_Menu : PrefixedMenu
{
    const float Fades = 0.5f;

    public override void GoToGame() => Fade(base.GoToGame);

    public override void QuitGame() => Fade(base.QuitGame);

    static void Fade(Action then)
    {
        PSI_GameManager.instance.changedLevel();
        ScreenFade.Through(then, Fades);
    }
}
