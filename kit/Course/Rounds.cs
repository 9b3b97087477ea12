namespace Kelmo.Games.Generics;

/// <summary>
/// Leads from level to level. Each is laid out behind its card, begins when the card goes, and has ONE end: what comes after
/// the first one, such as the clock that runs out while the last fish is in the air, changes nothing.
/// <code>
/// rounds = new Rounds(levels.Length) { Prepare = LayOut, Begin = _ => clock.Restart(), AtEnd = () => Scenes.Load("Victory") };
/// var won = new EndPanel(title, text, leave: home, next: rounds.Next);
/// var lost = new EndPanel(title, text, again: rounds.Again, leave: home, why: Why.Time);
/// if (fish.IsFull) rounds.End(won);
/// </code>
/// The first level is prepared in its object's first frame. Whatever moves or takes taps asks <see cref="IsPlaying"/>.
/// </summary>
public sealed class Rounds(int count) : Component
{
    readonly FirstOnly end = new();
    SceneObject? shown;
    Tween? coming;

    /// <summary>The level, from 0 on. A manager that remembers it sets it before the first frame.</summary>
    public int Index { get; set; }

    /// <summary>Between the card and the end of a level.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>One for each level; its button calls <see cref="Play"/>. Without cards a level begins at once.</summary>
    public IReadOnlyList<SceneObject> Cards { get; set; } = [];

    /// <summary>Whether a level that was lost shows its card again.</summary>
    public bool CardsComeAgain { get; init; } = true;

    /// <summary>Sets everything in the level to its beginning, however the last try left it.</summary>
    public Action<int>? Prepare { get; init; }

    /// <summary>The card is gone: clocks and creatures begin.</summary>
    public Action<int>? Begin { get; init; }

    /// <summary>After the last level.</summary>
    public Action? AtEnd { get; init; }

    /// <summary>Seconds in which the child sees what has ended the level, before the panel comes.</summary>
    public float Pause { get; init; } = 0.6f;

    /// <summary>Begins the level that lies ready.</summary>
    public void Play()
    {
        if (IsPlaying || end.IsTaken) return;
        Show(null);
        IsPlaying = true;
        FirstMove.BeginTry();
        Begin?.Invoke(Index);
    }

    /// <summary>The level is won or lost, and the panel comes that says so.</summary>
    /// <returns>False if it had ended before.</returns>
    public bool End(SceneObject panel) => End(() => Show(panel));

    /// <summary>The level is won or lost, and something comes that isn't a panel: <c>rounds.End(() => Scenes.Add("Result"))</c></summary>
    public bool End(Action show)
    {
        if (!IsPlaying || !end.Take()) return false;
        IsPlaying = false;
        coming = Object.Later(Pause, show);
        return true;
    }

    /// <summary>On to the next level, or out of the last one. A second press skips none.</summary>
    public void Next()
    {
        if (!end.IsTaken) return;
        if (Index + 1 < count)
        {
            Index++;
            LayOut(withCard: true);
            return;
        }
        end.Reset();
        Show(null);
        AtEnd?.Invoke();
    }

    /// <summary>Begins the level once more, also from its middle: for the pause.</summary>
    public void Again()
    {
        if (end.IsTaken || IsPlaying) LayOut(CardsComeAgain);
    }

    protected override void OnCreated()
    {
        foreach (SceneObject card in Cards) card.Active = false;
    }

    protected override void OnFirstFrame() => LayOut(withCard: true);

    void LayOut(bool withCard)
    {
        coming?.Stop();                                               // begun anew before the panel came
        end.Reset();
        IsPlaying = false;
        Show(null);
        Led.Level = Index;
        Prepare?.Invoke(Index);
        if (withCard && Index < Cards.Count) Show(Cards[Index]);
        else Play();
    }

    /// <summary>In place of the panel or card that is seen.</summary>
    void Show(SceneObject? panel)
    {
        shown?.Active = false;
        shown = panel;
        panel?.Active = true;
    }
}
