namespace Art;

/// <summary>Heads in round windows, for profiles and for whoever speaks; and the children that stand for an age.</summary>
public static class Portraits
{
    /// <summary>Children from two to nine, each a head taller than the last: the age groups from 1 to 4.</summary>
    static readonly Figure[] ages =
    [
        Cast.Children[4] with { Size = 0.5f, HeadSize = 1.5f, Mood = Mood.Laugh },
        Cast.Children[0] with { Size = 0.64f, HeadSize = 1.3f },
        Cast.Children[3] with { Size = 0.78f, HeadSize = 1.16f, Mood = Mood.Laugh },
        Cast.Children[2] with { Size = 0.92f, HeadSize = 1.04f },
    ];

    static readonly IReadOnlyList<Picture> children = [.. ages.Select(child => Pen.Draw(pen => child.Draw(pen, Pose.Stand), SKRect.Create(-75, -186, 150, 200)))];

    /// <summary>A child of an age group, 1 to 4. All four pictures are of one size, so that it is seen who is older.</summary>
    public static Picture Age(int group) => children[Math.Clamp(group, 1, children.Count) - 1];

    /// <summary>A head in a round wooden frame.</summary>
    public static Picture Round(Figure person, SKColor colour, float radius = 60) => Round(person.Portrait(), colour, radius);

    public static Picture Round(Picture head, SKColor colour, float radius = 60) => Pen.Draw(pen =>
    {
        pen.Line = MathF.Max(3.5f, radius * 0.085f);
        Wood.Block(pen, inner => Shape.Oval(0, 0, radius - inner, radius - inner), Straw, radius * 0.1f);
        SKPath window = Shape.Oval(0, 0, radius * 0.84f, radius * 0.84f);
        pen.Inlay(window, colour, window, radius * 0.06f);
        SKRect drawn = head.Bounds;
        float size = radius * 1.46f / MathF.Max(drawn.Width, drawn.Height);
        pen.Line = 4.2f;
        pen.Inside(window, () => pen.At(-drawn.MidX * size, radius * 0.08f - drawn.MidY * size, size, () => head.Draw(pen.Canvas)));
    });
}
