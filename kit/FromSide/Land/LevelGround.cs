using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Engine.Physics;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// The ground of a level seen from the side: soft hills with grass and stones in place of the squares in the file. Each
/// stretch names its <see cref="Turf"/>. <code>new SceneObject("Ground") { LevelGround.Of(map) }.OpensFrom(hero.Position)</code>
/// </summary>
public static class LevelGround
{
    /// <summary>What stops heroes lies on this layer.</summary>
    public const int Layer = 8;

    /// <summary>The art kit's drawings in a world whose units are places: a hero is about two and a half high.</summary>
    public const float Pixel = 1 / Place;

    internal const float Place = 70;

    /// <summary>So many places make one picture. A whole level in one would be too large to keep.</summary>
    const int Chunk = 16;

    /// <summary>No more lie above each other in one picture: in a high level only a part of a piece is ever seen at once.</summary>
    const int Storey = 14;

    /// <summary>Places that are drawn beyond the lower edge: so much deeper one can look.</summary>
    public const int Deeper = 3;

    /// <summary>The earth lies in layers that follow its surface: how far down each begins, and how dark it is.</summary>
    static readonly (float Down, float Dark)[] strata = [(0.85f, 0.1f), (1.9f, 0.2f), (3.1f, 0.3f)];

    static readonly Picture stone = Pen.Draw(Things.Rock);

    static readonly ConcurrentDictionary<(Turf, int), Picture> lamplit = new();

    /// <summary>Of each level, by the first place of its pieces: who comes back finds them painted.</summary>
    static readonly ConditionalWeakTable<LevelMap, ConcurrentDictionary<int, Picture>> pieces = [];
    static readonly ConditionalWeakTable<Picture, Picture[]> storeys = [];

    /// <summary>What is seen of the ground, and what bears a hero.</summary>
    /// <param name="solid">Letters on which one stands: ground and planks, unless the game has boards of its own.</param>
    public static IEnumerable<SceneObject> Of(LevelMap map, string solid = "#=")
    {
        foreach (Stretch stretch in map.Stretches)
            for (int from = 0; from < stretch.Width; from += Chunk)
            {
                Picture piece = pieces.GetOrCreateValue(map).GetOrAdd(stretch.From + from, left => Draw(map, Turf.Of(stretch.Soil), left, Math.Min(Chunk, stretch.From + stretch.Width - left)));
                foreach (SceneObject it in Storeys(piece.In(stretch.Light), piece.Bounds, stretch.From + from)) yield return it;
            }
        foreach (Stretch stretch in map.Stretches.Where(it => it.Light is Daylight.Dusk or Daylight.Night or Daylight.Storm))
            foreach (var (x, y) in Burrows(map, stretch.From, stretch.Width))
                yield return new Prop(Lamplit(Turf.Of(stretch.Soil), Luck(x, y)), at: (x + 0.5f, y + 0.5f), scale: Pixel, name: "Burrow", order: -2);
        foreach (var (before, after) in map.Stretches.Zip(map.Stretches.Skip(1)))
            if ((before.Soil, before.Light) != (after.Soil, after.Light))
                foreach (SceneObject it in Meeting(map, before, after.From)) yield return it;
        foreach (Block block in map.Blocks((x, y) => solid.Contains(map[x, y])))
            yield return new SceneObject("Box", block.Middle, layer: Layer) { new BoxCollider(new Vector2(block.Width, block.Height)) };
    }

    /// <summary>A high piece in parts above each other, each with a picture of its own.</summary>
    /// <param name="whole">Its frame: a picture in another light would have to be drawn for that.</param>
    static IEnumerable<SceneObject> Storeys(Picture piece, SKRect whole, float x)
    {
        int high = (int)MathF.Round(whole.Height / Place), count = (high + Storey - 1) / Storey, storey = (high + count - 1) / count;
        Picture[] parts = count == 1 ? [piece] : storeys.GetValue(piece, _ => [.. Enumerable.Range(0, count).Select(i => Part(piece, whole, whole.Bottom - i * storey * Place, storey * Place))]);
        return parts.Select((part, i) => new Prop(part, at: (x, count == 1 ? 0 : i * storey - Deeper), scale: Pixel, name: "Piece", order: -2));
    }

