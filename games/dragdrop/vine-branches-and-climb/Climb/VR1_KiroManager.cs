namespace Kelmo.Games.Videira1.Game2;

/// <summary>Whatever Kiro reaches must be cut or picked. Every third thing that is left costs a heart.</summary>
sealed class VR1_KiroManager(EventDispatcher events, IReadOnlyList<VR1_Item> items) : Component
{
    public const int Lives = 3;

    /// <summary>Kiro's hands, seen from the middle of the screen.</summary>
    const float Hands = -0.75f;

    const float Reach = 1.5f;

    /// <summary>The camera's height when he climbs over the parapet.</summary>
    const float Finish = 98;

    const int MissesForLife = 3;

    int m_grapes, m_branchs, m_groundCount;

    public IReadOnlyList<VR1_Item> Items => items;

    public int Life { get; private set; } = Lives;

    /// <summary>Something was left, or handled in the wrong way.</summary>
    public bool HasErred { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>What Kiro can reach now.</summary>
    public VR1_Item? Touched => IsPlaying ? items.FirstOrDefault(item => item.IsThere && MathF.Abs(item.Object.Y - Camera.Position.Y - Hands) < Reach) : null;

    protected override void OnCreated()
    {
        events.Subscribe<OnGameStart>(_ => IsPlaying = true);
        events.Subscribe<OnClickCut>(_ => Handle(isGrape: false));
        events.Subscribe<OnClickChest>(_ => Handle(isGrape: true));
        events.Subscribe<OnGroundCollision>(_ => Miss());
        events.Subscribe<OnLifeEnd>(_ => IsPlaying = false);
        events.Subscribe<OnTimerEnd>(_ => IsPlaying = false);
        events.Subscribe<OnGameEnd>(_ => IsPlaying = false);
    }

    protected override void OnFrame()
    {
        VR1_Item? touched = Touched;
        foreach (VR1_Item item in items) item.IsNear = item == touched;
        if (IsPlaying && Camera.Position.Y >= Finish) events.Emit(new OnGameEnd());
    }

    void Handle(bool isGrape)
    {
        if (Touched is not VR1_Item item) return;
        if (item.IsGrape != isGrape)
        {
            item.Refuse();
            LoseLife();
        }
        else if (item is VR1_Grape grape)
        {
            grape.OnCollectGrape();
            events.Emit(new OnCollectGrape(++m_grapes));
        }
        else if (item is VR1_Branch branch)
        {
            branch.OnCutBranch();
            events.Emit(new OnCutBranch(++m_branchs));
        }
    }

    void Miss()
    {
        HasErred = true;
        if (++m_groundCount < MissesForLife) return;
        m_groundCount = 0;
        LoseLife();
    }

    void LoseLife()
    {
        if (!IsPlaying) return;
        HasErred = true;
        events.Emit(new OnHeartCountChanged(--Life));
    }
}
