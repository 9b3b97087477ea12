using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// What a rider brings to the land: a river, a carpet, a path. It begins where the ride began, shows each change of lanes, and bends
/// ahead into the lane that was tapped. <code>Companions = () => [new LaneTrail { Bands = [(84, Meadow), (66, Lake)], Ahead = Sky }.Build()]</code>
/// </summary>
public sealed class LaneTrail : Visual
{
    /// <summary>In the world's units: between two points of the way, and how far behind the middle it is out of sight.</summary>
    const float Step = 0.25f, OutOfSight = 10.5f;

    /// <summary>So far behind the rider something springs up beside the way, and so far beside it.</summary>
    const float Behind = 1.2f, Aside = 0.8f;

    readonly List<Vector2> passed = [];
    LanePlayer rider = null!;
    LaneManager manager = null!;
    SKPath? way, wish;
    float begun, sown;
    int number;

    /// <summary>The lowest first.</summary>
    public required (float Width, SKColor Colour)[] Bands { get; init; }

    /// <summary>Where the rider will run next.</summary>
    public required SKColor Ahead { get; init; }

    /// <summary>So far before the rider the way is whole, and so far it can be guessed.</summary>
    public float Leads { get; init; } = 1.1f;

    public float Guessed { get; init; } = 4;

    /// <summary>Lies along its middle: a wave, a pattern.</summary>
    public Picture? Mark { get; init; }

    public float MarksApart { get; init; } = 1.3f;

    /// <summary>At its foremost end.</summary>
    public Picture? Head { get; init; }

    /// <summary>Spring up beside it as soon as the rider has passed.</summary>
    public Picture[] Sown { get; init; } = [];

    public float SownApart { get; init; } = 1.7f;

    public override IEnumerable<Picture> Pictures => [.. new[] { Mark, Head }.OfType<Picture>(), .. Sown];

    public override SKRect Bounds => way?.Bounds ?? default;

    /// <summary>On the ground, below all that stands in the lanes.</summary>
    public SceneObject Build() => new("Trail", scale: LaneRun.Pixel, order: -880) { this };

    public override void Draw(Painter painter)
    {
        if (way is null || wish is null) return;
        painter.Draw(wish, Bands[^1].Width, Ahead, Object);
        foreach (var (width, colour) in Bands) painter.Draw(way, width, colour, Object);
        float head = RiderX + Leads;
        if (Mark is not null)
            for (float x = MathF.Ceiling(MathF.Max(begun, Camera.Position.X - OutOfSight) / MarksApart) * MarksApart; x < head - 0.3f; x += MarksApart)
                painter.Draw(Mark, Object, RestScale, shift: Seen(new Vector2(x, HeightAt(x))));
        if (Head is not null) painter.Draw(Head, Object, RestScale, shift: Seen(new Vector2(head, HeightAt(head))) + new Vector2(Bands[0].Width * 0.3f, 0));      // over the round end
    }

    protected override void OnFirstFrame() => (rider, manager) = (Scenes.Find<LanePlayer>()!, Scenes.Find<LaneManager>()!);

    protected override void OnFrame()
    {
        if (manager.Speed == 0 || Time.Scale == 0) return;
        if (passed.Count == 0) begun = sown = RiderX;
        if (passed.Count == 0 || RiderX - passed[^1].X >= Step) passed.Add(new Vector2(RiderX, rider.HeightIn(0)));
        while (passed.Count > 2 && passed[1].X < Camera.Position.X - OutOfSight) passed.RemoveAt(0);
        way = Path([.. passed, .. Coming(0, Leads)]);
        wish = Path([.. Coming(Leads, Guessed)]);
        if (Sown.Length > 0 && RiderX - Behind > sown) Sow();
    }

    float RiderX => rider.Object.WorldPosition.X;

    /// <summary>As the rider will run if nobody taps again.</summary>
    IEnumerable<Vector2> Coming(float from, float to)
    {
        for (float ahead = from; ahead < to + Step / 2; ahead += Step) yield return new Vector2(RiderX + ahead, rider.HeightIn(ahead / LaneRun.Speed));
    }

    float HeightAt(float x)
    {
        if (x >= RiderX) return rider.HeightIn((x - RiderX) / LaneRun.Speed);
        int next = passed.FindIndex(point => point.X > x);
        if (next == 0) return passed[0].Y;
        Vector2 before = next < 0 ? passed[^1] : passed[next - 1], after = next < 0 ? new Vector2(RiderX, rider.HeightIn(0)) : passed[next];
        return after.X - before.X < 0.001f ? after.Y : float.Lerp(before.Y, after.Y, (x - before.X) / (after.X - before.X));
    }

    /// <summary>In the object's own units; it rides along with the view.</summary>
    Vector2 Seen(Vector2 point) => (point - Camera.Position) / LaneRun.Pixel;

    SKPath Path(Vector2[] points)
    {
        using var path = new SKPathBuilder();
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 point = Seen(points[i]);
            if (i == 0) path.MoveTo(point.X, -point.Y);
            else path.LineTo(point.X, -point.Y);
        }
        return path.Detach();
    }

    void Sow()
    {
        float y = HeightAt(sown) + (number % 2 == 0 ? Aside : -Aside);
        manager.Along.Add(new SceneObject("Sown", at: (sown, y), scale: LaneRun.Pixel, order: LaneRun.OrderAt(y))
        {
            new SceneObject("Look") { new PopIn(seconds: 0.4f), new Image(Sown[number % Sown.Length]) },
        });
        sown += SownApart;
        number++;
    }
}