    /// <summary>It stands on its lower edge.</summary>
    static Picture Part(Picture piece, SKRect whole, float bottom, float high)
    {
        const int Lap = 2;                                            // no gap shows between two
        var frame = new SKRect(whole.Left, MathF.Max(whole.Top - bottom, -high - Lap), whole.Right, 0);
        return new(canvas =>
        {
            canvas.ClipRect(frame);
            canvas.Translate(0, -bottom);
            piece.Draw(canvas);
        }, frame);
    }

    /// <summary>Nobody leaves the level: not at its ends, not through the sky, not through the bottom.</summary>
    public static IEnumerable<SceneObject> Borders(LevelMap map)
    {
        const float Thick = 4, Sky = 6;
        float middle = map.Width / 2f, high = map.Height + Sky;
        yield return Border(-Thick / 2, high / 2, Thick, high + 2 * Thick);
        yield return Border(map.Width + Thick / 2, high / 2, Thick, high + 2 * Thick);
        yield return Border(middle, -Thick / 2, map.Width, Thick);
        yield return Border(middle, high + Thick / 2, map.Width, Thick);

        static SceneObject Border(float x, float y, float width, float height) =>
            new("Border", at: (x, y), layer: Layer) { new BoxCollider(new Vector2(width, height)) };
    }

    /// <summary>No straight line where two grounds meet: the first one reaches into the second in waves, and a stone lies on it.</summary>
    static IEnumerable<SceneObject> Meeting(LevelMap map, Stretch before, int x)
    {
        const int Reach = 2;
        SKPath waves = Shape.Build(path =>
        {
            float bottom = (Deeper + 1) * Place, top = -map.Height * Place;
            path.MoveTo(-1, bottom);
            path.LineTo(0.7f * Place, bottom);
            for (float y = bottom, side = 1; y > top; y -= 0.8f * Place, side = -side)
                path.QuadTo((0.7f + side * (0.45f + Luck(x, (int)y) % 4 * 0.15f)) * Place, y - 0.4f * Place, 0.7f * Place, y - 0.8f * Place);
            path.LineTo(-1, top);
            path.Close();
        });
        yield return new Prop(Draw(map, Turf.Of(before.Soil) with { IsTufted = false }, x, Reach, waves).In(before.Light), at: (x, 0), scale: Pixel, name: "Meeting", order: -2);
        int y = TopOf(map, x) + 1;
        yield return new Prop(stone.In(before.Light), at: (x + 0.7f, y - 0.12f), scale: Pixel, name: "Stone", order: -1);
    }

