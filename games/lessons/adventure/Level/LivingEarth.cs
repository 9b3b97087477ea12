using System.Collections.Concurrent;
using Kelmo.Films;

namespace Brotevo;

/// <summary>
/// What makes the ground of a level a place where somebody lives: large burrows with faces in them, vegetables and treasures in the earth,
/// and plants as high as the hero. Each kind of ground has its own.
/// <code>new SceneObject("Earth") { LivingEarth.Of(map) }.OpensFrom(hero.Position)</code>
/// </summary>
static class LivingEarth
{
    const float Pixel = LevelGround.Pixel;

    /// <summary>Places from one to the next, at least.</summary>
    const int Apart = 5;

    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    /// <summary>What grows and what lies in the earth, by the ground's name. Nothing round and golden, and no jars: a child would try to get what it gathers elsewhere.</summary>
    static readonly IReadOnlyDictionary<string, (string[] Plants, string[] Buried)> kinds = new Dictionary<string, (string[], string[])>
    {
        ["grass"] = (["flower Coral", "flower Milk", "flower Lilac", "flower Sun"], ["carrots", "roots"]),
        ["sand"] = (["Cactus", "flower Coral"], ["Shell", "roots"]),
        ["seabed"] = ([], ["Shell", "Pearl", "Anchor"]),
        ["stone"] = (["potted Coral", "potted Milk", "potted Sun"], ["Cheese", "roots"]),
        ["floor"] = ([], ["Cheese"]),
        ["wood"] = ([], ["Anchor", "Cheese"]),
    };

    /// <param name="dwellers">Who lives in the burrows, by the art kit's names, if not those of the ground.</param>
    /// <param name="isFree">Whether a plant may stand on a column of the level.</param>
    public static IEnumerable<SceneObject> Of(LevelMap map, IReadOnlyList<string>? dwellers = null, Func<int, bool>? isFree = null)
    {
        int turn = 0;
        foreach (Stretch stretch in map.Stretches)
        {
            if (!kinds.TryGetValue(stretch.Soil == "" ? "grass" : stretch.Soil, out var kind)) continue;
            Animal[] living = dwellers is null ? Turf.Of(stretch.Soil).Dwellers : [.. dwellers.Select(name => Named.Animal(name) ?? throw new FormatException($"No animal is called \"{name}\""))];
            Func<int, int, SceneObject?>[] made =
            [
                (x, top) => living.Length > 0 && IsDeep(map, x, top) ? Burrow(living[turn % living.Length], living[(turn + 1) % living.Length], new Vector2(x + 0.5f, top), stretch.Light) : null,
                (x, top) => kind.Plants.Length > 0 && IsOpen(map, x, top) && isFree?.Invoke(x) != false
                    ? Plant(kind.Plants[turn % kind.Plants.Length], new Vector2(x + 0.5f, top), stretch.Light)
                    : null,
                (x, top) => IsDeep(map, x, top) ? Buried(kind.Buried[turn % kind.Buried.Length], new Vector2(x + 0.5f, top), stretch.Light) : null,
            ];
            for (int x = stretch.From + 3; x < stretch.From + stretch.Width - 3; x++)
            {
                int top = Top(map, x);
                if (made.Select((_, i) => made[(turn + i) % made.Length](x, top)).FirstOrDefault(it => it is not null) is not SceneObject next) continue;
                yield return next;
                turn++;
                x += Apart - 1;
            }
        }
    }

