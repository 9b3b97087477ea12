namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The three levels: what is wanted, what was delivered of each kind, lives and time.</summary>
public sealed class TV2_GrapeManager : Component
{
    public const int Levels = 3, Lives = 5, GrapeLevelCount = 8;

    const int LevelSeconds = 120;

    /// <summary>How long a wish lasts; and how long a hand that was already on its way for the last one is still right.</summary>
    const float WishSeconds = 2, OnItsWay = 1;

    /// <summary>The full barrel, or the last heart, before the next card covers it.</summary>
    const float SecondsToSee = 1.4f;

    /// <summary>The level that a new try begins with.</summary>
    static readonly PerRun<int> stage = new(0);

    readonly AudioClip right = Sounds.Effect("bubbles"), wrong = Sounds.Effect("boing"), spoiled = Sounds.Effect("drop"), finish = Sounds.Effect("level-up"), timeUp = Sounds.Effect("time-up");
    readonly int[] counts = new int[Kind.All.Count];

    public required HeartRow Hearts { get; init; }
    public required Tally Count { get; init; }
    public required Label Clock { get; init; }
    public required CalledSign Sign { get; init; }
    public required SceneObject[] Cards { get; init; }

    /// <summary>Panels of a lost level.</summary>
    public required Func<TV2_GrapeManager, EndPanel> OutOfLives { get; init; }

    public required Func<TV2_GrapeManager, EndPanel> OutOfTime { get; init; }

    /// <summary>Makes the belt of a level, with its bunches.</summary>
    public required Func<Belt> NewBelt { get; init; }

    public required Action OnFull { get; init; }

    readonly FirstMove move;
    Rounds rounds = null!;
    EndPanel noLives = null!, noTime = null!;
    Belt? belt;
    float left, nextWish;
    double lastUntil;
    int lastWanted;

    public TV2_GrapeManager() => move = new FirstMove(() => IsPlaying);

    public int Lifes { get; private set; }

    /// <summary>The kind that is wanted now.</summary>
    public int Wanted { get; private set; }

    public bool IsPlaying => rounds.IsPlaying;

    /// <summary>For a bunch that is just being picked up.</summary>
    public bool Wants(int kind) => kind == Wanted || (kind == lastWanted && Time.Now < lastUntil);

    /// <summary>How much of the level is done, from 0 to 1. It never sinks, however the wish changes.</summary>
    public float Full => counts.Max() / (float)GrapeLevelCount;

    /// <summary>From 0 on.</summary>
    public int Level => rounds.Index;

    /// <summary>The wish changes there.</summary>
    public bool IsLast => rounds.Index == Levels - 1;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => stage.Value = 0;

    public void Play() => rounds.Play();

    public void Again() => rounds.Again();

    /// <summary>A bunch came into the funnel that was wanted when it was picked up.</summary>
    public void Deliver(TV2_Item bunch)
    {
        right.Play(0.8f);
        counts[bunch.Kind]++;
        ShowCount();
        if (counts[bunch.Kind] < GrapeLevelCount) return;
        Count.Count = GrapeLevelCount;
        if (!rounds.End(rounds.Next)) return;
        finish.Play(0.6f);
        OnFull();
    }

    /// <summary>A wrong one in the funnel, or a good one in the bin.</summary>
    public void LoseLife()
    {
        wrong.Play();
        Hearts.Show(--Lifes);
        if (Lifes <= 0) Lose(noLives);
    }

    public void ThrowAway() => spoiled.Play();

    protected override void OnCreated()
    {
        rounds = new Rounds(Levels) { Index = stage.Value, Cards = Cards, CardsComeAgain = false, Prepare = LayOut, Begin = Begin, AtEnd = () => Scenes.Load("TV2_Victory"), Pause = SecondsToSee };
        Object.Add(rounds);
        Object.Add(move);
        Object.Parent!.Add(noLives = OutOfLives(this));
        Object.Parent!.Add(noTime = OutOfTime(this));
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        if (move.IsMade) left -= Time.Delta;
        ShowTime();
        if (left <= 0) Lose(noTime);
        nextWish -= Time.Delta;
        if (IsLast && nextWish <= 0) Wish(Chance.Whole(0, Kind.All.Count));
    }

    void LayOut(int level)
    {
        stage.Value = level;
        belt?.Destroy();
        belt = null;
        Array.Clear(counts);
        (Lifes, left, Wanted) = (Lives, LevelSeconds, level % Kind.All.Count);
        Hearts.Show(Lifes);
        ShowTime();
        ShowCount();
    }

    void Begin(int level)
    {
        Scenes.Active.Add(belt = NewBelt());
        Wish(IsLast ? Chance.Whole(0, Kind.All.Count) : level);
    }

    void Wish(int kind)
    {
        nextWish = WishSeconds;
        if (kind != Wanted) (lastWanted, lastUntil) = (Wanted, Time.Now + OnItsWay);
        bool isNew = Sign.Wanted != Kind.All[kind].Called;
        Wanted = kind;
        if (isNew) Sign.Call(Kind.All[kind].Called, Texts.Get(Kind.All[kind].Colour.Term));
        ShowCount();
    }

    void Lose(EndPanel panel)
    {
        if (!rounds.End(panel)) return;
        timeUp.Play();
        belt!.Active = false;
    }

    void ShowCount() => Count.Count = counts[Wanted];

    void ShowTime()
    {
        int seconds = Math.Max(0, (int)left);
        Clock.Text = $"{seconds / 60} : {seconds % 60:D2}";
    }
}
