namespace Kelmo.Games.MurosDeJerico;

/// <summary>Says whose turn it is, the trumpets' or the child's, and shows how the answer was. One thing is shown at a time.</summary>
public sealed class MJ1_UIController : PrefixedHud
{
    const int Levels = 7;

    /// <summary>First one sees what has become of the wall.</summary>
    const float BeforePanel = 1.2f;

    public required SceneObject memorizePopUp, yourTurnPopUp, wrongAnswerPopUp;

    /// <summary>One of them praises each right answer.</summary>
    public required List<SceneObject> correctAnswerPopUps;

    /// <summary>Praises the last but one.</summary>
    public required SceneObject lastPopUp;

    public AudioClip? correctAnswerSound, wrongAnswerSound;

    /// <summary>The child may tap.</summary>
    public bool canPlay;

    SceneObject? shown;

    public static MJ1_UIController instance => Running<MJ1_UIController>();

    static MJ1_GameManager Game => MJ1_GameManager.instance;

    static MJ1_LevelController Level => MJ1_LevelController.instance;

    public bool GetPlayingState() => canPlay;

    /// <summary>The next sequence. Whatever panel led here has gone at once, so it can't lead here twice.</summary>
    public void Memorize()
    {
        canPlay = false;
        Show(null);
        StopRoutines();
        Run(canStart());
    }

    public void YourTurn()
    {
        canPlay = true;
        Show(yourTurnPopUp);
    }

    public void CorrectAnswer()
    {
        canPlay = false;
        Show(null);
        correctAnswerSound.Play();
        Object.Later(BeforePanel, Level.levelIndex switch
        {
            >= Levels => Game.GoToVictory,
            Levels - 1 => () => Praise(lastPopUp),
            _ => () => Praise(correctAnswerPopUps.GetRandomItem()),
        });
    }

    public void WrongAsnwer()
    {
        canPlay = false;
        Show(null);
        wrongAnswerSound.Play();
        Object.Later(BeforePanel, () => Praise(wrongAnswerPopUp));
    }

    protected override void OnFirstFrame()
    {
        Game.LetMusicPlay(true);
        Memorize();
    }

    IEnumerator<Wait> canStart()
    {
        yield return Wait.Seconds(1);
        if (Level.levelIndex >= Levels)
        {
            Game.GoToVictory();
            yield break;
        }
        Game.LetMusicPlay(false);
        Show(memorizePopUp);
        Level.PlayTrumpets();
    }

    void Praise(SceneObject panel)
    {
        Game.LetMusicPlay(true);
        Show(panel);
    }

    void Show(SceneObject? popUp)
    {
        shown?.Active = false;
        shown = popUp;
        popUp?.Active = true;
    }
}
