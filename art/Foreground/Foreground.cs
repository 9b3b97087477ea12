namespace Art;

public enum Corner { Left, Right }

/// <summary>
/// Large things close in front: <c>new Foreground(Front.Reeds, Corner.Left)</c>. They sway, let taps through, and where the camera
/// runs they glide past faster than the ground: the corner is that of a camera in the middle of the world.
/// </summary>
public sealed class Foreground : SceneObject
{
    const int InFront = 900;
    const float Hurry = 0.5f;

    /// <param name="scale">1/72 in worlds that count in small units.</param>
    /// <param name="size">Of the thing itself.</param>
    /// <param name="hour">That of the land behind it.</param>
    public Foreground(Front front, Corner corner, Daylight hour = Daylight.Noon, float size = 1, float scale = 1) : this(scale)
    {
        float side = corner == Corner.Left ? -1 : 1;
        Add(new SceneObject("Corner", new Place(new(side, front.Hangs ? 1 : -1), default), size) { new Parallax(-Hurry / scale, 1 / scale), Build(front.Parts, corner, hour) });
    }

    Foreground(float scale) : base("Foreground", scale: scale, order: InFront) { }

    /// <summary>For a land without end: one after the other comes past, at this distance from each other. What sways grows to both sides.</summary>
    public static Foreground Passing(float distance, Daylight hour, float scale, params Front[] fronts)
    {
        var row = new SceneObject("Row") { new Parallax(-Hurry / scale, 1 / scale), new EndlessRow(distance) };
        for (int i = 0; i < fronts.Length; i++)
            row.Add(new SceneObject("Place", fronts[i].Hangs ? Place.Top(0, i * distance) : Place.Bottom(0, i * distance))
            {
                Build(fronts[i].Parts.Where(part => part.Sway > 0), Corner.Right, hour), Build(fronts[i].Parts, Corner.Left, hour),
            });
        return new Foreground(scale) { row };
    }

    /// <summary>A single thing that glides past when the camera comes to <paramref name="x"/> in the world.</summary>
    public static Foreground Past(float x, Front front, Daylight hour, float size, float scale)
    {
        float rest = (1 + Hurry) * x / scale;
        return new Foreground(scale)
        {
            new SceneObject("Place", front.Hangs ? Place.Top(0, rest) : Place.Bottom(0, rest), size)
            {
                new Parallax(-Hurry / scale, 1 / scale), Build(front.Parts.Where(part => part.Sway > 0), Corner.Right, hour), Build(front.Parts, Corner.Left, hour),
            },
        };
    }

    static SceneObject Build(IEnumerable<Front.Part> parts, Corner corner, Daylight hour)
    {
        bool atRight = corner == Corner.Right;
        var whole = new SceneObject("Thing");
        foreach (Front.Part part in parts)
        {
            var piece = new SceneObject("Part", at: (atRight ? -part.X : part.X, -part.Y)) { new Image((atRight ? part.Right : part.Left).In(hour)) };
            if (part.Sway > 0) piece.Add(new Swaying(part.Sway));
            whole.Add(piece);
        }
        return whole;
    }
}
