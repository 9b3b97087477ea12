using System.Collections.Concurrent;
using System.Globalization;
using SkiaSharp;

namespace Brotevo;

/// <summary>A place in a level for which something is made.</summary>
/// <param name="World">Where Kiro lives.</param>
readonly record struct Spot(int X, int Y, LevelMap Map, SceneObject World)
{
    public Vector2 Foot => new(X + 0.5f, Y);

    public Vector2 Middle => new(X + 0.5f, Y + 0.5f);

    public SceneObject Kiro => World.Children[0];
}

/// <summary>What moves Kiro, what he collects and what he had better not touch, by the names in signs.json.</summary>
static partial class Mechanics
{
    const float Pixel = LevelScene.Pixel;

    static readonly Picture
        box = Pen.Draw(Things.SurpriseBox), crate = Pen.Draw(Things.Crate), thorns = Pen.Draw(Things.Thorns), trampoline = Pen.Draw(Things.Trampoline),
        leaf = Pen.Draw(pen => pen.At(0, -34, 1.1f, () => Things.WaterLily(pen))),
        planks = Pen.Draw(DrawPlanks);

    static readonly AudioClip
        chimes = Sounds.Effect("star"), breaks = Sounds.Effect("pop"), boing = Sounds.Effect("boing"),
        crash = Sounds.Effect("crash"), roar = Sounds.Effect("lion");

    static readonly Template sparkle = Bursts.Of(10, 300, Pixel, Pictures.Sparks),
        dust = Bursts.Of(8, 200, Pixel, Pictures.Dust);

    static readonly IReadOnlyDictionary<string, Func<Spot, SceneObject>> all = new Dictionary<string, Func<Spot, SceneObject>>
    {
        ["planks"] = spot => new Prop(planks, spot.Foot, Pixel, name: "Planks", order: -2),
        ["star"] = spot => Star(spot.Middle),
        ["star box"] = spot => Box(spot, box, Ui.Star),
        ["crate"] = spot => Box(spot, crate),
        ["thorns"] = Thorns,
        ["trampoline"] = spot => Trampoline(spot, trampoline),
        ["bouncing leaf"] = spot => Trampoline(spot, leaf),
        ["raft"] = Raft,
        ["basket boat"] = BasketBoat,
        ["raft end"] = _ => new SceneObject("Raft end"),
        ["place"] = _ => new SceneObject("Place"),
        ["ladder"] = spot => spot.Map[spot.X, spot.Y - 1] == spot.Map[spot.X, spot.Y] ? new SceneObject("Rung") : Ladder(spot),
        ["vine"] = Vine,
        ["seesaw"] = Seesaw,
        ["wheel"] = Wheel,
        ["lion"] = Lion,
        ["rolling stones"] = RollingStones,
        ["wrecking ball"] = WreckingBall,
    };

    /// <summary>
    /// "find BreadBasket" is collected like a star and counts like one; "crate StoneJar" breaks like a crate; "find OilLamp in Basket" is
    /// hidden in such a crate; "bounce Mushroom" flings Kiro up. Any drawing of the art kit can follow. "friend Lamb" goes along with
    /// Kiro: any person or animal.
    /// What is "huge" stands in Mechanics.Huge.cs, people who "wave", "call" and "throw" stand in Mechanics.People.cs.
    /// </summary>
    const string Found = "find ", Inside = " in ", Broken = "crate ", Bouncing = "bounce ", Along = "friend ";

    static readonly ConcurrentDictionary<string, Picture> looks = new();

    /// <summary>After these words comes a name, and some have a number.</summary>
    static readonly IReadOnlyList<string> beginnings = [Found, Broken, Bouncing, Along, Waving, Calling, Throwing, Huge];

    public static bool Has(string words) => all.ContainsKey(words) || beginnings.Any(it => words.StartsWith(it, StringComparison.Ordinal));

    public static bool IsStar(string? words) => words is "star" or "star box" || (words is not null && IsFind(words));

    /// <summary>A thing of this week, not a star.</summary>
    public static bool IsFind(string words) => words.StartsWith(Found, StringComparison.Ordinal) || words.StartsWith(Throwing, StringComparison.Ordinal);

    public static Picture LookOf(string find) => Look(find.Split(find.StartsWith(Found, StringComparison.Ordinal) ? Inside : By)[0].Split(' ', 2)[1], 100);

    public static SceneObject Make(string words, Spot spot) =>
        all.TryGetValue(words, out Func<Spot, SceneObject>? make) ? make(spot)
        : words.StartsWith(Found, StringComparison.Ordinal) && words.Split(Inside) is [string hidden, string cover]
            ? Box(spot, OnGround(cover), Look(hidden[Found.Length..], 100))
        : words.StartsWith(Waving, StringComparison.Ordinal) ? Waver(spot, words[Waving.Length..])
        : words.StartsWith(Calling, StringComparison.Ordinal) ? Caller(spot, words[Calling.Length..])
        : words.StartsWith(Throwing, StringComparison.Ordinal) ? Thrower(spot, words[Throwing.Length..])
        : words.StartsWith(Along, StringComparison.Ordinal) ? Friend(spot, words[Along.Length..])
        : words.StartsWith(Huge, StringComparison.Ordinal) ? MakeHuge(spot, words[Huge.Length..])
        : words.StartsWith(Found, StringComparison.Ordinal) ? Star(spot.Middle, Look(words[Found.Length..], 100))
        : words.StartsWith(Bouncing, StringComparison.Ordinal) ? Trampoline(spot, Spring(words[Bouncing.Length..]))
        : Box(spot, OnGround(words[Broken.Length..]));

