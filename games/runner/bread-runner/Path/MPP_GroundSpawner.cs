namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>
/// Lays the ground, one tile after the other, just before it comes into sight. Some tiles are false, never two in a row, and
/// fewer as Kiro gets faster.
/// </summary>
public sealed class MPP_GroundSpawner : Component
{
    const float LeftBehind = -25 * Track.Unit;

    /// <summary>So many seconds he runs at least before the next hole, once he has been put back.</summary>
    const float Grace = 1.3f;

    /// <summary>Seconds from one hole to the next: who has just landed can't jump again at once, so friends have laid a plank over what comes sooner.</summary>
    const float Apart = 1.3f;

    readonly Template chao = new(() => new SceneObject("Tile", tag: "SOL") { new Prop(Pictures.Ground) }),
        chaoFalso = new(() => FalseTile.Build(isMended: false)), mended = new(() => FalseTile.Build(isMended: true));

    int laid, firm, lastHole = -100;
    bool ultimoVermelho;

    public required Func<float> Score { get; init; }

    /// <summary>The first jump. Until then all ground is firm.</summary>
    public FirstMove Move { get; } = new(() => MPP_GameManager.Instance.verifyGame());

    /// <summary>Of ten tiles so many are false.</summary>
    public static float m_spawnPinkRate(int tile) => tile <= 30 ? 2.8f : tile <= 60 ? 1.5f : 1;

    /// <summary>Holes that Kiro can still fall into.</summary>
    public IEnumerable<FalseTile> Traps =>
        Object.Children.Select(tile => tile.Find<FalseTile>()).OfType<FalseTile>().Where(tile => tile.IsOpen && tile.Object.WorldPosition.X > Track.KiroX);

    /// <summary>The world goes on by so much.</summary>
    public void PassBy(float way) => Object.X -= way;

    /// <summary>Nobody can jump over a hole at which he is put back: friends have laid a plank over it.</summary>
    public void MendNear()
    {
        foreach (FalseTile trap in Traps.Where(trap => trap.Object.WorldPosition.X - Track.KiroX < Grace * Track.Speed(Score())).ToArray()) trap.Mend();
    }

    /// <summary>Kiro begins on ground of his own, as far as one can see.</summary>
    protected override void OnCreated()
    {
        for (float x = -Track.Ahead; x < Track.Ahead; x += Track.TileWidth) Lay(chao, x - Track.Ahead % Track.TileWidth);
    }

    protected override void OnFirstFrame() => Object.Add(Move);

    protected override void OnFrame()
    {
        while (Object.X + Track.Ahead + laid * Track.TileWidth < Track.Ahead + Track.TileWidth) LayNext();
        for (int i = Object.Children.Count - 1; i >= 0; i--)
            if (Object.Children[i].X + Object.X < LeftBehind) Object.Children[i].Destroy();
    }

    void LayNext()
    {
        if (!Move.IsMade) firm = laid + 1;
        bool isFalse = Move.IsMade && Chance.Between(0f, 10f) <= m_spawnPinkRate(laid - firm) && !ultimoVermelho;
        bool isTooNear = (laid - lastHole) * Track.TileWidth < Apart * Track.Speed(Score());
        if (isFalse && !isTooNear) lastHole = laid;
        Lay(!isFalse ? chao : isTooNear ? mended : chaoFalso, Track.Ahead + laid * Track.TileWidth);
        ultimoVermelho = isFalse;
        laid++;
    }

    void Lay(Template tile, float x) => tile.Copy(Object).Position = new Vector2(x, Track.Foot);
}
