namespace Kelmo.Games.SauloJesus2;

/// <summary>Counts the points that are still to be made, and leads to the panels around the lantern.</summary>
public sealed class ESJ2_UIController : PrefixedHud
{
    const float Showing = 1.5f, Staying = 2;

    /// <summary>The number of points that are left, for a moment after each of them.</summary>
    public required SceneObject pointGO;

    public required Label pointText;

    public required SceneObject tutorialGO, defeatGO, historyGO;

    /// <summary>Brings the first three panes of a level.</summary>
    public required Action begin;

    public AudioClip? wonGame, loseGame;

    /// <summary>One for each part of the picture.</summary>
    public int points = 16;

    readonly FirstOnly end = new();

    public static ESJ2_UIController instance => Running<ESJ2_UIController>();

    static ESJ2_GameManager Game => ESJ2_GameManager.instance;

    public void CloseTutorial()
    {
        tutorialGO.Active = false;
        Game.isPlaying = Game.tutorialDone = true;
        Led.Level = Game.levelIndex;
        begin();
    }

    /// <summary>Three panes have lit up. The lantern rests until the picture has been seen.</summary>
    public void MakeAPointSoon() => Object.Later(Showing, MakeAPoint);

    public void Defeated()
    {
        if (!end.Take()) return;
        loseGame.Play();
        defeatGO.Active = true;
    }

    /// <summary>After the last lantern comes the victory, else the next one.</summary>
    public void CloseHistory()
    {
        Game.levelIndex++;
        if (Game.levelIndex == ESJ2_GameManager.Levels)
        {
            Game.GoToVictory();
            return;
        }
        Game.SetLevelSong();
        Game.changeScene();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Game.isPlaying = false;
    }

    protected override void OnFirstFrame()
    {
        if (Game.tutorialDone) CloseTutorial();
        else tutorialGO.Active = true;
    }

    void MakeAPoint()
    {
        points = Math.Max(0, points - 1);
        if (points == 0)
        {
            if (end.Take()) ShowHistory();
            return;
        }
        pointText.Text = $"{points}";
        pointGO.StopTweens();
        pointGO.Active = true;
        pointGO.Later(Staying, () => pointGO.Active = false);
        Game.isPlaying = !end.IsTaken;
    }

    void ShowHistory()
    {
        Game.isPlaying = false;
        Game.SetVictorySong();
        wonGame.Play();
        historyGO.Active = true;
    }
}
