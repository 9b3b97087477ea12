namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>
/// The sky after the rain lies in all puddles: its clouds glide past below as one walks, and the shepherd goes there too, upside
/// down. One picture of it serves all of them.
/// </summary>
sealed class Puddles : SceneObject
{
    /// <summary>How far the sky stays behind the land.</summary>
    const float Depth = 0.35f;

    readonly SceneObject sky = new Prop(Pictures.Sky, scale: Field.Pixel, name: "Sky");
    readonly SceneObject mirror = new("Mirror");
    readonly HashSet<(int, int)> places;
    readonly Vector2 middle;

    public Puddles(LevelMap map, SceneObject shepherd) : base("Puddles", order: Field.Flat)
    {
        const char puddle = '"';
        places = [.. map.Signs.Where(it => it.Sign == puddle).Select(it => (it.X, it.Y))];
        middle = new Vector2(map.Width, map.Rows) / 2;
        SKPath[] all = [.. Joined([.. map.Blocks(puddle)])];
        var view = new FigureView(Cast.Shepherd) { Also = Strides.All };
        mirror.Scale = new Vector2(GameScene.Person, -GameScene.Person) * Field.Pixel;
        mirror.Add(view);
        mirror.Add(new Strides(view));
        var glass = new SceneObject("Water") { new Clip(Scaled(all.Aggregate((a, b) => a.Plus(b)))), sky, mirror };
        Add(glass);
        Add(all.Select(path => new Prop(Pictures.Rim(path), scale: Field.Pixel, name: "Rim")));
        Add(new EachFrame(() =>
        {
            sky.Position = Camera.Position + (middle - Camera.Position) * Depth;
            mirror.Position = shepherd.Position - new Vector2(0, 0.25f);
            mirror.Alpha = AreAt(shepherd.Position) || AreAt(shepherd.Position - Vector2.UnitY) ? 0.6f : 0;
        }));
    }

    public bool AreAt(Vector2 place) => places.Contains(Ways.PlaceOf(place));

    /// <summary>What touches becomes one puddle.</summary>
    static List<SKPath> Joined(Block[] blocks)
    {
        var puddles = new List<SKPath>();
        foreach (SKPath next in blocks.Select(Outline))
        {
            SKPath whole = next;
            foreach (SKPath other in puddles.ToArray())
            {
                if (whole.And(other).IsEmpty) continue;
                whole = whole.Plus(other);
                puddles.Remove(other);
            }
            puddles.Add(whole);
        }
        return puddles;
    }

    /// <summary>A round shape a little larger than its places, in the art kit's units.</summary>
    static SKPath Outline(Block block)
    {
        const int corners = 12;
        var points = new float[2 * corners];
        for (int i = 0; i < corners; i++)
        {
            float angle = i * MathF.Tau / corners, bend = 1.06f + 0.07f * MathF.Sin(i * 2.3f + block.X * 1.7f + block.Y);
            float Far(float side) => MathF.Sign(side) * MathF.Pow(MathF.Abs(side), 0.6f) * bend;
            points[2 * i] = (block.Middle.X + Far(MathF.Cos(angle)) * block.Width / 2) * Above.Cell;
            points[2 * i + 1] = -(block.Middle.Y + Far(MathF.Sin(angle)) * block.Height / 2) * Above.Cell;
        }
        return Shape.Blob(points);
    }

    static SKPath Scaled(SKPath path)
    {
        var small = new SKPath(path);
        small.Transform(SkiaSharp.SKMatrix.CreateScale(Field.Pixel, Field.Pixel));
        return small;
    }
}
