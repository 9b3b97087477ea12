namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Story, tutorial and play one after the other; hearts, the clock that wins, and the end of the last heart.</summary>
public sealed class NM2_UIController : PrefixedHud
{
    public required SceneObject intro, tutorial, gameplay, defeat;
    public required HeartRow lifeDisplay;
    public required Label timer;
    public AudioClip? endgame;

    public int lives = 3;
    public int min = 3;
    public int sec;

    public static NM2_UIController instance => Scenes.Find<NM2_UIController>()!;

    static NM2_GameManager Game => NM2_GameManager.instance;

    public int GetMinutes() => min;

    public int GetSeconds() => sec;

    public void CloseIntro()
    {
        intro.Active = false;
        tutorial.Active = true;
    }

    public void CloseTutorial()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        Game.SetGameState(true);
    }

    public void IncreaseLife()
    {
        if (lives >= 3) return;
        lives++;
        lifeDisplay.Show(lives);
    }

    public void DecreaseLife()
    {
        if (lives <= 0) return;
        lives--;
        lifeDisplay.Show(lives);
        NM2_MoisesManager.instance.SetMove(false);
        if (lives > 0) return;
        Game.SetGameState(false);
        defeat.Active = true;
    }

    /// <summary>A second has passed.</summary>
    public void Tick()
    {
        sec--;
        if (sec < 0)
        {
            min--;
            sec = 59;
        }
        if (min < 0)
        {
            min = sec = 0;
            Game.SetGameState(false);
            AudioController.Instance.Play(endgame, AudioController.SoundType.SoundEffect2D);
            Game.GoToVictory();
        }
        WriteClock();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        WriteClock();
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.C)) Game.SetGameState(true);
    }

    void WriteClock() => timer.Text = ClockText.Short(min * 60 + sec);
}
