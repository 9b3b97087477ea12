/*
 * Runs a round from the end of the tutorial to the last panel. SetQuestion puts a new
 * SJ2_LevelController into the spawner, and that reports back through rigthAnswer, loseLife and
 * GoOn. The Manager's playing state is the gate between them: it is switched off while an answer,
 * a mistake or the end is shown, and the rings take touches only while it is on. Every ending goes
 * through ShowResult and then QuitVictory, which leads on to the finish or to the panel for a lost
 * game.
 */
namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Asks the questions in any order, counts time, hearts and answers, and ends the game.</summary>
sealed class SJ2_UIController : TimedHud
{
    const int Hearts = 3;

    public required List<StarQuestion> questions;
    public required IReadOnlyDictionary<StarQuestion, StarPicture> figures;
    public required SceneObject spawner, tutorial, correctAnswer, panels;
    public required HeartRow lifeDisplay;
    public required Label timer, question, answer;
    public required SpokenText voice;

    public AudioClip? rigthAnswerSound, gameoverSound, skipQuestionSound, popupSound;

    /// <summary>
    /// The last heart and the clock both lead to ShowResult; only the first to take this starts the
    /// result.
    /// </summary>
    readonly FirstOnly end = new();
    readonly List<StarQuestion> answered = [];
    int lives = Hearts, levelIndex;
    bool win;

    public SJ2_UIController() => (min, sec) = (2, 30);

    /// <summary>The rings can be touched.</summary>
    public bool Waits => Manager.isPlaying;

    public bool HasErred => lives < Hearts;

    public int questionsRigth => answered.Count;

    protected override Label ClockLabel => timer;

    protected override bool ClockWaits => Led.HasLost;

    /// <summary>All is explained.</summary>
    public void CloseTutorial2()
    {
        tutorial.Active = false;
        SetQuestion();
        Manager.SetGameState(true);
    }

    public void SkipQuestion()
    {
        if (!Waits) return;
        skipQuestionSound.Play();
        SetQuestion();
    }

    /// <summary>All rings were touched in their order.</summary>
    public void rigthAnswer()
    {
        Manager.SetGameState(false);
        StarQuestion now = questions[levelIndex];
        answered.Add(now);
        rigthAnswerSound.Play();
        answer.Text = voice.Text = now.Now.Answer;
        figures[now].Appear();
        spawner.FadeTo(0, 0.8f);
        Object.Later(0.8f, () =>
        {
            popupSound.Play();
            correctAnswer.Active = true;
        });
    }

    public void GoNextQuestion()
    {
        correctAnswer.Active = false;
        popupSound.Play();
        // The picture must be sent home before the question is removed: afterwards levelIndex
        // points at the following question, or past the end.
        figures[questions[levelIndex]].GoHome();
        questions.RemoveAt(levelIndex);
        if (questions.Count == 0)
        {
            win = true;
            voice.Hush();
            ShowResult();
            return;
        }
        SetQuestion();
        spawner.Alpha = 0;
        spawner.FadeTo(1, 0.5f).After(StarPicture.Hopping / 2).Then(() => Manager.SetGameState(true));       // when the last picture has left
    }

    public void loseLife()
    {
        Manager.SetGameState(false);
        lifeDisplay.Show(--lives);
        // The wait leaves the wrong ring in view for a second. GoOn, called when the rings are
        // reset, doesn't resume play once no heart is left.
        if (lives < 1) Object.Later(1, ShowResult);
    }

    /// <summary>After a wrong ring, when all are as they were.</summary>
    public void GoOn()
    {
        if (lives > 0) Manager.SetGameState(true);
    }

    protected override void OnTimeUp()
    {
        Manager.SetGameState(false);
        ShowResult();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Manager.SetGameState(false);                                  // begun anew out of the middle
    }

    void SetQuestion()
    {
        foreach (SceneObject old in spawner.Children.ToArray()) old.Destroy();
        // A skipped question is still in the list, so it can be drawn again, even at once; only an
        // answered one is taken out. The list must not be empty here, which GoNextQuestion checks
        // first.
        levelIndex = Chance.Whole(0, questions.Count);
        Asked now = questions[levelIndex].Now;
        question.Text = now.Ask;
        voice.Text = now.Ask;
        spawner.Alpha = 1;
        spawner.Add(new SJ2_LevelController(questions[levelIndex], this));
    }

    void ShowResult()
    {
        if (end.Take()) Run(TellResult());
    }

    /// <summary>The panel speaks too: first the question is heard to its end.</summary>
    IEnumerator<Wait> TellResult()
    {
        yield return voice.Heard();
        // The answered questions are gone from the list by now, but figures still holds them, so
        // its keys serve as all that were asked.
        Show(Panels.Result(answered, figures.Keys, QuitVictory));
    }

    void QuitVictory()
    {
        if (win)
        {
            Manager.FinishGame();
            return;
        }
        gameoverSound.Play();
        // Without a win, hearts that are left mean that the time ran out.
        Show(Panels.Lost(byTime: lives > 0, again: RestartGame, leave: QuitGame));
    }

    /// <summary>In place of the one before.</summary>
    void Show(EndPanel panel)
    {
        foreach (SceneObject old in panels.Children) old.Active = false;
        panels.Add(panel);
        panel.Active = true;
    }
}