    /// <summary>As high as a place. What is wide lies a little over its neighbours: a row of bricks is a wall, without air between.</summary>
    static Picture OnGround(string name) => looks.GetOrAdd("on ground " + name, _ => Pen.Draw(pen =>
    {
        const float Side = 84, Widest = 120;
        Picture picture = Named.Picture(name);
        SKRect drawn = picture.Bounds;
        float scale = MathF.Min(Side / drawn.Height, Widest / drawn.Width);
        pen.At(-drawn.MidX * scale, -drawn.Bottom * scale, scale, () => picture.Draw(pen.Canvas));
    }));

    /// <summary>As high as a trampoline, so that Kiro touches the top of it; a number makes it larger.</summary>
    static Picture Spring(string words) => looks.GetOrAdd("spring " + words, _ => Pen.Draw(pen =>
    {
        const float Wide = 136, High = 92;
        string size = words[(words.LastIndexOf(' ') + 1)..];
        bool isSized = float.TryParse(size, CultureInfo.InvariantCulture, out float times);
        Picture picture = Named.Picture(isSized ? words[..^size.Length].Trim() : words);
        SKRect drawn = picture.Bounds;
        float scale = MathF.Min(Wide / drawn.Width, High / drawn.Height) * (isSized ? times : 1);
        pen.At(-drawn.MidX * scale, -drawn.Bottom * scale, scale, () => picture.Draw(pen.Canvas));
    }));

    /// <summary>Something thin, such as an oar, is larger and shines: else it is overlooked among flying leaves.</summary>
    static Picture Look(string name, float size) => looks.GetOrAdd(name, _ =>
    {
        const float Thin = 0.35f;
        Picture thing = Named.Picture(name);
        var (wide, high) = (thing.Bounds.Width, thing.Bounds.Height);
        if (MathF.Min(wide, high) > Thin * MathF.Max(wide, high)) return Ui.Centred(thing, size);
        return Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, size * 0.7f, size * 0.7f), Clear(Sun, 0.4f));
            pen.Mark(Shape.Oval(0, 0, size * 0.52f, size * 0.52f), Clear(Sun, 0.6f));
            pen.At(0, 0, 1, () => Ui.Centred(thing, size * 1.55f).Draw(pen.Canvas), 35);
        });
    });

    static SceneObject Star(Vector2 at, Picture? look = null) => new("Star", at)
    {
        new CircleCollider(0.55f),
        new Collectable { effect = sparkle, m_onContactAudio = chimes, IsOwn = look is not null && look != Ui.Star },
        new SceneObject("Look", scale: Pixel * 0.85f) { new Image(look ?? Ui.Star), new Sway(8, 1.6f) },
    };

    static SceneObject Box(Spot spot, Picture look, Picture? inside = null) => new(inside is null ? "Crate" : "Star box", spot.Middle)
    {
        new BoxCollider(new Vector2(1, 1)),
        new DestoryAndInstantiate
        {
            m_spawnStar = inside is not null, m_star = new Template(() => Star(default, inside)), m_starHeight = spot.Map.Floor(spot.X, spot.Y) + 1.2f,
            m_particle = dust, m_onDeath = breaks,
        },
        new SceneObject("Look", at: (0, -0.5f), scale: 1 / 82f) { new Image(look) },
    };

    /// <summary>Thorns on land; in water a jellyfish, which stings as well.</summary>
    static SceneObject Thorns(Spot spot)
    {
        bool isWet = spot.Map.IsWater(spot.X, spot.Y, Sign.Water);
        return new SceneObject("Thorns", spot.Foot, tag: Tags.OBSTACLE_TAG, layer: Layers.Still, order: -1)
        {
            new BoxCollider(new Vector2(0.6f, 0.7f), new Vector2(0, 0.4f)),
            isWet
                ? new SceneObject("Look", at: (0, 0.4f), scale: Pixel * 0.8f) { new AnimalView(Animals.Jellyfish) }
                : new SceneObject("Look", scale: Pixel * 0.8f) { new Image(thorns) },
            new Oscilate { Vertical = isWet ? 0.8f : 0, Frequency = 1.2f },
        };
    }

    static SceneObject Trampoline(Spot spot, Picture look)
    {
        var area = new BoxCollider(new Vector2(1.6f, 0.3f), new Vector2(0, 0.75f));
        var spring = new Animator { { "Jump", new Motion(0.5f, (it, t) => it.Scale = new Vector2(1, 1 - 0.3f * MathF.Sin(t * MathF.PI * 3) * (1 - t))) } };
        return new SceneObject("Trampoline", spot.Foot, layer: Layers.Still, order: -1)
        {
            area,
            new Trampoline_Effect { Animator = spring, collider = area, Trampolinesound = boing },
            new SceneObject("Spring") { spring, new SceneObject("Look", scale: Pixel * 0.85f) { new Image(look) } },
        };
    }

    static void DrawPlanks(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-37, -70, 74, 20, 6), Straw, 4);
        pen.Fill(Shape.Box(-30, -54, 12, 16, 3), Clay, 2);
        pen.Fill(Shape.Box(18, -54, 12, 16, 3), Clay, 2);
    });
}
