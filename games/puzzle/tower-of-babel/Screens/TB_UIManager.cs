namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The panels between the levels, and how many rows are full.</summary>
public sealed class TB_UIManager : Component
{
    public TB_GameManager gameManager = null!;
    public TB_SoundManager soundManager = null!;

    /// <summary>Holds all panels that tell how a level ended.</summary>
    public required SceneObject stateCanvas;

    public required SceneObject statePanel, winNivelPanel, loseNivelPanel, finishGamePanel;

    /// <summary>Shown before each level; comes and goes by its tweens "In" and "Out".</summary>
    public required SceneObject preparePanel;

    /// <summary>Told once after each menu; who has lost is at the bricks again at once.</summary>
    public static bool IsStoryTold { get => isStoryTold.Value; set => isStoryTold.Value = value; }

    static readonly PerRun<bool> isStoryTold = new();

    /// <summary>What follows the story.</summary>
    public required Action prepare;

    public required SceneObject storyBackground;
    public required List<SceneObject> talkBalloons;
    public required Label preparePaneltext, linhaCountText;
    public required GappedText thislevelLinhasCountTXT;

    public void SetRemainLinhasText() => linhaCountText.Text = $"{gameManager.linhasCount:D2}";

    public void SetLevelText() =>
        preparePaneltext.Text = $"{LocalizationText2021.GetCorrectTextLocalized("NÍVEL", "LEVEL", "NIVEL")} {gameManager.currentLevel}";

    /// <summary>The blanks leave room for the number of full rows.</summary>
    public void SetThisLevelLinhasCount() =>
        thislevelLinhasCountTXT.Text = $"{LocalizationText2021.GetCorrectTextLocalized("LINHAS", "LINES", "LÍNEAS")}:     /{gameManager.linhasCountToGet:D2}";

    /// <summary>The level is won. Its number has been raised already.</summary>
    public void SetUIForNextNivel()
    {
        stateCanvas.Active = true;
        SetThisLevelLinhasCount();
        statePanel.Restart("In");
        if (gameManager.currentLevel <= Levels.All.Length)
        {
            winNivelPanel.Active = true;
            winNivelPanel.Restart("In");
            return;
        }
        gameManager.YouWinGame();
        soundManager.FinalSceneMusic();
    }

    protected override void OnCreated()
    {
        gameManager = Get<TB_GameManager>();
        soundManager = Scenes.Find<TB_SoundManager>()!;
    }

    protected override void OnFirstFrame()
    {
        SetRemainLinhasText();
        SetLevelText();
        SetThisLevelLinhasCount();
        Run(BeginStory());
    }

    IEnumerator<Wait> BeginStory()
    {
        if (IsStoryTold)
        {
            prepare();
            yield break;
        }
        storyBackground.Active = true;
        yield return Wait.Seconds(1);
        talkBalloons[0].Active = true;
    }
}

/// <summary>
/// A text with a row of blanks in which something else stands: "LINES:     /05". In every language the gap is at the same
/// place.
/// </summary>
public sealed class GappedText(Label before, Label after) : Component
{
    string text = "";

    public string Text
    {
        get => text;
        set
        {
            text = value;
            int gap = value.IndexOf("  ", StringComparison.Ordinal);
            before.Text = value[..gap];
            after.Text = value[gap..].TrimStart();
        }
    }
}
