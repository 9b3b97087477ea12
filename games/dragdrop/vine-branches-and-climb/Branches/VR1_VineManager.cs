namespace Kelmo.Games.Videira1.Game1;

/// <summary>Leads from vine to vine, and counts the hearts.</summary>
sealed class VR1_VineManager(EventDispatcher events, IReadOnlyList<VR1_Vine> vines) : Component
{
    /// <summary>Below the last one.</summary>
    public const int VineCount = 3;

    public const int Lives = 5;

    /// <summary>A vine turns green, then Kiro brings its grapes to the window.</summary>
    public const float GreenSeconds = 0.8f, MealSeconds = 1.6f;

    public int LifeCount { get; private set; } = Lives;

    /// <summary>So many branches came to a wrong place.</summary>
    public int WrongCount { get; private set; }

    public int Current { get; private set; }

    public VR1_Vine Vine => vines[Math.Min(Current, VineCount)];

    /// <summary>The branches of the vine in view can be moved.</summary>
    public bool IsPlaying => Vine.IsPlaying;

    protected override void OnCreated()
    {
        events.Subscribe<OnGameStart>(_ => PrepareNextVine());
        events.Subscribe<OnVineActivate>(_ => Vine.Activate());
        events.Subscribe<OnCorrectVine>(_ => CheckVine());
        events.Subscribe<OnWrongVine>(_ => WrongCount++);
        events.Subscribe<OnVineCompleted>(_ => Feed());
        events.Subscribe<OnTimerEnd>(_ => EndTime());
    }

    void PrepareNextVine()
    {
        if (Current <= VineCount) events.Emit(new OnVineShowAnimation(Vine));
        else events.Emit(new OnGameEnd(VineCount));
    }

    /// <summary>A vine is done only once.</summary>
    void CheckVine()
    {
        if (!IsPlaying || Vine.Loose.Any()) return;
        Vine.IsPlaying = false;
        events.Emit(new OnVineCompleted());
    }

    void Feed()
    {
        Object.Later(GreenSeconds, () => Vine.Friend.Feed(Vine.Slots[^1].WorldPosition));
        Object.Later(GreenSeconds + MealSeconds, Next);
    }

    void EndTime()
    {
        Vine.IsPlaying = false;
        LifeCount -= Vine.DecayRemainingBranches();
        events.Emit(new OnHeartCountChanged(LifeCount));
        if (LifeCount > 0) Next();
        else events.Emit(new OnLifeEnd());
    }

    void Next()
    {
        Current++;
        PrepareNextVine();
    }
}
