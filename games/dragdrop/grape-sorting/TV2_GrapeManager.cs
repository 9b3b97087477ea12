using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The three levels: what is wanted, what was delivered of each kind, and how many lives are left.</summary>
sealed class TV2_GrapeManager(EventDispatcher events, Timer clock) : Component
{
    public const int Levels = 3, Lives = 5, GrapeLevelCount = 8;

    public const float LevelSeconds = 120;

    /// <summary>How long a hand that was already on its way for the last wish is still right.</summary>
    const float OnItsWay = 2.5f;

    static readonly PerRun<int> level = new(0);

    readonly int[] counts = new int[Kind.All.Count];

    Belt? belt;
    double lastUntil;
    int lastWanted;

    /// <summary>Makes the belt of a level, with its bunches.</summary>
    public required Func<Belt> NewBelt { get; init; }

    /// <summary>From 0 on. A new try begins with it too.</summary>
    public static int Level => level.Value;

    /// <summary>The wish changes there.</summary>
    public static bool IsLast => Level == Levels - 1;

    public bool IsPlaying { get; private set; }

    public int Lifes { get; private set; } = Lives;

    /// <summary>The kind that is wanted now.</summary>
    public int Wanted { get; private set; } = Level % Kind.All.Count;

    /// <summary>How many of it have come.</summary>
    public int Count => counts[Wanted];

    /// <summary>How much of the level is done, from 0 to 1. It never sinks, however the wish changes.</summary>
    public float Full => counts.Max() / (float)GrapeLevelCount;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => level.Value = 0;

    /// <summary>For a bunch that is just being picked up.</summary>
    public bool Wants(int kind) => kind == Wanted || (kind == lastWanted && Time.Now < lastUntil);

    protected override void OnCreated()
    {
        var move = new FirstMove(() => IsPlaying) { WaitsAgain = true };
        Object.Add(move);
        clock.Runs = () => move.IsMade;
        clock.RemainingTime = LevelSeconds;
        events.Subscribe<OnStartLevel>(_ => Begin());
        events.Subscribe<OnStartLevel>(_ => move.IsMade = false);     // each level may be looked at first
        events.Subscribe<OnLoadRandomGrape>(_ => { if (IsPlaying && IsLast && !move.IsHesitating) Wish(Chance.Whole(0, Kind.All.Count)); });
        events.Subscribe<OnCorrectDropItem>(it => Deliver(it.Kind));
        events.Subscribe<OnWrongDropItem>(_ => LoseLife());
        events.Subscribe<OnTimeEnd>(_ => End());
    }

    void Begin()
    {
        Led.Level = Level;
        belt?.Destroy();
        Array.Clear(counts);
        Lifes = Lives;
        IsPlaying = true;
        clock.Reset(LevelSeconds);
        Wish(IsLast ? Chance.Whole(0, Kind.All.Count) : Level);
        Scenes.Active.Add(belt = NewBelt());
    }

    void Wish(int kind)
    {
        if (kind != Wanted) (lastWanted, lastUntil) = (Wanted, Time.Now + OnItsWay);
        Wanted = kind;
        events.Emit(new OnGrapeToCollect(Kind.All[kind]));
        events.Emit(new OnCorrectDropUpdateText(Count, GrapeLevelCount));
    }

    void Deliver(int kind)
    {
        bool isFull = ++counts[kind] == GrapeLevelCount;
        events.Emit(new OnCorrectDropUpdateText(isFull ? GrapeLevelCount : Count, GrapeLevelCount));
        if (isFull) NextLevel();
    }

    void NextLevel()
    {
        End();
        if (IsLast)
        {
            events.Emit(new OnLoadVictory());
            return;
        }
        level.Value++;
        if (IsLast) events.Emit(new OnThirdLevel());
        else events.Emit(new OnSecondLevel());
    }

    void LoseLife()
    {
        events.Emit(new OnLoseLife(--Lifes));
        if (Lifes > 0) return;
        End();
        events.Emit(new OnLoseAllLife());
    }

    void End()
    {
        IsPlaying = false;
        clock.Stopped = true;
        belt!.Active = false;
    }
}
