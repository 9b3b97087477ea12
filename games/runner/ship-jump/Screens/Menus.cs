namespace Kelmo.Games.JesusAcalmaATempestade2;

public sealed class JAT2_MainMenu : MenuController
{
    public void StartGame() => OnPlayClick();

    /// <summary>A game that survived its scene would run on behind the next one.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Scenes.Find("GameController")?.Destroy();
    }
}

/// <summary>Who keeps the jump button down jumps again as soon as he has landed.</summary>
public sealed class JAT2_HoldDownButton(Button button, Action m_method) : Kelmo.Generics.HoldDownButton(button, m_method);
