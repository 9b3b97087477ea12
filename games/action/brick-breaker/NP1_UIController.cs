/*
 * Shows the tutorial page by page and holds play back until it is over, then shows or sounds how
 * the game ends. OnFirstFrame skips the pages once tutorialDone is set; otherwise
 * NextTutorialScene starts play after the last. The state lives in NP1_GameManager, so it must
 * exist first.
 */
namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Lets the play begin when the pages were read, and ends it.</summary>
public sealed class NP1_UIController : PrefixedHud
{
    /// <summary>A page for each child.</summary>
    public required SceneObject tutorialGO;

    public required EndPanel defeatGO;

    public required AudioClip defeatSound, victorySound;

    int tutorialIndex;

    public static NP1_UIController instance => Running<NP1_UIController>();

    static NP1_GameManager Game => NP1_GameManager.instance;

    public void SetGameSong() => Game.PlayMusic(Game.gameTheme);

    public void NextTutorialScene()
    {
        tutorialIndex++;
        // The index starts at 0, so the first call shows page 1; with three pages the third call
        // matches none and starts play.
        for (int page = 0; page < tutorialGO.Children.Count; page++) tutorialGO.Children[page].Active = page == tutorialIndex;
        if (tutorialIndex < tutorialGO.Children.Count) return;
        tutorialGO.Active = false;
        Game.isPlaying = Game.tutorialDone = true;
    }

    public void Win()
    {
        Game.isPlaying = false;
        Game.GoToVictory();
        victorySound.Play();
    }

    public void Defeat()
    {
        defeatGO.Active = true;
        defeatSound.Play();
    }

    protected override void OnFirstFrame()
    {
        SetGameSong();
        Game.isPlaying = false;
        tutorialGO.Active = !Game.tutorialDone;
        if (Game.tutorialDone) Object.Later(1, () => Game.isPlaying = true);
    }
}
