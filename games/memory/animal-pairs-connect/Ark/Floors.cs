namespace Kelmo.Games.ParesNaArca;

/// <summary>The stalls of a deck, with free lanes around them. It is measured in places: the lower left stall is at 0, 0.</summary>
sealed class Floors : SceneObject
{
    /// <summary>The width of a place on the screen.</summary>
    public const float Step = 104;

    const float LineWidth = 13, LineSeconds = 1;

    static readonly SKColor lineColor = new(20, 165, 255), barred = Pomegranate;

    readonly int width, height;
    readonly SceneObject stalls = new("Stalls"), lines = new("Lines");

    public Floors(int width, int height, Place at = default, float scale = 1) : base("Floors", at, scale)
    {
        (this.width, this.height) = (width, height);
        Add([new Prop(Pictures.Floor(width, height)), stalls, lines]);
    }

    public IReadOnlyList<SceneObject> Stalls => stalls.Children;

    public void Put(Stall stall)
    {
        stall.Position = At(stall.Place);
        stalls.Add(stall);
    }

    /// <summary>From one to the other. The lanes lie one place outside.</summary>
    public Ends Between(Stall one, Stall other) => new(one.Place, other.Place, new(-1), new(width, height));

    /// <summary>Shows a way for a second.</summary>
    public void DrawLine(Vector2[] way) => Draw(way, lineColor);

    /// <summary>Why two can't come together: a red way runs into those who stand in it; they come forward, glow and shake their heads.</summary>
    public void ShowWhoIsInTheWay(Stall one, Stall other)
    {
        Stall? Guest((int X, int Y) place) => Stalls.Cast<Stall>().FirstOrDefault(stall => !stall.IsGone && stall != one && stall != other && stall.Place == new Vector2(place.X, place.Y));
        Vector2[] way = Passage.Best(Between(one, other), place => Guest(place) is not null);
        Stall[] others = [.. Passage.Crossed(way).Distinct().Select(Guest).OfType<Stall>()];
        if (others.Length == 0) return;
        SceneObject shown = Draw(way, barred);
        foreach (Stall it in others)
        {
            var guard = new SceneObject("In the way", at: (it.X, it.Y)) { new Image(Pictures.Alarm), new SceneObject("Head") { new HeadView(it.Animal, 104) } };
            shown.Add(guard);
            guard.ShakePosition(9, 0.7f);
            shown.Add(new Prop(Ui.Wrong, at: (it.X + 42, it.Y + 42), scale: 0.85f) { new PopIn() });
        }
    }

    SceneObject Draw(Vector2[] way, SKColor colour)
    {
        Line edge = new(LineWidth * 1.8f, Milk), line = new(LineWidth, colour);
        foreach (Vector2 place in way)
        {
            edge.Add(At(place));
            line.Add(At(place));
        }
        var shown = new SceneObject("Way") { new SceneObject("Edge") { edge }, new SceneObject("Line") { line } };
        lines.Add(shown);
        shown.Later(LineSeconds, shown.Destroy);
        return shown;
    }

    Vector2 At(Vector2 place) => (place - new Vector2(width - 1, height - 1) / 2) * Step;
}
