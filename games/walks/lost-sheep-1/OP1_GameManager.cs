namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>One for each stage: its clock, its dispatcher and its end. Whatever ends it first counts.</summary>
public sealed class OP1_GameManager(int level, float initialTime) : FoundSingleton<OP1_GameManager>
{
    readonly AudioClip Gameover = Sounds.Music("lullaby", new Dress(Shift: -7, Pace: 0.9f, Lead: "clarinet"));

    FirstMove move = null!;

    public EventDispatcher EventDispatcher { get; } = new();

    /// <summary>Neither at home nor out of time or hearts.</summary>
    public bool GameRunning { get; private set; } = true;

    /// <summary>He has it on his shoulders.</summary>
    public bool isSheepFound { get; set; }

    public int Level => level;

    public void RestartGame()
    {
        OP1_PlayerController.Life = OP1_PlayerController.Lives;
        Scenes.Load("Stage_0");
    }

    public void CloseGame() => Scenes.Load("OvelhaPerdida1Main");

    public void LoadNextStage() => Scenes.Load("Stage_1");

    public void MoveToVictory() => Scenes.Load("Victory");

    public void PlayGameOverSound() => AudioController.Instance.Play(Gameover, AudioController.SoundType.Music, loop: true);

    /// <returns>False for whatever comes second.</returns>
    public bool End()
    {
        bool isFirst = GameRunning;
        GameRunning = false;
        return isFirst;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Led.Level = level;                                            // also after a loss, which leads back to the first stage
        OP1_Timer.ResetTimer(initialTime);
        Object.Add(move = new FirstMove(() => GameRunning));
    }

    protected override void OnFirstFrame() => OP1_HudManager.Show(EventDispatcher);

    protected override void OnFrame()
    {
        if (!GameRunning || !move.IsMade) return;
        OP1_Timer.Run();
        if (OP1_Timer.RemainingTime == 0 && End()) OP1_HudManager.Instance?.HandleTimeDeath();
    }
}
