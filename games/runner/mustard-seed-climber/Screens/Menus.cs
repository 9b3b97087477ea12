namespace Kelmo.Games.GraoMostarda1;

public sealed class GM1_MenuController : MenuController;

/// <summary>Shows how to climb; after that the game begins.</summary>
public sealed class GM1_TutorialController : PageTurner
{
    /// <param name="step">1 is the next page, -1 the one before.</param>
    public void ChangeIndex(int step)
    {
        if (step > 0) NextPanel();
        else if (step < 0) LastPanel();
    }

    protected override void OnLastPanelDone()
    {
        Scenes.Load("Game");
        AudioController.Instance.Stop(AudioController.SoundType.Music);
    }
}

/// <summary>After the fifth bite.</summary>
public sealed class GM1_GameOverController : Component
{
    public void LoadScene(string name) => Scenes.Load(name);
}

/// <summary>There is time to look at the top of the tree; then comes the party.</summary>
public sealed class GM1_VictoryBehavior : Component
{
    const float Looks = 18;

    protected override void OnFirstFrame() => Object.Later(Looks, () => CongratulationsController.Show("GameSelection"));
}
