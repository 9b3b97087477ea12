namespace Kelmo.Games.EliasEliseu2;

/// <summary>
/// The sum, laid out on the path: as many stones take a die's colour as the child has laid beside it, what is taken away is crossed
/// out again, and a golden hop leads to each stone that Kiro would take. Right or wrong, it is what the child has laid. When he
/// walks, he picks the gold up.
/// </summary>
sealed class Footsteps(EE2_CharacterController kiro) : Component
{
    /// <summary>Two dice, each with a nine beside it.</summary>
    const int Most = 18;

    const float Between = 0.11f, Near = 30;

    /// <summary>One higher with each step.</summary>
    static readonly AudioClip[] notes = [.. new[] { "do", "re", "mi", "fa", "sol", "la", "si" }.Select(note => Sounds.Effect($"note-{note}"))];

    readonly Stone[] stones = [.. Enumerable.Range(0, Most).Select(_ => new Stone())];

    /// <summary>What each of them shall show: a colour, and whether he steps there.</summary>
    (Picture? Colour, bool HasHop)[] goal = [];

    float wait;

    /// <param name="from">The stone from which is counted.</param>
    /// <param name="colours">One after the other.</param>
    public void Show(int from, IReadOnlyList<Picture> colours, int steps)
    {
        int room = Math.Min(Most, kiro.Board.Last - from);
        goal = [.. Enumerable.Range(0, room).Select(i => (i < colours.Count ? colours[i] : null, i < steps))];
        for (int i = 0; i < room; i++) stones[i].Lie(kiro.Board.Tiles[from + 1 + i].At, before: kiro.Board.Tiles[from + i].At);
    }

    public void Clear()
    {
        goal = [];
        foreach (Stone stone in stones) stone.Show(null, false);
    }

    protected override void OnCreated() => Object.Add(stones);

    protected override void OnFrame()
    {
        if (kiro.IsOnWay)
        {
            while (ShowNext() is not null) { }                        // a quick child has pressed before all were counted
            for (int i = 0; i < goal.Length; i++)
            {
                if (!stones[i].HasHop || Vector2.Distance(stones[i].Position, kiro.Object.Position) > Near) continue;
                goal[i].HasHop = false;
                Sing(i);
            }
        }
        else if ((wait -= Time.Delta) <= 0 && ShowNext() is int next)
        {
            wait = Between;
            Sing(next);
        }
    }

    /// <summary>The first stone that isn't yet as it should be.</summary>
    int? ShowNext()
    {
        for (int i = 0; i < goal.Length; i++)
            if (stones[i].Show(goal[i].Colour, goal[i].HasHop)) return i;
        return null;
    }

    static void Sing(int step) => notes[step % notes.Length].Play(0.5f);

    sealed class Stone : SceneObject
    {
        readonly SceneObject colour = new("Colour", active: false) { new Image(Pictures.Stones[0]), new PopIn(seconds: 0.25f) },
            hop = new("Hop", active: false) { new Image(Pictures.Hop), new PopIn(seconds: 0.25f) };

        public Stone() : base("Stone")
        {
            Add(colour);
            Add(hop);
        }

        public bool HasHop => hop.Active;

        public void Lie(Vector2 at, Vector2 before)
        {
            Position = at;
            Vector2 step = at - before;
            (hop.Position, hop.Angle) = (-step / 2, MathF.Atan(step.Y / step.X) * 180 / MathF.PI);
        }

        /// <summary>Whether that is new.</summary>
        public bool Show(Picture? look, bool hasHop)
        {
            Image image = colour.Get<Image>();
            if (colour.Active == look is not null && hop.Active == hasHop && (look is null || image.Picture == look)) return false;
            if (look is not null) image.Picture = look;
            (colour.Active, hop.Active) = (look is not null, hasHop);
            return true;
        }
    }
}
