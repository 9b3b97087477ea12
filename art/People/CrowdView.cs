namespace Art;

/// <summary>A row of people who breathe, blink and, when told to, cheer: <c>view.Do(Stir.Cheer)</c></summary>
public sealed class CrowdView(Crowd crowd) : Visual
{
    float time = crowd.First * 0.37f;                                 // rows don't move together

    /// <summary>What they will do later, so that it is drawn before the game begins.</summary>
    public Stir[] Also { get; init; } = [];

    public Stir Now { get; private set; }

    public override IEnumerable<Picture> Pictures => from stir in Also.Append(Now).Distinct() from frame in Enumerable.Range(0, Crowd.Frames) select crowd.Picture(stir, frame);

    public override SKRect Bounds => crowd.Picture(Now).Bounds;

    public void Do(Stir stir) => Now = stir;

    public override void Draw(Painter painter) => painter.Draw(crowd.Picture(Now, (int)(time * Crowd.Frames) % Crowd.Frames), Object, RestScale);

    protected override void OnFrame() => time = (time + Time.Delta / (Now == Stir.Cheer ? 0.6f : 2.2f)) % 1;
}