    /// <summary>Two look out of the earth below a place. In the dark a lamp burns there.</summary>
    public static SceneObject Burrow(Animal one, Animal other, Vector2 surface, Daylight light = Daylight.Noon)
    {
        const float Deep = 1.16f, Head = 76;
        bool isLit = light is Daylight.Dusk or Daylight.Night or Daylight.Storm;
        Picture hole = drawn.GetOrAdd(isLit ? "lit burrow" : "burrow", _ => Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 112, 56), Clear(isLit ? Apricot : Cocoa, 0.3f));
            pen.Fill(Shape.Oval(0, 0, 102, 48), isLit ? Mix(Apricot, Clay, 0.45f) : Mix(Clay, Cocoa, 0.62f), 6);
            pen.Mark(Shape.Oval(0, 12, 82, 28), Clear(isLit ? Sun : Apricot, isLit ? 0.4f : 0.16f));
        }));
        SceneObject Face(Animal who, float x) => new("Face", at: (x, 0.02f))
        {
            new Swing { Vertical = 0.05f, Frequency = 0.5f, m_randomOffset = true },
            new Prop(drawn.GetOrAdd("head " + who.GetHashCode(), _ => Ui.Centred(who.Head, Head)), scale: Pixel),
        };
        return new SceneObject("Burrow", surface - new Vector2(0, Deep), order: -2) { new Prop(hole, scale: Pixel), Face(one, -0.6f), Face(other, 0.6f) };
    }

    /// <summary>Carrots and roots hang down from the grass; what the art kit has by name lies deeper, as if somebody had lost it.</summary>
    public static SceneObject Buried(string what, Vector2 surface, Daylight light = Daylight.Noon) => new Prop(drawn.GetOrAdd(what, _ => what switch
    {
        "carrots" => Pen.Draw(DrawCarrots),
        "roots" => Pen.Draw(DrawRoots),
        _ => Pen.Draw(pen => pen.At(0, 84, 1, () => Ui.Centred(Wardrobe.Draws(what) ? Wardrobe.Picture(what) : Named.Picture(what), 74).Draw(pen.Canvas))),
    }).In(light), at: surface, scale: Pixel, name: what, order: -2);

    /// <summary>As high as the hero, behind him.</summary>
    public static SceneObject Plant(string what, Vector2 surface, Daylight light = Daylight.Noon)
    {
        const float High = 2.5f;
        Picture look = drawn.GetOrAdd("plant " + what, _ => what.Split(' ') switch
        {
            ["flower", var colour] => Pen.Draw(pen => DrawFlower(pen, Named.Colour(colour))),
            ["potted", var colour] => Pen.Draw(pen =>
            {
                pen.At(0, -52, 0.9f, () => DrawFlower(pen, Named.Colour(colour)));
                pen.Piece(() => pen.Fill(Shape.Svg($"M-34 -58H34L24 0H-24Z"), Mix(Apricot, Clay, 0.4f), 5));
                pen.Piece(() => pen.Fill(Shape.Box(-40, -66, 80, 17, 7), Mix(Apricot, Clay, 0.25f), 5));
            }),
            _ => Named.Picture(what),
        });
        return new SceneObject("Plant", surface, order: -6) { new Prop(look.In(light), scale: High / -look.Bounds.Top), new Sway(1.5f, 3) };
    }

    /// <summary>The height on which one stands there, on the ground itself.</summary>
    static int Top(LevelMap map, int x)
    {
        int y = map.Height;
        while (y > 0 && map[x, y - 1] != Sign.Ground) y--;
        return y;
    }

    /// <summary>Flat, with enough earth below, and nothing else drawn there.</summary>
    static bool IsDeep(LevelMap map, int x, int top) => top > 2
        && Enumerable.Range(x - 2, 5).All(at => Top(map, at) == top && map[at, top] is not (Sign.Water or Sign.WildWater) && Enumerable.Range(top - 3, 3).All(y => map[at, y] == Sign.Ground))
        && !LevelGround.Burrows(map, x - 3, 7).Any(it => it.Y > top - 4);

    /// <summary>No planks hang over it.</summary>
    static bool IsOpen(LevelMap map, int x, int top) => top > 0 && Enumerable.Range(x - 1, 3).All(at => Top(map, at) == top && Enumerable.Range(top, 4).All(y => map[at, y] == Sign.Air));

    static void DrawCarrots(Pen pen)
    {
        for (int i = -1; i <= 1; i++) pen.At(i * 46, i == 0 ? 5 : 0, i == 0 ? 1.08f : 0.94f, () => DrawCarrot(pen));
    }

    static void DrawCarrot(Pen pen)
    {
        pen.Piece(() => pen.Fill(Shape.Svg($"M-17 18C-18 4 18 4 17 18C16 46 8 74 0 86C-8 74 -16 46 -17 18Z"), Mix(Apricot, Coral, 0.35f), 5));
        foreach (float y in new[] { 32f, 48f }) pen.Stroke(Shape.Curve(-9, y, 3, y + 2), Mix(Coral, Clay, 0.3f), 4);
        pen.At(0, 10, 1.1f, () => Growth.Tuft(pen, Olive));
    }

    static void DrawRoots(Pen pen)
    {
        SKColor wood = Mix(Clay, Straw, 0.35f);
        pen.Stroke(Shape.Curve(-8, 22, -20, 50, -54, 62, -72, 88), wood, 9);
        pen.Stroke(Shape.Curve(0, 22, 4, 60, -8, 84, 4, 112), wood, 11);
        pen.Stroke(Shape.Curve(8, 22, 26, 44, 52, 56, 78, 60), wood, 9);
        pen.Stroke(Shape.Curve(-36, 58, -44, 80, -34, 96), wood, 6);
        pen.Stroke(Shape.Curve(36, 51, 44, 74, 64, 86), wood, 6);
    }

    static void DrawFlower(Pen pen, SKColor colour)
    {
        const int Petals = 6;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(0, 2, 5, -60, 0, -116), 11), Olive, 4);
            pen.Fill(Shape.Svg($"M2 -22C20 -54 46 -52 58 -44C48 -22 22 -12 2 -22Z"), Meadow, 4);
            pen.Fill(Shape.Svg($"M2 -42C-16 -72 -40 -70 -52 -62C-42 -42 -18 -32 2 -42Z"), Meadow, 4);
        });
        pen.Piece(() =>
        {
            for (int i = 0; i < Petals; i++)
            {
                var (y, x) = MathF.SinCos(i * MathF.Tau / Petals + 0.3f);
                pen.Fill(Shape.Oval(x * 30, -132 + y * 30, 24, 24), colour, 5);
            }
            pen.Fill(Shape.Oval(0, -132, 19, 19), colour == Pal.Sun ? Apricot : Pal.Sun, 4);
        });
    }
}
