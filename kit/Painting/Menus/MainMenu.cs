using Dravon.Loading;
using Settings.Audio;

namespace Settings;

/// <summary>Leads to both ways of drawing: to the week's drawings, which are coloured, or to the free one.</summary>
public sealed class MainMenu : Component
{
    const float FadeSeconds = 1;

    static readonly PerRun<MainMenu?> first = new();

    /// <summary>Covers the screen in the state "Fade In", and uncovers it in "Fade Out".</summary>
    public required SceneObject fadeInAnimator;

    /// <summary>The choice between both ways; none where only one is offered.</summary>
    public SceneObject? difficultyPanel;

    /// <summary>The week's drawings.</summary>
    public required SceneObject themesPanel;

    /// <summary>On means that the game is heard.</summary>
    public required Toggle m_toggle;

    public static MainMenu? instance => first.Value.Alive() ? first.Value : null;

    public void SelectEasyDifficulty() => Run(Change(toThemes: true));

    public void BackToDifficultySelection() => Run(Change(toThemes: false));

    public void SelectAdvancedDifficulty() => Run(OpenFreeDrawing());

    /// <summary>One step back: to the choice, or out of the game.</summary>
    public void GoBack()
    {
        if (difficultyPanel is { Active: false }) BackToDifficultySelection();
        else ExitGame();
    }

    public void ExitGame()
    {
        GameStatus.instance?.DestroyMe();
        LoadingManager.Scene.LoadPathWithRemoteContent("GameSelection");
    }

    public void MuteToggle()
    {
        float volume = World.Current.Mixer.Volume;
        m_toggle.SetQuietly(volume == 0);
        World.Current.Mixer.Volume = volume == 0 ? 1 : 0;
    }

    public void FadeIn()
    {
        fadeInAnimator.Active = true;
        fadeInAnimator.Restart("Fade In");
    }

    public void FadeOut() => fadeInAnimator.Restart("Fade Out");

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
        else Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        GameStatus status = GameStatus.instance!;
        if (difficultyPanel is not null) difficultyPanel.Active = !status.LoadedFromScene || status.AdvancedScene;
        themesPanel.Active = difficultyPanel is not { Active: true };
        status.LoadedFromScene = false;
        AudioHandler.instance!.OpenMenu();
        m_toggle.SetQuietly(World.Current.Mixer.Volume != 0);
        Time.Scale = 1;
    }

    IEnumerator<Wait> Change(bool toThemes)
    {
        FadeIn();
        yield return Wait.Seconds(FadeSeconds);
        difficultyPanel?.Active = !toThemes;
        themesPanel.Active = toThemes;
        yield return Wait.Frame;
        FadeOut();
        yield return Wait.Seconds(FadeSeconds);
        fadeInAnimator.Active = false;
    }

    IEnumerator<Wait> OpenFreeDrawing()
    {
        FadeIn();
        yield return Wait.Seconds(FadeSeconds);
        GameLoader.instance!.LoadScene(Painting.FabricaMain.FreeDrawing);
    }
}
