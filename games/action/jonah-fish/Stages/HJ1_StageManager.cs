namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Judges each tapped fish by what the sign asks for, and counts. The three stages differ in when the sign changes.</summary>
abstract class HJ1_StageManager(params Kind[] kinds) : Component
{
    /// <summary>So long before a change the sign begins to rock.</summary>
    const float Announced = 1.6f;

    const float TicksEvery = 0.4f, Flight = 0.6f;

    readonly Template star = new(() => new Prop(Ui.Star, scale: 0.8f, order: 10));
    readonly AudioClip tick = Sounds.Effect("tick");
    readonly Tally[] counts = [.. kinds.Select(kind => kind.NewTally())];

    /// <summary>One for each kind, in the same order.</summary>
    public IReadOnlyList<Tally> Counts => counts;

    public HJ1_GameManager gameManager { get; set; } = null!;

    /// <summary>Those of which there aren't enough yet.</summary>
    protected Kind[] Missing => [.. kinds.Where((_, i) => !counts[i].IsFull)];

    public Kind? Wanted { get; private set; }

    /// <summary>Of the wanted kind.</summary>
    Tally Count => counts[Array.IndexOf(kinds, Wanted)];

    /// <summary>The sign rocks, and in a moment something else may be wanted.</summary>
    public bool IsChanging { get; private set; }

    public bool IsPlaying => !gameManager.gameIsOver;

    public bool IsWanted(HJ1_FishController fish) => !fish.alreadyClicked && Wanted?.Fits(fish) == true;

    /// <summary>The card is gone.</summary>
    public virtual void InitGame()
    {
        Call(kinds[0]);
        gameManager.StartSpawning();
    }

    public void CheckFishClick(HJ1_FishController fish)
    {
        if (Wanted?.Fits(fish) != true)
        {
            fish.ClickIncorrect();
            gameManager.LostLife();
            return;
        }
        Count.Count++;
        fish.CallClickCorrect(gameManager.Rock.Object, gameManager.Rock.Rub(counts.Average(count => (float)count.Count / Kind.Goal)));
        SceneObject won = star.Copy(Count.Parent, at: fish.Object.WorldPosition);
        won.SlideTo(default, Flight, Ease.InOutQuad).Then(won.Destroy);
        if (!Count.IsFull) return;
        gameManager.Celebrate();
        if (Missing.Length == 0) gameManager.YouWinStage();
        else OnFull();
    }

    /// <summary>Ten of the wanted kind are there, but not of all.</summary>
    protected abstract void OnFull();

    /// <summary>Shows and says what is wanted, unless it is already.</summary>
    protected void Call(Kind kind)
    {
        if (kind == Wanted) return;
        Wanted = kind;
        gameManager.Sign.Show(kind, Array.IndexOf(kinds, kind));
        gameManager.Narration.PlayNarration(Texts.Get($"say.{kind.Name}"));
    }

    /// <summary>Something may change every so many seconds. Before that the sign rocks and ticks.</summary>
    protected void Every(float seconds, Action change)
    {
        Object.Every(seconds, () => { if (IsPlaying) change(); }, first: seconds);
        Object.Every(seconds, Announce, first: seconds - Announced);
    }

    void Announce()
    {
        if (!IsPlaying || Missing.Length < 2) return;
        gameManager.Sign.Rock(Announced);
        IsChanging = true;
        Object.Later(Announced, () => IsChanging = false);
        for (float later = 0; later < Announced; later += TicksEvery) Object.Later(later, () => tick.Play());
    }
}
