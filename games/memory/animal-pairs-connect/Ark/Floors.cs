namespace Kelmo.Games.ParesNaArca;

/// <summary>The stalls of a deck, with free lanes around them. It is measured in places: the lower left stall is at 0, 0.</summary>
sealed class Floors : SceneObject
{
    /// <summary>The width of a place on the screen.</summary>
    public const float Step = 104;

    public const float BlockedSeconds = 2;

    const float BlanketWidth = 60, LineSeconds = 1, RollSeconds = 0.3f, WalkSeconds = 0.6f, HalfHead = 40;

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

    /// <summary>A blanket rolls from one to the other and lies there for a second. On it they walk to each other.</summary>
    /// <returns>Where they meet, on the screen.</returns>
    public Vector2 DrawLine(Vector2[] way, Stall one, Stall other)
    {
        Vector2[] corners = [.. way.Select(At)];
        float length = LengthOf(corners), time = 0;
        bool isForwards = way[0] == one.Place;
        SceneObject first = Waits(isForwards ? one : other), second = Waits(isForwards ? other : one), blanket = Roll(way, until: float.MaxValue);
        blanket.Add([first, second]);
        blanket.Add(new EachFrame(() =>
        {
            time += Time.Delta;
            float walked = (length / 2 - HalfHead) * Math.Clamp((time - RollSeconds) / WalkSeconds, 0, 1);
            (first.Position, second.Position) = (PointOn(corners, walked), PointOn(corners, length - walked));
        }));
        lines.Add(blanket);
        return ToWorld(PointOn(corners, length / 2));
    }

    /// <summary>
    /// Why two can't come together: all others are in the dark, and one sees the way from one to the other and who stands on it. The
    /// blanket bumps into them, and they shake their heads.
    /// </summary>
    /// <param name="way">Left out, the one on which the fewest stand.</param>
    public void ShowWhoIsInTheWay(Stall one, Stall other, Vector2[]? way = null)
    {
        Stall? Guest((int X, int Y) place) => Stalls.Cast<Stall>()
            .FirstOrDefault(stall => !stall.IsGone && stall != one && stall != other && stall.Place == new Vector2(place.X, place.Y));
        way ??= Passage.Best(Between(one, other), place => Guest(place) is not null);
        Stall[] others = [.. Passage.Crossed(way).Distinct().Select(Guest).OfType<Stall>()];
        if (others.Length == 0) return;
        float free = Passage.Crossed(way).TakeWhile(place => Guest(place) is null).Count() + 0.5f;
        var shown = new SceneObject("Who is in the way") { new Prop(Pictures.Dark(width, height)), Mark(way) };
        lines.Add(shown);
        shown.Later(BlockedSeconds, shown.Destroy);
        shown.Add([Roll(way, until: free * Step), Waits(one), Waits(other)]);
        foreach (Stall it in others)
        {
            var guard = new SceneObject("In the way", at: (it.X, it.Y)) { new Image(Pictures.Alarm), new SceneObject("Head") { new HeadView(it.Animal, 88) } };
            shown.Add(guard);
            guard.ShakePosition(9, 0.7f);
            shown.Add(new Prop(Ui.Wrong, at: (it.X + 42, it.Y + 42), scale: 0.85f) { new PopIn() });
        }
    }

    /// <summary>The free way from one to the other, before they are tapped.</summary>
    public SceneObject ShowFreeWay(Stall one, Stall other, Way way)
    {
        var shown = new SceneObject("Free way") { Mark(way(Between(one, other))), Waits(one), Waits(other) };
        lines.Add(shown);
        return shown;
    }

    static SceneObject Waits(Stall guest) => new("Waits", at: (guest.X, guest.Y)) { new HeadView(guest.Animal, 84) };

    /// <summary>Where the blanket would lie.</summary>
    SceneObject Mark(Vector2[] way)
    {
        Line[] marks = [new(BlanketWidth + 14, Clear(Night, 0.5f)), new(BlanketWidth, Mix(lineColor, Milk, 0.7f))];
        foreach (Vector2 corner in way)
            foreach (Line line in marks) line.Add(At(corner));
        return new SceneObject("Marked way") { marks.Select(line => new SceneObject("Mark") { line }) };
    }

    /// <param name="until">So far there is room; there it stays.</param>
    SceneObject Roll(Vector2[] way, float until)
    {
        Vector2[] corners = [.. way.Select(At)];
        float length = LengthOf(corners), time = 0;
        Line[] cloth =
        [
            new(BlanketWidth + 9, Mix(lineColor, Night, 0.5f)), new(BlanketWidth, lineColor),
            new(BlanketWidth * 0.42f, Mix(lineColor, Milk, 0.35f)), new(BlanketWidth * 0.25f, lineColor),
        ];
        var roll = new Prop(Pictures.Roll);
        var shown = new SceneObject("Way") { cloth.Select(line => new SceneObject("Cloth") { line }), roll };
        shown.Add(new EachFrame(Unroll));
        shown.Later(until < length ? BlockedSeconds : LineSeconds, shown.Destroy);
        Unroll();
        return shown;

        void Unroll()
        {
            time += Time.Delta;
            float part = time / RollSeconds, reach = until < length ? until * Math.Clamp(part, 0, 1) : length * Math.Clamp(part, 0, 1);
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

    static float LengthOf(Vector2[] corners) => corners.Zip(corners.Skip(1)).Sum(piece => Vector2.Distance(piece.First, piece.Second));

    static Vector2 PointOn(Vector2[] corners, float walked)
    {
        for (int i = 1; i < corners.Length; i++)
        {
            float piece = Vector2.Distance(corners[i - 1], corners[i]);
            if (walked <= piece) return Vector2.Lerp(corners[i - 1], corners[i], walked / piece);
            walked -= piece;
        }
        return corners[^1];
    }

    Vector2 At(Vector2 place) => (place - new Vector2(width - 1, height - 1) / 2) * Step;
}
