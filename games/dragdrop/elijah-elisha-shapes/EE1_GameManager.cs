namespace Kelmo.Games.EliasEliseu1;

/// <summary>Counts the placed shapes and the seconds. A level has one end: once the two walk, it can't be lost any more.</summary>
public sealed class EE1_GameManager : Component
{
    const float ReadySeconds = 3, PanelSeconds = 3;

    readonly AudioClip comemoracao = Sounds.Effect("party"), errou = Sounds.Effect("time-up");

    public required int numberOfForms;
    public required float initialTimer;
    public required SceneObject youWinPanel, youLosePanel, nextLevelFade;
    public required Label timerText;
    public required EE1_CharacterMovement characterMovement;

    public readonly List<string> correctForms = [];

    readonly FirstMove move;

    public bool shouldStartTimer;
    public float timer;

    /// <summary>Shapes can be moved.</summary>
    public bool IsPlaying { get; private set; } = true;

    public bool HasErred { get; set; }

    public EE1_GameManager() => move = new FirstMove(() => IsPlaying);

    public void InitGame() => shouldStartTimer = IsPlaying;

    public void AddToCorrectAnswers(string shape)
    {
        correctForms.Add(shape);
        if (correctForms.Count < numberOfForms) return;
        IsPlaying = shouldStartTimer = false;
        characterMovement.canMove = true;
    }

    public void YouWin()
    {
        comemoracao.Play();
        youWinPanel.Active = true;
        Object.Later(PanelSeconds, () => nextLevelFade.Active = true);
    }

    protected override void OnCreated()
    {
        Object.Add(move);
        timer = initialTimer;
        timerText.Text = ClockText.Long(timer);
    }

    protected override void OnFirstFrame() => Object.Later(ReadySeconds, InitGame);

    protected override void OnFrame()
    {
        if (!shouldStartTimer || !move.IsMade || AppController.IsOneOfTheSmallest) return;
        timer -= Time.Delta;
        if (timer <= 0) YouLose();
        else timerText.Text = ClockText.Long(timer);
    }

    void YouLose()
    {
        IsPlaying = shouldStartTimer = false;
        errou.Play();
        youLosePanel.Active = true;
    }
}
