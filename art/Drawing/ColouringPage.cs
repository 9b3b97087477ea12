namespace Art;

/// <summary>
/// Any drawing as a page to colour: <c>new ColouringPage(Things.Ark)</c>. Its areas begin white; a tap finds one with
/// <see cref="AreaAt"/>, and after <see cref="Give"/> the page has a new picture.
/// </summary>
public sealed class ColouringPage
{
    /// <summary>Not quite Milk, so that white things are areas like all others.</summary>
    static readonly SKColor paper = Mix(Milk, Silver, 0.3f);

    readonly Action<Pen> draw;
    readonly Dictionary<int, (SKColor Colour, Picture? Pattern)> given = [];
    readonly SortedDictionary<int, Area> areas = [];

    readonly float smallestArea;
    readonly Area[] fromFront;

    /// <param name="smallestArea">What is narrower is no area of its own: it gets its colour by itself at the end.</param>
    public ColouringPage(Action<Pen> draw, float smallestArea = 18)
    {
        this.draw = draw;
        this.smallestArea = smallestArea;
        using var nowhere = new SKNoDrawCanvas(1, 1);
        draw(new Pen(nowhere) { Colouring = Gather });
        fromFront = [.. areas.Values.Reverse()];
        foreach (Area hidden in fromFront.Where(area => !CanBeHit(area)).ToArray()) areas.Remove(hidden.Number);
        fromFront = [.. areas.Values.Reverse()];
    }

    /// <summary>The size in which the page is shown. Patterns have the same size on all pages.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>A part that gets one colour. The foremost come last.</summary>
    /// <param name="Colour">The one that it has in the coloured drawing.</param>
    public sealed record Area(int Number, SKPath Outline, SKColor Colour)
    {
        internal SKRect Room { get; } = Outline.Bounds;
    }

    /// <summary>For a drawing that is only looked at: light strokes are seen by their edges, such as the cuts in a loaf.</summary>
    public bool ShowsStrokes { get; init; }

    public IEnumerable<Area> Areas => areas.Values;

    public Picture Picture => Pen.Draw(pen => draw(new Pen(pen.Canvas) { Colouring = Choose, Stamping = number => given.GetValueOrDefault(number).Pattern, PatternScale = 1 / Scale }));

    /// <summary>What is white in the coloured drawing may stay white. Where there is nothing to colour, all is there from the beginning.</summary>
    public bool IsDone => (given.Count > 0 || areas.Count == 0) && areas.Values.All(area => LooksWhite(area.Colour) || given.ContainsKey(area.Number));

    /// <summary>What is seen at this place of the drawing, with y downwards.</summary>
    public Area? AreaAt(float x, float y) => Array.Find(fromFront, area => area.Room.Contains(x, y) && area.Outline.Contains(x, y));

    /// <param name="pattern">A small picture with a frame, which covers the colour again and again.</param>
    public void Give(Area area, SKColor colour, Picture? pattern = null) => given[area.Number] = (colour, pattern);

    /// <summary>It is paper again.</summary>
    public void Clear(Area area) => given.Remove(area.Number);

    SKColor? Gather(Pen.Patch part)
    {
        if (IsArea(part)) areas[part.Number] = new Area(part.Number, Seen(part), part.Colour);
        return null;
    }

    /// <summary>
    /// Eyes and mouths stay as they are; shadows, cheeks and patterns are left out. What is too small for a finger gets
    /// its colour by itself when all else is done.
    /// </summary>
    SKColor? Choose(Pen.Patch part)
    {
        if (areas.ContainsKey(part.Number)) return given.TryGetValue(part.Number, out var look) ? look.Colour : paper;
        if (part.Colour.Alpha < 255) return null;
        if (IsInk(part.Colour)) return part.Colour;
        if (part.IsLine) return ShowsStrokes ? paper : null;
        return IsDone || part.Colour == Milk ? part.Colour : paper;
    }

    /// <summary>The back of a cloak may lie nearly all behind its wearer: a child would look for it in vain.</summary>
    bool CanBeHit(Area area)
    {
        const int Looks = 9;
        const float Share = 0.35f;                                    // of a square as wide as the smallest area
        SKRect room = area.Room;
        float needed = Share * smallestArea * smallestArea, seen = 0;
        for (int i = 0; i < Looks * Looks && seen < needed; i++)
        {
            int look = i * 31 % (Looks * Looks);                      // from everywhere in turn: most areas are found at once
            if (AreaAt(room.Left + room.Width * (look % Looks + 0.5f) / Looks, room.Top + room.Height * (look / Looks + 0.5f) / Looks) == area)
                seen += room.Width * room.Height / (Looks * Looks);
        }
        return seen >= needed;
    }

    static SKPath Seen(Pen.Patch part)
    {
        SKPath cut = part.Clip is null ? part.Path : part.Path.And(part.Clip);
        SKMatrix place = part.Place;
        return Shape.Build(path => path.AddPath(cut, in place, SKPathAddMode.Append));
    }

    bool IsArea(Pen.Patch part) =>
        !part.IsLine && part.Colour.Alpha == 255 && !IsInk(part.Colour) && IsLargeEnough(part.Place.MapRect(part.Path.Bounds));

    bool IsLargeEnough(SKRect room) => MathF.Min(room.Width, room.Height) >= smallestArea;

    /// <summary>An old man's beard is silver, and nobody would look for a pencil for it.</summary>
    static bool LooksWhite(SKColor colour) => Math.Min(colour.Red, Math.Min(colour.Green, colour.Blue)) > 210;

    static bool IsInk(SKColor colour) => colour.Red + colour.Green + colour.Blue < 200;
}
