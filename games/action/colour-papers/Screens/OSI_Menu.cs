namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The ways out of the menu lead through a white cover.</summary>
public sealed class OSI_Menu : PrefixedMenu
{
    const float Fades = 1;

    public override void GoToGame() => ScreenFade.Through(base.GoToGame, Fades);

    public override void QuitGame() => ScreenFade.Through(base.QuitGame, Fades);
}
