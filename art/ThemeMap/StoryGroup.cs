namespace Art;

/// <summary>
/// A few people, animals and things that tell a story at a glance, as large as a hand: they stand on one line, whose middle is 0.
/// Heights count upwards. What comes later stands in front.
/// </summary>
sealed class StoryGroup(Pen pen)
{
    /// <summary>So wide and high a group may be, the line of its feet included.</summary>
    public static readonly SKRect Room = new(-168, -248, 168, 24);

    const float Outline = 4;

    /// <param name="size">1 is a grown-up as high as the group.</param>
    public StoryGroup Who(Figure person, float x, float size = 0.9f, float y = 0, bool left = false, Pose? pose = null, Mood? mood = null)
    {
        Figure shown = person with { Mood = mood ?? person.Mood };
        return Put(x, y, size, left, () => shown.Draw(pen, pose ?? shown.Stance));
    }

    /// <summary>Two who touch each other, somebody on an animal.</summary>
    public StoryGroup Who(Living together, float x, float size, float y = 0) => Put(x, y, size, left: false, () => together.Draw(pen));

    public StoryGroup It(Living animal, float x, float height, float y = 0, bool left = false) => It(at => animal.Draw(at), x, height, y, left);

    /// <param name="x">Its middle.</param>
    /// <param name="y">Its lower edge.</param>
    public StoryGroup It(Action<Pen> thing, float x, float height, float y = 0, bool left = false, float degrees = 0)
    {
        SKRect bounds = Pen.Draw(thing).Bounds;
        float size = height / bounds.Height, line = pen.Line;
        pen.Line = Outline / size;                                     // a whale's outline is as thick as a dove's
        pen.At(x, -y - height / 2, size, () => pen.At(-bounds.MidX, -bounds.MidY, 1, () => thing(pen)), degrees, left);
        pen.Line = line;
        return this;
    }

    /// <summary>Hides the feet of those who stand in it.</summary>
    public StoryGroup Water(float x, float width, float height = 34, SKColor? colour = null)
    {
        SKColor water = colour ?? Mix(Sky, Lake, 0.42f);
        float left = x - width / 2, right = x + width / 2, bump = width / 8;
        SKPath edge = Shape.Svg($"M{left} {-height + 6}q{bump / 2} -12 {bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0");
        SKPath body = Shape.Svg($"""
            M{left} {-height + 6}
            q{bump / 2} -12 {bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0t{bump} 0
            C{right + 8} 8 {right - 40} 18 {x} 18C{left + 40} 18 {left - 8} 8 {left} {-height + 6}Z
            """);
        pen.Mark(body, water);
        pen.Stroke(edge, Clear(Milk, 0.9f), 5);
        pen.Stroke(Shape.Svg($"M{x - width * 0.3f} -8q10 -6 20 0t20 0M{x + width * 0.12f} 2q10 -6 20 0t20 0"), Clear(Milk, 0.6f), 4);
        return this;
    }

    public StoryGroup Light(float x, float y, float radius, SKColor? colour = null)
    {
        pen.Glow(x, -y, radius, Clear(colour ?? Sun, 0.75f));
        return this;
    }

    StoryGroup Put(float x, float y, float size, bool left, Action draw)
    {
        float line = pen.Line;
        pen.Line = Outline / MathF.Sqrt(size);
        pen.At(x, -y, size, draw, flip: left);
        pen.Line = line;
        return this;
    }
}
