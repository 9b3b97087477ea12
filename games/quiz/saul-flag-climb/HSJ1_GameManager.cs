/*
 * Keeps the state of a level in currentSubLevel, life and Mistakes. The first frame has the stage
 * ask question 0, and CheckCard then branches on the judged card. A right one sends its picture to
 * the flag and starts Kiro; RemoveCurrentFlagFromTop has to run before PlantFlag, since PlantFlag
 * moves currentSubLevel on. A wrong one costs a heart after a pause and leaves currentSubLevel as
 * it is. Panels stand between the questions, and the two Click methods ask whatever Now gives.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Leads through a level: five questions, each with its flag, and three hearts.</summary>
sealed class HSJ1_GameManager : Component
{
    public const int SubLevels = 5, Lives = 3;

    const float FirstQuestion = 1, QuestionAfterPanel = 1.5f, WrongIsSeen = 2.5f, PanelAfterFlag = 0.5f;

    readonly AudioClip gameOver = Sounds.Effect("heart-lost"), comemoracao = Sounds.Effect("level-up"), lost = Sounds.Effect("time-up");

    public required Question[] Questions { get; init; }
    public required HSJ1_KiroBehaviour kiroBehaviour;
    public required SceneObject[] flagHolders, flags;
    public required Neighbour[] neighbours;
    public required HeartRow lifesGO;
    public required Stage Stage { get; init; }
    public required Dazzle Light { get; init; }
    public required SceneObject youLosePanel, youWinPanel;
    public required PicturePanel youWinSubLevelPanel, youLoseSubLevelPanel;
    public required int currentLevel;

    public int life { get; private set; } = Lives;

    /// <summary>5 when the level is won.</summary>
    public int currentSubLevel { get; private set; }

    /// <summary>Cards that were wrong; the heart goes a little later.</summary>
    public int Mistakes { get; private set; }

    /// <summary>Where the present flag belongs.</summary>
    public SceneObject FlagHolder => flagHolders[currentSubLevel];

    /// <summary>
    /// Valid while currentSubLevel is 0 to 4; after the fifth flag it is 5, so nothing may read
    /// this or FlagHolder then.
    /// </summary>
    Question Now => Questions[currentSubLevel];

    /// <summary>A card was confirmed. Until the panel's button all others are deaf.</summary>
    public void CheckCard(bool isRight)
    {
        Stage.Judge(isRight);
        if (isRight) FindRightAnswer();
        else Run(FindWrongAnswer());
    }

    /// <summary>The picture flies up to the flag, and Kiro climbs after it.</summary>
    public void FindRightAnswer()
    {
        Picture right = Pictures.Of(Now.Right);
        // The callback reads currentSubLevel when it runs, not here, so the picture has to arrive
        // before PlantFlag raises the number.
        Stage.SendToFlag(right, flags[currentSubLevel], () => flags[currentSubLevel].Get<Image>().Picture = Pictures.Flag(currentSubLevel, right));
        kiroBehaviour.StartMovement();
    }

    /// <returns>What it looked like.</returns>
    public Picture RemoveCurrentFlagFromTop()
    {
        SceneObject flag = flags[currentSubLevel];
        flag.Destroy();
        // The last flag, index 4, has no successor to show: 4 + 1 < 5 is false.
        if (currentSubLevel + 1 < SubLevels) flags[currentSubLevel + 1].Active = true;
        Light.Now();
        return flag.Get<Image>().Picture!;
    }

    public void PlantFlag()
    {
        (FlagHolder.Child("Awaited")!.Active, FlagHolder.Child("Flag")!.Active) = (false, true);
        foreach (Neighbour neighbour in neighbours) neighbour.Wave();
        // Raised before the delayed call, which therefore sees how many flags are planted: after
        // the third it is 3, and the question just done is Questions[2].
        currentSubLevel++;
        Object.Later(PanelAfterFlag, CallGoToNextSubLevel);
    }

    public void ClickNextSubLevelButton()
    {
        kiroBehaviour.ReturnToOriginalPosition();
        Stage.Ask(Now, sayAfter: QuestionAfterPanel);
    }

    public void ClickYouLoseSubLevelButton() => Stage.Ask(Now, sayAfter: QuestionAfterPanel);

    public void Congratulations()
    {
        HSJ1_SelectLevelManager.Finish(currentLevel);
        // Finish has to come first, so that this level is counted too.
        if (HSJ1_SelectLevelManager.Finished == HSJ1_SelectLevelManager.Levels)
        {
            HSJ1_SelectLevelManager.Forget();
            CongratulationsController.Show("GameSelection");
        }
        else Scenes.Load("SelectLevel");
    }

    protected override void OnFirstFrame() => Stage.Ask(Now, sayAfter: FirstQuestion);

    void CallGoToNextSubLevel()
    {
        if (currentSubLevel < SubLevels)
        {
            Question done = Questions[currentSubLevel - 1];
            youWinSubLevelPanel.Show(Pictures.Flag(currentSubLevel - 1, Pictures.Of(done.Right)), done.Right.Text.Now);
            return;
        }
        comemoracao.Play(0.4f);
        youWinPanel.Active = true;
    }

    IEnumerator<Wait> FindWrongAnswer()
    {
        Mistakes++;
        kiroBehaviour.Startle();
        yield return Wait.Seconds(WrongIsSeen);
        // Mistakes rose at once, but life falls only here, 2.5 seconds later. The third mistake
        // makes it 0 and ends the level without the panel that offers another try.
        lifesGO.Show(--life);
        if (life <= 0)
        {
            lost.Play(0.4f);
            youLosePanel.Active = true;
            yield break;
        }
        gameOver.Play();
        youLoseSubLevelPanel.Show(Why.Heart, Texts.Get("once-more"));
    }
}