    /// <summary>A piece of the ground. Its lower left corner is the place (from, 0).</summary>
    /// <param name="within">Only this part of it.</param>
    static Picture Draw(LevelMap map, Turf soil, int from, int wide, SKPath? within = null)
    {
        int high = Enumerable.Range(from - MapShape.Beyond, wide + 2 * MapShape.Beyond).Max(x => TopOf(map, x)) + 2;
        var frame = new SKRect(0, -high * Place, wide * Place + 1, Deeper * Place);
        return Pen.Draw(pen => pen.Inside(within ?? Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), () => DrawPiece(pen, map, soil, from, wide, high)), frame);
    }

    /// <summary>The highest ground at a place.</summary>
    static int TopOf(LevelMap map, int x)
    {
        int y = map.Height - 1;
        while (y > 0 && map[x, y] != Sign.Ground) y--;
        return y;
    }

    static void DrawPiece(Pen pen, LevelMap map, Turf soil, int from, int wide, int high)
    {
        SKPath earth = MapShape.Outline((x, y) => map[x, y] == Sign.Ground, from, wide, high, Place);
        pen.Piece(() =>
        {
            pen.Fill(earth, soil.Earth, 9);
            if (!soil.IsBuilt)
                foreach (var (down, dark) in strata) pen.Mark(earth.Move(0, down * Place), Mix(soil.Earth, Plum, dark), earth);
            for (int x = from - 1; x < from + wide + 1; x++)
                for (int y = -Deeper; y < high; y++)
                    if (soil.IsBuilt && map[x, y] == Sign.Ground) DrawBricks(pen, soil, earth, x, y, from);
                    else if (map[x, y] == Sign.Ground && map[x, y + 1] == Sign.Ground) DrawStone(pen, soil, earth, x, y, from);
        });
        pen.Inside(earth, () => pen.Gradient(earth, -4 * Place, Deeper * Place, Clear(Plum, 0), Clear(Plum, 0.3f)));
        foreach (var (x, y) in Burrows(map, from - 1, wide + 2)) DrawBurrow(pen, soil, (x - from + 0.5f) * Place, -(y + 0.5f) * Place, Luck(x, y), Mix(soil.Earth, Cocoa, 0.6f));
        for (int x = from - 1; x < from + wide + 1; x++)
            for (int y = 0; soil.IsBuilt && y < high; y++)
                if (IsWindow(map, x, y)) DrawWindow(pen, soil, (x - from + 0.5f) * Place, -(y + 0.5f) * Place);
        for (int x = from - 2; x < from + wide + 2; x++)
            for (int y = 0; y < high; y++)
            {
                if (!IsTop(map, x, y) || IsTop(map, x - 1, y) && x > from - 2) continue;
                int to = x;
                while (to < from + wide + 2 && IsTop(map, to, y)) to++;
                DrawTop(pen, soil, (x - from) * Place, (to - from) * Place, -(y + 1) * Place, map[x - 1, y] != Sign.Ground, map[to, y] != Sign.Ground);
                for (int i = x; i < to; i++) DrawGrowth(pen, soil, i, (i - from) * Place, -(y + 1) * Place);
            }
    }

    /// <summary>Nothing grows at the bottom of a river.</summary>
    static bool IsTop(LevelMap map, int x, int y) => map[x, y] == Sign.Ground && map[x, y + 1] is not (Sign.Ground or Sign.WildWater);

    /// <summary>Stones, roots and now and then a shell lie in the earth.</summary>
    static void DrawStone(Pen pen, Turf soil, SKPath earth, int x, int y, int from)
    {
        int luck = Luck(x, y);
        float left = (x - from) * Place + luck % 34, top = -(y + 1) * Place + luck / 7 % 30;
        if (luck % 23 == 0) pen.Mark(Shape.Star(left + 24, top + 24, 13, 0.6f, 5, 0.4f), Light(soil.Earth), earth);
        else if (luck % 3 == 0) pen.Mark(Shape.Box(left + 4, top + 14, 27, 15, 7), Mix(soil.Earth, Light(soil.Earth), 0.6f), earth);
        else if (luck % 3 == 1) pen.Mark(Shape.Box(left + 18, top + 34, 18, 10, 5), Mix(soil.Earth, Shade(soil.Earth), 0.8f), earth);
    }

    /// <summary>Two rows in each place, each shifted against the one below.</summary>
    static void DrawBricks(Pen pen, Turf soil, SKPath earth, int x, int y, int from)
    {
        for (int row = 0; row < 2; row++)
        {
            int luck = Luck(2 * x + row, y);
            SKColor tone = luck % 3 == 0 ? Light(soil.Earth) : Shade(soil.Earth);
            pen.Mark(Shape.Box((x - from + row * 0.5f) * Place + 3, -(y + 1 - row * 0.5f) * Place + 3, Place - 6, Place / 2 - 6, 6), Mix(soil.Earth, tone, 0.15f + luck % 4 * 0.1f), earth);
        }
    }

    /// <summary>A row of them on every floor; a floor is as high as a ladder of five.</summary>
    static bool IsWindow(LevelMap map, int x, int y) =>
        x % 5 == 2 && y % 5 == 1 && Enumerable.Range(0, 9).All(i => map[x - 1 + i % 3, y - 1 + i / 3] == Sign.Ground);

    static void DrawWindow(Pen pen, Turf soil, float x, float y) => pen.At(x, y, 1, () =>
    {
        pen.Mark(Shape.Svg($"M-33 40V-8C-33 -54 33 -54 33 -8V40Z"), Mix(soil.Earth, Light(soil.Top), 0.6f));
        pen.Mark(Shape.Svg($"M-24 34V-6C-24 -42 24 -42 24 -6V34Z"), Mix(soil.Earth, Plum, 0.65f));
        pen.Mark(Shape.Box(-38, 34, 76, 12, 4), soil.Top);
    });

    /// <summary>Not far below the surface, and with earth all around. The lowest row is cut by the edge of the screen.</summary>
    public static IEnumerable<(int X, int Y)> Burrows(LevelMap map, int left, int wide) =>
        from x in Enumerable.Range(left, wide)
        from y in Enumerable.Range(1, map.Height - 1)
        where Luck(x, y) % 17 == 0 && Luck(x - 1, y) % 17 != 0 && map[x, y + 3] != Sign.Ground && Turf.Of(map.StretchAt(x).Soil).Dwellers.Length > 0
            && map.StretchAt(x - 1) == map.StretchAt(x + 1) && Enumerable.Range(0, 9).All(i => map[x - 1 + i % 3, y - 1 + i / 3] == Sign.Ground)
        select (x, y);

    /// <summary>Somebody lives here: who looks closely finds a mole, a mouse, a hedgehog or a rabbit under the meadow.</summary>
    static void DrawBurrow(Pen pen, Turf soil, float x, float y, int luck, SKColor within)
    {
        if (soil.Dwellers.Length == 0) return;
        pen.Mark(Shape.Oval(x, y, 41, 34), within);
        pen.At(x, y + 3, 1, () => Ui.Centred(soil.Dwellers[luck / 17 % soil.Dwellers.Length].Head, 56).Draw(pen.Canvas));
    }

    /// <summary>In the dark a little lamp burns there.</summary>
    static Picture Lamplit(Turf soil, int luck) => lamplit.GetOrAdd((soil, luck / 17 % soil.Dwellers.Length), _ => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 47, 40), Clear(Apricot, 0.25f));
        DrawBurrow(pen, soil, 0, 0, luck, Mix(Apricot, Clay, 0.35f));
    }));

    /// <summary>The green edge hangs a little over the sides, and drips down in round drops.</summary>
    static void DrawTop(Pen pen, Turf soil, float left, float right, float y, bool endsLeft, bool endsRight)
    {
        float from = endsLeft ? left - 7 : left, to = endsRight ? right + 7 : right, drop = (to - from) / MathF.Max(1, MathF.Round((to - from) / 24));
        SKPath edge = Shape.Build(path =>
        {
            path.MoveTo(from, y + 14);
            path.LineTo(from, y + (endsLeft ? 8 : 0));
            if (endsLeft) path.QuadTo(from, y, from + 10, y);
            path.LineTo(to - (endsRight ? 10 : 0), y);
            if (endsRight) path.QuadTo(to, y, to, y + 8);
            path.LineTo(to, y + 14);
            int number = (int)(left / Place);
            for (float x = to; x > from + 1; x -= drop) path.QuadTo(x - drop / 2, y + 30 + Luck(number, (int)x) % 12, x - drop, y + 14);
            path.Close();
        });
        pen.Fill(edge, soil.Top, 5);
    }

    static void DrawGrowth(Pen pen, Turf soil, int number, float x, float y)
    {
        int luck = Luck(number, 5);
        if (soil.IsTufted && luck % 3 != 0) pen.At(x + luck % 50 + 10, y + 2, 0.7f + luck % 4 * 0.1f, () => Growth.Tuft(pen, Mix(soil.Top, Olive, 0.35f)));
        if (luck % 5 != 0) return;
        SKColor colour = soil.Blossoms[luck / 5 % soil.Blossoms.Length];
        if (soil.IsTufted) pen.At(x + luck % 40 + 14, y + 2, 0.75f, () => Growth.Flower(pen, colour));
        else pen.Mark(Shape.Oval(x + luck % 40 + 14, y + 1, 9, 5), Mix(colour, soil.Earth, 0.3f));
    }

    /// <summary>A number that each place has for itself, in all pictures and at all times.</summary>
    static int Luck(int x, int y) => (int)((uint)(x * 73856093 ^ y * 19349663) % 9973);
}
