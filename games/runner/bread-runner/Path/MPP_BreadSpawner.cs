/*
 * Counts caught breads, places new breads and passing friends, and decides how the game ends.
 * Contacts with false tiles bring breads, while OnFrame runs both timers, brings friends and
 * checks for defeat. The score feeds the progress bar and the speed of the world. Victory and
 * defeat both take the shared "end", so whichever comes first shuts out the other.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Over the false tiles breads come along; each one that Kiro catches feeds people. It also ends the game.</summary>
public sealed class MPP_BreadSpawner : Component, IContactListener
{
    /// <summary>
    /// One bread is worth 1/16 = 0.0625 of the score.
    /// </summary>
    public const int Breads = 16;

    const float m_breadSpawnTimer = 1.2f, m_npcSpawnTimer = 4, BreadHeight = 300, FriendHeight = 84, WinSeconds = 0.8f;

    /// <summary>
    /// In rising order, with numbers counting from 0, as score() compares them with estrela. With
    /// 16 breads the stars come at the 8th, 12th and 15th.
    /// </summary>
    static readonly (float Score, int Number)[] stars = [(0.5f, 0), (0.7f, 1), (0.9f, 2)];

    readonly AudioClip alimentou = Sounds.Effect("star"), gameOver = Sounds.Effect("harp-down"),
        timeOver = Sounds.Effect("wrong"), brightens = Sounds.Effect("sparkle");
    readonly FirstOnly end = new();

    /// <summary>
    /// Both start full, so the first bread can't come before 1.2 seconds and the first friend not
    /// before 4.
    /// </summary>
    float m_breadSpawnTimerCount = m_breadSpawnTimer, m_npcSpawnTimerCount = m_npcSpawnTimer;
    int caught, estrela;

    public required Template[] m_breads { get; init; }
    public required Template[] m_npcs { get; init; }
    public required SceneObject Along { get; init; }
    public required SceneObject Behind { get; init; }
    public required MPP_KiroController kiro { get; init; }
    public required StarBar barraProgresso { get; init; }

    /// <summary>No lives, no time.</summary>
    public required SceneObject derrota { get; init; }
    public required SceneObject semTempo { get; init; }

    /// <summary>1 when all are fed.</summary>
    public float m_score => caught / (float)Breads;

    static MPP_GameManager Game => MPP_GameManager.Instance;

    public void score()
    {
        if (end.IsTaken) return;
        caught++;
        alimentou.Play();
        barraProgresso.Fill(m_score);
        foreach (var (needed, number) in stars)
            if (m_score >= needed && estrela == number)
            {
                // Moves on to the next star, so this one isn't lit again by later breads.
                estrela++;
                brightens.Play(0.7f);
                barraProgresso.Light(number);
            }
        if (caught < Breads) return;
        end.Take();                                                   // the last fall or second doesn't count any more
        // Kiro runs on for these 0.8 seconds; as the end is taken, OnFrame can no longer call
        // Lose.
        Object.Later(WinSeconds, () =>
        {
            kiro.setMoving(false);
            Game.setGame(false);
            Game.final();
        });
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "TERRA") CreateBread(other.Object.WorldPosition.X);
    }

    public void OnContactEnd(Collider other) { }

    protected override void OnFrame()
    {
        // If lives and time are both gone, the panel for the lives is shown.
        if (Game.verifyGame() && !end.IsTaken && Game.gameOver()) Lose(Game.Vidas() <= 0 ? derrota : semTempo);
        // The timers also run while Kiro stands still and may fall below zero, which just means
        // that the next one is due.
        m_breadSpawnTimerCount -= Time.Delta;
        m_npcSpawnTimerCount -= Time.Delta;
        // Friends appear at a fixed spot, so while he stands they would pile up there.
        if (kiro.verifyMoving()) CreateNpc();
    }

    void Lose(SceneObject panel)
    {
        end.Take();
        Game.setGame(false);
        if (panel == semTempo) timeOver.Play();
        gameOver.Play();
        // The last fall has brought up this button; left there, it could set Kiro running behind
        // the panel.
        kiro.botao.Active = false;
        panel.Active = true;
    }

    void CreateBread(float x)
    {
        // A tile that comes too early goes without a bread, and none is made up for later. At the
        // starting speed of 240 a second, 1.2 seconds are 288 of way.
        if (!Game.verifyGame() || m_breadSpawnTimerCount > 0) return;
        m_breads.GetRandomItem().Copy(Along, new Vector2(x, Track.Foot + BreadHeight));
        m_breadSpawnTimerCount = m_breadSpawnTimer;
    }

    void CreateNpc()
    {
        if (!Game.verifyGame() || m_npcSpawnTimerCount > 0) return;
        m_npcs.GetRandomItem().Copy(Behind, new Vector2(Object.X + 60, Track.Foot + FriendHeight));
        m_npcSpawnTimerCount = m_npcSpawnTimer;
    }
}
