namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Hearts, letters and the two ends; lets the sharks go when the child has begun.</summary>
sealed class NP2_GameManager : Component
{
    const float Near = 6 * Wreck.Unit, UpTheBeach = 1.4f * Wreck.Unit, BeforeStart = 1.5f, BeforePause = 2, LookAtName = 4.5f, EachLetter = 0.5f;

    /// <summary>Who tries again has seen how it goes.</summary>
    static readonly PerRun<bool> shouldKillTutorial = new(false);

    readonly AudioClip comemoracao = Sounds.Effect("cheer"), gameOver = Sounds.Effect("harp-down");
    readonly AudioClip perdeuVida = Sounds.Effect("heart-lost"), reached = Sounds.Effect("star");
    readonly FirstOnly end = new();
    readonly FirstMove firstMove;
    bool hasStarted;

    public NP2_GameManager() => firstMove = new FirstMove(() => IsPlaying);

    public required NP2_PlayerBehaviour Paul { get; init; }

    public required NP2_MyCamera myCamera;
    public required NP2_NewSharkBehaviour mainShark;
    public required IReadOnlyList<NP2_SharkNPC> npcSharks;

    /// <summary>Comes when Paul reaches the second letter.</summary>
    public required NP2_TubaraoBehaviour biter;

    public required HeartRow lifesSceneItem;
    public required FoundRow letters;

    /// <summary>The pause button, which comes a little after all else.</summary>
    public required SceneObject myPauseCanvas;

    /// <summary>Stick, jump button, hearts: all that belongs to the play.</summary>
    public required SceneObject Controls { get; init; }

    public required SceneObject youWinPanel, youLostPanel;

    /// <summary>Goes when the name is to be read.</summary>
    public required SceneObject Flotsam { get; init; }

    /// <summary>The letters on which Paul is and was.</summary>
    public string currentLetter = "J", previousLetter = "J";

    public static NP2_GameManager instance => Scenes.Find<NP2_GameManager>()!;

    /// <summary>From the start to the first end.</summary>
    public bool IsPlaying => hasStarted && !end.IsTaken;

    public IReadOnlyList<NP2_TabuaBehaviour> AllPlanks { get; private set; } = [];

    /// <summary>The planks near Paul on which he hasn't been yet.</summary>
    public IEnumerable<NP2_TabuaBehaviour> boardsSceneItem =>
        AllPlanks.Where(plank => !plank.isGone && Vector2.Distance(plank.Middle, Paul.Object.WorldPosition) < Near);

    /// <summary>The tutorial is left out this time.</summary>
    public bool StartsAtOnce { get; } = shouldKillTutorial.Value;

    public void CallStartGame() => Run(StartGame());

    /// <summary>He has come onto a plank of this letter.</summary>
    public void ChangeLetter(string letter)
    {
        (previousLetter, currentLetter) = (currentLetter, letter);
        if (previousLetter != currentLetter) mainShark.SetupPositionsVector(currentLetter);
        if (letter != "J") biter.StartShark();
        if (letters.Find(Array.IndexOf(Wreck.Letters, letter), from: null)) reached.Play();
    }

    /// <param name="value">So many are left.</param>
    /// <returns>Whether that was the last one.</returns>
    public bool RemoveLife(int value)
    {
        lifesSceneItem.Show(value);
        if (value <= 0) YouLoseGame();
        else perdeuVida.Play();
        return value <= 0;
    }

    /// <summary>The view rises until the planks can be read.</summary>
    public void YouWinGame()
    {
        if (!end.Take()) return;
        Controls.Active = false;
        comemoracao.Play();
        Paul.View.Do(Gesture.Cheer);
        Paul.Object.MoveTo(Paul.Object.Position + new Vector2(UpTheBeach, 0), 0.6f);
        biter.SendSharkAway();
        myCamera.ZoomOut();
        Flotsam.FadeTo(0, 2 * EachLetter);
        Planks.Spell(AllPlanks[0].Object.Parent!, EachLetter);
        for (int letter = 0; letter < Wreck.Letters.Length; letter++) Object.Later((letter + 2) * EachLetter, () => reached.Play());
        Object.Later(LookAtName, () => youWinPanel.Active = true);
    }

    public void RestartGame()
    {
        shouldKillTutorial.Value = true;
        Scenes.Load("NewGameplay");
    }

    protected override void OnCreated()
    {
        AllPlanks = [.. Object.Scene!.Objects.SelectMany(it => it.Tree()).SelectMany(it => it.Components).OfType<NP2_TabuaBehaviour>()];
        Object.Add(firstMove);
        mainShark.SetupPositionsVector(currentLetter);
    }

    protected override void OnFirstFrame()
    {
        shouldKillTutorial.Value = false;
        if (StartsAtOnce) CallStartGame();
    }

    void YouLoseGame()
    {
        if (!end.Take()) return;
        gameOver.Play();
        Object.Later(1, () => youLostPanel.Active = true);
    }

    IEnumerator<Wait> StartGame()
    {
        yield return Wait.Seconds(BeforeStart);
        myCamera.ZoomIn();
        hasStarted = Controls.Active = true;
        Object.Later(BeforePause, () => myPauseCanvas.Active = true);
        yield return Wait.Until(() => firstMove.IsMade);
        mainShark.StartShark();
        foreach (NP2_SharkNPC shark in npcSharks) shark.StartShark();
    }
}
