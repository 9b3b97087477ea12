namespace Kelmo.Games.EliasEliseu2;

/// <summary>
/// Shows on the path what the number in the last slot means: a pair of feet on each stone that Kiro would take, counted one by
/// one. Right or wrong, it is what the child has laid. When he walks, he picks them up.
/// </summary>
sealed class Footsteps(EE2_CharacterController kiro) : Component
{
    const int Most = 9;

    const float Between = 0.11f, Near = 30;

    /// <summary>One higher with each step.</summary>
    static readonly AudioClip[] notes = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect($"note-{note}"))];

    readonly SceneObject[] feet = [.. Enumerable.Range(0, Most).Select(_ => new SceneObject("Feet", active: false) { new Image(Pictures.Step), new PopIn(seconds: 0.25f) })];

    int first, count, shown;
    float wait;

    /// <param name="from">The stone from which the steps are counted.</param>
    public void Show(int from, int steps)
    {
        Clear();
        (first, count, wait) = (from + 1, Math.Min(steps, kiro.Board.Last - from), 0);
    }

    public void Clear()
    {
        count = shown = 0;
        foreach (SceneObject pair in feet) pair.Active = false;
    }

    protected override void OnCreated() => Object.Add(feet);

    protected override void OnFrame()
    {
        if (kiro.IsOnWay)
        {
            while (shown < count) ShowNext();                         // a quick child has pressed before all were counted
            PickUp();
        }
        else if (shown < count && (wait -= Time.Delta) <= 0)
        {
            wait = Between;
            Sing(shown);
            ShowNext();
        }
    }

    void ShowNext()
    {
        feet[shown].Position = kiro.Board.Tiles[first + shown].At;
        feet[shown].Active = true;
        shown++;
    }

    void PickUp()
    {
        for (int i = 0; i < shown; i++)
        {
            if (!feet[i].Active || Vector2.Distance(feet[i].Position, kiro.Object.Position) > Near) continue;
            feet[i].Active = false;
            Sing(i);
        }
    }

    static void Sing(int step) => notes[step % notes.Length].Play(0.5f);
}
