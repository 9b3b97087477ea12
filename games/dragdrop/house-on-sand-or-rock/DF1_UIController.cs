namespace Kelmo.Games.DoisFundamentos;

/// <summary>The choice of the ground, the hint, and the panels around the building site.</summary>
public sealed class DF1_UIController : PrefixedHud
{
    const float Coming = 1, Growing = 0.5f, Carrying = 1.5f, Resting = 1;

    /// <summary>The choice, and after it the hint.</summary>
    public required SceneObject tutorialGO, choiceGO, tutorialAnimGO;

    /// <summary>The building sites, the land around each, and the parts.</summary>
    public required SceneObject sandGO, rockGO, spitGO, cliffGO, shelfGO;

    public required SceneObject popupGO, defeatGO;

    /// <summary>Play the hint.</summary>
    public required SceneObject hand, piece, piecePlace;

    public AudioClip? defeatSound;

    static readonly PerRun<DF1_UIController?> current = new();

    public static DF1_UIController instance => current.Value!;

    static DF1_GameManager Game => DF1_GameManager.instance;

    /// <summary>Leads from the hint to the building site.</summary>
    SceneObject PlayButtonTutorial => tutorialAnimGO.Child("Sheet/On")!;

    /// <param name="state">Sand; else rock.</param>
    public void ChooseTerrain(bool state)
    {
        Game.sand = state;
        startTutorial();
    }

    public void startTutorial()
    {
        choiceGO.Active = false;
        tutorialAnimGO.Active = true;
        PlayButtonTutorial.Active = false;
        Run(Show());
    }

    public void CloseTutorial()
    {
        tutorialGO.Active = false;
        shelfGO.Active = (Game.sand ? sandGO : rockGO).Active = (Game.sand ? spitGO : cliffGO).Active = true;
        Game.isPlaying = Game.tutorialDone = true;
    }

    /// <summary>Tells that not all parts are in their places yet, or goes away again. Meanwhile the time stands still.</summary>
    public void ShowPopup(bool state)
    {
        Game.isPlaying = !state;
        popupGO.Active = state;
    }

    public void Defeat()
    {
        Game.isPlaying = false;
        defeatGO.Active = true;
        defeatSound.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        current.Value = this;
        Game.isPlaying = false;
    }

    protected override void OnFirstFrame()
    {
        if (Game.tutorialDone) CloseTutorial();
        else tutorialGO.Active = true;
    }

    IEnumerator<Wait> Show()
    {
        Vector2 free = hand.Position, shelf = piece.Position, size = piece.Scale;
        while (!Game.tutorialDone)
        {
            (hand.Position, piece.Position, piece.Scale) = (free, shelf, size);
            yield return hand.SlideTo(piece.Position, Coming, Ease.Linear);
            piece.ScaleTo(1, Growing);
            hand.SlideTo(piecePlace.Position, Carrying, Ease.Linear);
            yield return piece.SlideTo(piecePlace.Position, Carrying, Ease.Linear);
            PlayButtonTutorial.Active = true;
            yield return Wait.Seconds(Resting);
        }
    }
}
