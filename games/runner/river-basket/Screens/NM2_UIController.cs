/*
 * Leads from story to tutorial to play by switching panels, and keeps the hearts. The round ends
 * in one of two ways: the clock runs out and Victory follows, or the last heart goes and the
 * defeat panel opens. Both switch the playing state off first.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Story, tutorial and play one after the other; hearts, the clock that wins, and the end of the last heart.</summary>
public sealed class NM2_UIController : TimedHud
{
    public required SceneObject intro, tutorial, gameplay, defeat;
    public required HeartRow lifeDisplay;
    public required Label timer;
    public AudioClip? endgame;

    public int lives = 3;

    public NM2_UIController() => min = 3;

    public static NM2_UIController instance => Running<NM2_UIController>();

    protected override Label ClockLabel => timer;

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

    /// <summary>
    /// With three hearts a flower changes nothing.
    /// </summary>
    public void IncreaseLife()
    {
        if (lives >= 3) return;
        lives++;
        lifeDisplay.Show(lives);
    }

    /// <summary>
    /// The check for zero keeps a late bump from opening the defeat panel twice. Every counted bump
    /// stops the basket, the last one too.
    /// </summary>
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

    /// <summary>The basket has arrived.</summary>
    protected override void OnTimeUp()
    {
        Game.SetGameState(false);
        endgame.Play();
        Game.GoToVictory();
    }

    protected override void OnFrame()
    {
        // A test key that starts play without closing any panel.
        if (TestKeys.Pressed(Key.C)) Game.SetGameState(true);
    }
}
