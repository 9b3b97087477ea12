namespace Dravon.Mekto;

/// <summary>What the buttons and animations of a step call: it is won or lost, it goes on, it ends.</summary>
public class GameplayEvents : Component
{
    public Action? onStart, gameSuccess, gameFail;

    /// <summary>The step begins again by itself, without being loaded anew.</summary>
    public Action? onFastReset;

    static MinigameManager? Game => MinigameManager.instance;

    public void Success() => gameSuccess?.Invoke();

    public void SuccessNext()
    {
        Game?.PlayNext();
        Time.Scale = 1;
    }

    public void Fail() => gameFail?.Invoke();

    public void FailNext(int index)
    {
        MinigameManager.GoToStep(index);
        Time.Scale = 1;
    }

    public void SetTime(float time) => Time.Scale = time;

    public void CallNextScene() => Game?.PlayNext();

    public void CallCongratulation() => Game?.Congratulation();

    public void Reset(bool fastReset)
    {
        if (fastReset) onFastReset?.Invoke();
        else Game?.Reload();
    }

    public void ExitMiniGame()
    {
        Game?.LeaveMinigame();
        Time.Scale = 1;
    }

    protected override void OnFirstFrame() => onStart?.Invoke();
}

/// <summary>Begins only when it is told to, and a while later.</summary>
public sealed class GameplayEventsCustomStart : GameplayEvents
{
    public float StartDelay;

    public void CustomStart() => Run(StartDelayed());

    public IEnumerator<Wait> StartDelayed()
    {
        yield return Wait.Seconds(StartDelay);
        onStart?.Invoke();
    }

    protected override void OnFirstFrame() { }
}
