namespace Kelmo.Games.Generics;

/// <summary>
/// Now and then something new comes at the place of its object:
/// <code>new SceneObject("Ahead", at: (10, -3.4f)) { new Oncoming(rock, log) { Along = things, From = 2.5f, To = 4, Runs = () => game.isPlaying } }</code>
/// </summary>
public class Oncoming(params Template[] things) : Component
{
    /// <summary>So many harmless things still come after the first move.</summary>
    const int StillHarmless = 1;

    Template? last;
    float wait;
    int moved;

    /// <summary>What can come. May change in play, like the times.</summary>
    public Template[] Things { get; set; } = things;

    /// <summary>
    /// What hurts nobody. It comes as long as a child only looks on, and once more after that: small hands press first, and see later how
    /// things come.
    /// </summary>
    public Template[] Harmless { get; init; } = [];

    /// <summary>Whether the child has made its first move.</summary>
    public Func<bool> HasMoved { get; init; } = () => true;

    /// <summary>Where the copies stand, so that they stay behind when the place goes on.</summary>
    public required SceneObject Along { get; init; }

    /// <summary>Between so many and so many seconds pass until the next one.</summary>
    public float From { get; set; } = 2;

    public float To { get; set; } = 4;

    /// <summary>Seconds until the very first one; left out, as long as between two others.</summary>
    public float? First { get; init; }

    /// <summary>Time stands still while this isn't so.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>What came last seldom comes next too: lots are drawn once more then.</summary>
    public bool IsVaried { get; init; }

    /// <summary>Told of each thing that has come: put it into a lane, or a second one beside it.</summary>
    public Action<SceneObject>? Came { get; set; }

    /// <summary>Nothing comes for so many more seconds.</summary>
    public void Hold(float seconds) => wait += seconds;

    /// <summary>As at the beginning, for a game that begins again without loading its scene.</summary>
    public void Restart() => (wait, moved) = (First ?? Pause, 0);

    /// <summary>Seconds until the next one.</summary>
    protected virtual float Pause => Chance.Between(From, To);

    protected override void OnFirstFrame() => wait += First ?? Pause;

    protected override void OnFrame()
    {
        if (!Runs() || (wait -= Time.Delta) > 0) return;
        wait = Pause;
        if (HasMoved()) moved++;
        Come();
    }

    protected virtual void Come()
    {
        if (Next.Length == 0) return;
        Template next = Draw();
        if (IsVaried && next == last) next = Draw();
        last = next;
        SceneObject copy = next.Copy(Along, Object.WorldPosition);
        Came?.Invoke(copy);
    }

    /// <summary>What may come now.</summary>
    protected Template[] Next => Harmless.Length > 0 && moved <= StillHarmless ? Harmless : Things;

    Template Draw() => Next[Chance.Whole(0, Next.Length)];
}
