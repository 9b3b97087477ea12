namespace Kelmo.Games.ParesNaArca;

/// <summary>The stalls of a deck, with free lanes around them. It is measured in places: the lower left stall is at 0, 0.</summary>
sealed class Floors : SceneObject
{
    /// <summary>The width of a place on the screen.</summary>
    public const float Step = 104;

    const float BlanketWidth = 60, LineSeconds = 1, BlockedSeconds = 1.8f, RollSeconds = 0.45f;

    static readonly SKColor lineColor = new(20, 165, 255);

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

    /// <summary>A blanket rolls from one to the other, and lies there for a second.</summary>
    public void DrawLine(Vector2[] way) => Roll(way, until: float.MaxValue);

    /// <summary>Why two can't come together: the blanket bumps into who stands in its way and rolls back; they come forward, glow and shake their heads.</summary>
    public void ShowWhoIsInTheWay(Stall one, Stall other)
    {
        Stall? Guest((int X, int Y) place) => Stalls.Cast<Stall>().FirstOrDefault(stall => !stall.IsGone && stall != one && stall != other && stall.Place == new Vector2(place.X, place.Y));
        Vector2[] way = Passage.Best(Between(one, other), place => Guest(place) is not null);
        Stall[] others = [.. Passage.Crossed(way).Distinct().Select(Guest).OfType<Stall>()];
        if (others.Length == 0) return;
        float free = Passage.Crossed(way).TakeWhile(place => Guest(place) is null).Count() + 0.45f;
        SceneObject shown = Roll(way, until: free * Step);
        foreach (Stall it in others)
        {
            var guard = new SceneObject("In the way", at: (it.X, it.Y)) { new Image(Pictures.Alarm), new SceneObject("Head") { new HeadView(it.Animal, 104) } };
            shown.Add(guard);
            guard.ShakePosition(9, 0.7f);
            shown.Add(new Prop(Ui.Wrong, at: (it.X + 42, it.Y + 42), scale: 0.85f) { new PopIn() });
        }
    }

    /// <param name="until">So far there is room; then it rolls back.</param>
    SceneObject Roll(Vector2[] way, float until)
    {
        Vector2[] corners = [.. way.Select(At)];
        float length = corners.Zip(corners.Skip(1)).Sum(piece => Vector2.Distance(piece.First, piece.Second)), time = 0;
        Line[] cloth = [new(BlanketWidth + 9, Mix(lineColor, Night, 0.5f)), new(BlanketWidth, lineColor), new(BlanketWidth * 0.42f, Mix(lineColor, Milk, 0.35f)), new(BlanketWidth * 0.25f, lineColor)];
        var roll = new Prop(Pictures.Roll);
        var shown = new SceneObject("Way") { cloth.Select(line => new SceneObject("Cloth") { line }), roll };
        shown.Add(new EachFrame(Unroll));
        lines.Add(shown);
        shown.Later(until < length ? BlockedSeconds : LineSeconds, shown.Destroy);
        Unroll();
        return shown;

        void Unroll()
        {
            time += Time.Delta;
            float part = time / RollSeconds, reach = until < length ? until * MathF.Sin(MathF.PI * Math.Clamp(part * 0.6f, 0, 1)) : length * Math.Clamp(part, 0, 1);
            foreach (Line line in cloth) line.Clear();
            for (int i = 0; ; i++)
            {
                foreach (Line line in cloth) line.Add(corners[i]);
                if (i == corners.Length - 1) break;
                float piece = Vector2.Distance(corners[i], corners[i + 1]);
                if (reach >= piece)
                {
                    reach -= piece;
                    continue;
                }
                roll.Position = Vector2.Lerp(corners[i], corners[i + 1], reach / piece);
                roll.Angle = corners[i].X == corners[i + 1].X ? 0 : 90;
                foreach (Line line in cloth) line.Add(roll.Position);
                return;
            }
            roll.Active = false;                                      // it has arrived
        }
    }

    Vector2 At(Vector2 place) => (place - new Vector2(width - 1, height - 1) / 2) * Step;
}
