namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>
/// Where everything is, in units of the screen: bank, bridge, bank, bridge, and the garden with the cave. A bridge is as long as
/// its quote in the language that is played.
/// </summary>
public sealed class Valley
{
    /// <summary>The height on which one walks.</summary>
    public const float Ground = -120;

    public const float Plank = 108;

    /// <summary>Between two words.</summary>
    public const float Space = 34;

    /// <summary>Kiro's place on the screen while the view goes along with him: a little to the right, and both ends of the bridge are near.</summary>
    public const float Seen = 220;

    /// <summary>So far the view runs on when a bridge is done.</summary>
    public const float Leap = 1080;

    const float ToCave = 860;

    /// <summary>
    /// The bank on which boxes land. It fills the screen, and Kiro is still seen whole at its far end: who runs to and fro without
    /// reading is mostly at the other one.
    /// </summary>
    const float Reach = 930;

    /// <summary>So far before the bridge the view begins to go along with Kiro; before that it shows the whole bank.</summary>
    public const float Stands = 190;

    readonly float[] starts;

    public Valley(IReadOnlyList<Quote> quotes)
    {
        Quotes = quotes;
        starts = new float[quotes.Count + 1];
        starts[0] = Seen;
        for (int stage = 0; stage < quotes.Count; stage++) starts[stage + 1] = Cell(stage, quotes[stage].Letters.Count - 1) + Leap;
    }

    public IReadOnlyList<Quote> Quotes { get; }

    /// <summary>Two bridges, and the way to the cave.</summary>
    public IEnumerable<int> Stages => Enumerable.Range(0, starts.Length);

    public float Cave => starts[^1] + ToCave;

    /// <summary>Where the bank ends and the bridge begins; after both bridges, where the garden begins.</summary>
    public float Start(int stage) => starts[stage];

    /// <summary>The middle of a bridge's cell.</summary>
    public float Cell(int stage, int number) => starts[stage] + (number + 0.6f) * Plank + Quotes[stage].Gaps[number] * Space;

    /// <summary>The first place behind the bridge.</summary>
    public float End(int stage) => Cell(stage, Quotes[stage].Letters.Count - 1) + Plank * 0.5f;

    /// <summary>As far back as Kiro can go: what he leaves behind him stays there.</summary>
    public float Back(int stage) => stage == Quotes.Count ? starts[stage] - 60 : starts[stage] - Reach;

    /// <summary>Boxes land between these two. After the second bridge that is behind Kiro, who has no more use for them.</summary>
    public (float Min, float Max) Drops(int stage) =>
        stage == Quotes.Count ? (starts[stage] - 1100, starts[stage] - 920) : (starts[stage] - Reach + 10, starts[stage] - 90);
}
