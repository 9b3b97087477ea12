/*
 * Leads the child through the words one by one. Ask shows a word's sentence and question, a chosen
 * balloon brings the arrow through ConfirmAppear, and ConfirmWord judges it. The verdict then goes
 * on to NextQuote or LoseChance. Two flags, isReady and isJudged, decide when balloons may answer,
 * and wordIndex says which word is wanted. Before the first question the intro and tutorial pages
 * have to be closed in turn.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The sentence and its words, the child's three tries, and the word book.</summary>
sealed class TB2_UIController : PrefixedHud
{
    /// <summary>
    /// GameScene makes its row with 3 hearts and FairPlayer compares with 3 too, so all three
    /// numbers change together.
    /// </summary>
    const int MostLives = 3;

    /// <summary>So long no balloon answers at first: who taps the last page twice hasn't chosen the one behind its arrow.</summary>
    const float FirstLook = 0.8f;

    const float HeartAfter = 1, QuoteAfter = 3, SendFarthest = 288;

    readonly AudioClip confirmAudio = Sounds.Effect("tap"), gameOver = Sounds.Effect("harp-down"), lostChance = Sounds.Effect("heart-lost");
    /// <summary>
    /// isReady is set once, after the tutorial; isJudged is true from the tap on the arrow until
    /// the next try begins.
    /// </summary>
    bool isReady, isJudged;

    public required TB2_LevelController Level { get; init; }
    public required Question Asked { get; init; }
    public required Asker Asker { get; init; }
    public required Verdict Verdict { get; init; }
    public required SpokenText Voice { get; init; }
    public required WordBook Book { get; init; }

    public required Label quote;
    public required HeartRow lifeDisplay;
    public required SceneObject confirmButton, defeat, intro, tutorial1, tutorial2;

    public static TB2_UIController instance => Running<TB2_UIController>();

    public int wordIndex { get; private set; }

    public int lives { get; private set; } = MostLives;

    /// <summary>A balloon can be chosen.</summary>
    public bool Listens => isReady && !isJudged;

    /// <summary>What the sentence wants now.</summary>
    public string Expected => Level.Lists[Words.Wanted(wordIndex)][wordIndex];

    /// <summary>The balloon that is wanted, then the arrow: shown only to who has lost.</summary>
    public SceneObject NextStep =>
        confirmButton.Active && Level.choosenWord == Expected ? confirmButton : Level.Balloons.First(balloon => balloon.Word == Expected).Object;

    static TB2_GameManager Game => TB2_GameManager.instance;

    /// <summary>Comes beside the chosen balloon: the arrow sends it down to who asks. A tick would say that it is right.</summary>
    public void ConfirmAppear(SceneObject balloon)
    {
        // The child has acted, so the asker needn't call again.
        CancelCall();
        confirmButton.Active = false;                                 // and so pops up anew
        // Kept within 288 of the middle: a balloon at x 200 would put the arrow at 326, and it
        // stops at 288.
        confirmButton.Position = new(Math.Clamp(balloon.WorldPosition.X + 126, -SendFarthest, SendFarthest), balloon.WorldPosition.Y - 90);
        confirmButton.Active = true;
    }

    public void ConfirmWord()
    {
        // A second tap or Enter during the verdict would otherwise judge the same balloon twice
        // and cost another heart.
        if (isJudged || !confirmButton.Active) return;
        isJudged = true;
        confirmButton.Active = false;
        confirmAudio.Play();
        Voice.Hush();
        bool isRight = Level.VerifyWord(Expected);
        Level.hasChosen = false;
        CancelCall();
        Book.Active = false;
        // Relies on a chosen balloon, which there is because the arrow comes up only beside one.
        Asker.Receive(Level.Chosen!.Object.WorldPosition, Level.Chosen.Holder.Language, isRight);
        // A right word gets its verdict at once; a wrong one loses its heart a second later, after
        // the asker has received the balloon.
        if (isRight) Verdict.Show(isRight: true, next: NextQuote);
        else Object.Later(HeartAfter, () =>
        {
            lives--;
            lostChance.Play();
            lifeDisplay.Show(lives);
            Verdict.Show(isRight: false, next: LoseChance);
        });
    }

    /// <summary>The child chooses again, or that was the last heart.</summary>
    public void LoseChance()
    {
        Level.SetBallons();
        // Without hearts isJudged stays true, so no balloon answers behind the defeat panel.
        if (lives == 0)
        {
            defeat.Active = true;
            gameOver.Play();
        }
        else
        {
            isJudged = false;
            Book.PutBack();
            Asker.Wait();
            Asker.Call();
        }
    }

    public void NextQuote()
    {
        if (wordIndex == Words.Count - 1)
        {
            Game.GoToVictory();
            return;
        }
        // Each sentence has two words, so an odd index ends one: after word 1 comes the text
        // found.1, and three seconds later quote.2.
        bool isPartDone = wordIndex % 2 == 1;
        if (isPartDone) quote.Text = Texts.Get($"found.{wordIndex}");
        // Raised before NextLevel, since the level reads this number through the function it was
        // given.
        wordIndex++;
        Level.NextLevel();
        isJudged = false;
        if (isPartDone)
        {
            Asked.Hide();
            Object.Later(QuoteAfter, Ask);
        }
        else Ask();
    }

    public void CloseIntro()
    {
        // When this screen is created again, OnCreated sees this and begins with the tutorial
        // instead of the story.
        Game.started = true;
        (intro.Active, tutorial1.Active) = (false, true);
    }

    public void CloseTutorial1() => (tutorial1.Active, tutorial2.Active) = (false, true);

    public void CloseTutorial2()
    {
        tutorial2.Active = false;
        Object.Later(FirstLook, () => isReady = true);
        SayQuestion();
    }

    public void SayQuestion()
    {
        CancelCall();
        Voice.Text = Asked.Spoken;
        // The asker calls only when the voice has had time to finish. CancelCall before it keeps
        // repeated taps from piling up calls.
        Object.Later(Voice.Seconds, Asker.Call);
    }

    /// <summary>
    /// Finds the waiting call by its method, so it must be scheduled as Asker.Call itself and not
    /// wrapped in a lambda.
    /// </summary>
    void CancelCall() => Object.CancelCalls(Asker.Call);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Only the first word has its balloon answer the asker's call, as a hint.
        Asker.OnCalled = () => { if (wordIndex == 0) Level.Answer(Asker.Language); };
        (Game.started ? tutorial1 : intro).Active = true;
    }

    protected override void OnFirstFrame()
    {
        Level.StartLevel();
        Ask();
    }

    void Ask()
    {
        quote.Text = Texts.Get($"quote.{wordIndex}");
        Asker.Ask(wordIndex, Words.Wanted(wordIndex));
        Book.PutBack();
        Book.Sought = (wordIndex, Words.Wanted(wordIndex));
        Asked.Show(Level.Lists[Words.Own][wordIndex], Words.Wanted(wordIndex));
        // Silent at the first word, when the tutorial still covers the game; CloseTutorial2 speaks
        // that question instead.
        if (Listens) SayQuestion();
    }
}
