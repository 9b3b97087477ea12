namespace Kelmo.Games.Videira1;

/// <summary>Leads from vine to vine: the camera rises, the branches appear, and the clock runs until all are in their places.</summary>
public sealed class VR1_VineManager : Component
{
    public const int VineCount = 3, Lives = 5;

    const float VineSeconds = 45, TransitionSeconds = 1.5f, FadeSeconds = 1, GreenSeconds = 0.8f, MealSeconds = 1.6f, SecondsAtEnd = 0.5f;

    readonly AudioClip complete = Sounds.Effect("level-up"), withers = Sounds.Effect("drop"), over = Sounds.Effect("time-up");
    readonly List<VR1_Vine> vines = [];

    float feet;

    public required HeartRow Hearts { get; init; }
    public required Timer Clock { get; init; }
    public required SceneObject Lost { get; init; }

    /// <summary>Climbs along with the camera.</summary>
    public required SceneObject Kiro { get; init; }

    public int LifeCount { get; private set; } = Lives;

    /// <summary>A branch came to a wrong place.</summary>
    public int WrongCount { get; private set; }

    /// <summary>The branches of the vine in view can be moved.</summary>
    public bool IsPlaying { get; private set; }

    public int Current { get; private set; }

    public VR1_Vine Vine => vines[Math.Min(Current, vines.Count - 1)];

    internal void Add(VR1_Vine vine) => vines.Add(vine);

    internal IReadOnlyList<SceneObject> SlotsBeside(SceneObject slot) => vines.First(vine => vine.Slots.Contains(slot)).Slots;

    public void CountWrong() => WrongCount++;

    /// <summary>Told whenever a branch has found its place; a vine is done only once.</summary>
    public void CheckVine()
    {
        if (!IsPlaying || Vine.Loose.Any()) return;
        IsPlaying = false;
        Clock.Stopped = true;
        complete.Play(0.6f);
        Object.Later(GreenSeconds, () =>
        {
            Vine.Friend.Feed(Vine.Slots[^1].WorldPosition);
            Climb(Vine.Slots[^1].Y, MealSeconds, Ease.InOutQuad);
        });
        Object.Later(GreenSeconds + MealSeconds, Next);
    }

    protected override void OnCreated()
    {
        feet = Kiro.Y;
        var move = new FirstMove(() => IsPlaying);
        Object.Add(move);
        Clock.Runs = () => move.IsMade;
        Clock.Setup(null, EndTime);
        Object.Later(1, Show);
    }

    void EndTime()
    {
        IsPlaying = false;
        VR1_Branch[] loose = [.. Vine.Loose];
        foreach (VR1_Branch branch in loose) branch.Decay();
        withers.Play();
        LifeCount -= loose.Length;
        Hearts.Show(Math.Max(0, LifeCount));
        if (LifeCount > 0) Next();
        else
        {
            AudioController.Instance.Stop(AudioController.SoundType.Music);
            over.Play();
            Object.Later(FadeSeconds, () => Lost.Active = true);
        }
    }

    void Next()
    {
        Current++;
        if (Current < vines.Count) Show();
        else Rise(Tower.Stretch * (VineCount + 1), TransitionSeconds * 2, Ease.OutQuad).Then(() => Object.Later(SecondsAtEnd, () => Scenes.Load("TutorialGame2")));
    }

    void Show() => Rise(Tower.Stretch * Current, TransitionSeconds, Ease.InOutQuad).Then(() =>
    {
        foreach (VR1_Branch branch in Vine.Branches)
        {
            branch.Object.Active = true;
            branch.Object.Alpha = 0;
            branch.Object.FadeTo(1, FadeSeconds);
        }
        Clock.Reset(VineSeconds);
        Object.Later(FadeSeconds, () => IsPlaying = true);
    });

    /// <summary>Kiro is there already, or comes along: in the end he is as far down as at the beginning.</summary>
    Tween Rise(float to, float seconds, Easing ease)
    {
        float from = Camera.Position.Y;
        if (to > from) Climb(to + feet, seconds, ease);
        return Object.Change(from, to, seconds, y => Camera.Position = new Vector2(0, y), ease);
    }

    void Climb(float to, float seconds, Easing ease)
    {
        Kiro.Get<Animator>().SetBool("Climb", true);
        Object.Change(Kiro.Y, to, seconds, y => Kiro.Y = y, ease).Then(() => Kiro.Get<Animator>().SetBool("Climb", false));
    }
}

/// <summary>One stretch of the vine: places, and the branches that belong there.</summary>
public sealed record VR1_Vine(IReadOnlyList<SceneObject> Slots, List<VR1_Branch> Branches, HungryFriend Friend)
{
    public IEnumerable<VR1_Branch> Loose => Branches.Where(branch => !branch.IsSolved);
}
