namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A phase: counts what has been cleared, and lets Naaman walk on when the way is free. After its first end nothing counts but the bear.</summary>
public sealed class HN2_FaseManager(int number) : Component
{
    const float Blinks = 4, Patience = 12;

    readonly FirstOnly loses = new();

    bool playOnce = true, hasBegun;
    float idle;

    public int faseID => number;

    public int numberOfObstacles = 1;

    public List<bool> obstaclesDone = [];

    /// <summary>Where he walks when the way is free, within the phase.</summary>
    public required float[] pathToVictory;

    public float timeBetweenPlayerMovement = 2.8f;

    /// <summary>Longer than the whole walk, so that he meets the heart before the phase is taken away.</summary>
    public float timeBeforeDestroy = 6;

    /// <summary>He goes through a door at his first stop, and comes out of the rock so far on.</summary>
    public float? comesOutAt;

    public bool enemyIsMovingUp = true;

    public HN2_EnemyPath? enemyPath => Object.Find<HN2_EnemyPath>();

    public IEnumerable<Gate> allGates => Object.Tree().SelectMany(it => it.Components.OfType<Gate>());

    /// <summary>Gates answer.</summary>
    public bool IsOn => hasBegun && playOnce && !loses.IsTaken;

    public bool IsWon => !playOnce;

    public bool IsLost => loses.IsTaken;

    static HN2_GameManager Game => Scenes.Find<HN2_GameManager>()!;

    public void Begin()
    {
        hasBegun = true;
        Object.Deaf = false;
        StartBlinkBeforeStart();
    }

    /// <summary>What blinks can be moved.</summary>
    public void StartBlinkBeforeStart()
    {
        idle = 0;
        foreach (Gate gate in allGates.Where(gate => gate.CanMove)) gate.Blink.Begin(Blinks);
    }

    public void AddToObstaclesDone(bool value = true)
    {
        if (!IsOn) return;
        obstaclesDone.Add(value);
        HN2_Fase5Manager? water = Object.Find<HN2_Fase5Manager>();
        if (water is { fireIsGone: false, waterIsClose1: true, waterIsClose2: true } && obstaclesDone.Count == 1) LoseLevel();
        if (Object.Find<HN2_Fase3Manager>() is { fireIsGone: false }) return;
        if (IsOn && obstaclesDone.Count >= numberOfObstacles && water is null or { waterIsClose1: true, waterIsClose2: true }) WinLevel();
    }

    /// <summary>A wrong choice, or the bear. Only he can still cost a life when the way is free.</summary>
    public void LoseLevel(bool byBear = false)
    {
        if ((!IsOn && !(byBear && hasBegun)) || !loses.Take()) return;
        Rest();
        Game.erroSound.Play();
        Game.player.Stop();
        Game.RemoveLife();
    }

    void WinLevel()
    {
        playOnce = false;
        Rest();
        HN2_GameManager game = Game;
        game.comemoracaoSound.Play();
        if (number < game.allFases.Count) Object.Later(timeBeforeDestroy, () => { if (!IsLost) game.NextPhase(); });
        Object.Find<HN2_HeartManager>()?.ComeDown();
        if (number < game.allFases.Count) game.allFases[number].Object.Active = true;
        game.player.Walk([.. pathToVictory.Select(x => Object.X + x)], timeBetweenPlayerMovement, Object.X + comesOutAt);
    }

    void Rest()
    {
        Object.Deaf = true;
        foreach (Gate gate in allGates) gate.Blink.Stop();
    }

    protected override void OnCreated() => Object.Deaf = true;

    protected override void OnFrame()
    {
        idle = Input.AnythingHeld ? 0 : idle + Time.Delta;
        if (IsOn && idle > Patience) StartBlinkBeforeStart();
    }
}
