namespace Kelmo.Games.Generics;

/// <summary>
/// A picture that fills the window of a page: a hand lays the pipe that is missing, the water runs on, and only then the reward is
/// there. The pipe after the gap lies at 0, each further one a <see cref="Step"/> to the right.
/// <code>TutorialPage.Window(new Prop(wall), jar, new MissingPipe(Clay, place, [Sides.Left | Sides.Right, Sides.Left | Sides.Down], water))</code>
/// </summary>
public sealed class MissingPipe : SceneObject
{
    public const float PipeSize = 0.9f, Step = Things.PipeLength * PipeSize, Row = 54;

    const Sides Across = Sides.Left | Sides.Right;

    /// <summary>Seconds in which the reward is looked at.</summary>
    const float Rests = 2;

    static readonly Vector2 beside = new(-Step, -70);

    readonly Pipe[] before, after;
    readonly Pipe missing;
    readonly SceneObject gap;
    readonly SceneObject[] rewards;
    readonly WaterWay water = new() { Volume = 0.2f };

    /// <param name="place">What the gap looks like.</param>
    /// <param name="behind">The open sides of the pipes behind the gap; water comes into each from the left.</param>
    /// <param name="rewards">Shown when the water has come to the end.</param>
    public MissingPipe(SKColor colour, Picture place, Sides[] behind, params SceneObject[] rewards) : base("Missing pipe")
    {
        this.rewards = rewards;
        before = [.. new[] { -3, -2 }.Select(i => Pipe(Across, i))];
        after = [.. behind.Select(Pipe)];
        gap = new Prop(place, at: (-Step, Row), scale: PipeSize);
        missing = new Pipe(Across, colour, at: (beside.X, beside.Y), scale: PipeSize);
        Add([gap, .. rewards, .. before, .. after, missing, new SceneObject("Water") { water }, new GuidedHand(Show)]);

        Pipe Pipe(Sides open, int column) => new(open, colour, at: (column * Step, Row), scale: PipeSize);
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        missing.Position = beside;
        foreach (SceneObject reward in rewards) reward.Active = false;
        foreach (Pipe pipe in before) pipe.Water = 1;
        foreach (Pipe pipe in after.Append(missing)) pipe.Water = 0;
        water.Way = [];
        yield return hand.Drag(missing, gap);
        water.Way = [.. after.Prepend(missing).Select(pipe => (pipe, Sides.Left))];
        yield return Wait.Until(() => water.IsAtRest);
        foreach (SceneObject reward in rewards) reward.Active = true;
        yield return Wait.RealSeconds(Rests);
    }
}
