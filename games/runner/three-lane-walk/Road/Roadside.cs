namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What passes on both sides. The pictures are for the left side, with the foot at 0 and the road on the right.</summary>
static class Roadside
{
    /// <summary>How far aside it stands, in lanes from the middle one.</summary>
    public const float Aside = 2.35f;

    static readonly SKColor leaves = Mix(Olive, Meadow, 0.35f), rock = Mix(Mix(Brick, Plum, 0.3f), Rose, 0.22f);

    static readonly Picture
        trunk = Pen.Draw(pen => Trunk(pen, 1)),
        slimTrunk = Pen.Draw(pen => Trunk(pen, 0.8f)),
        crown = Pen.Draw(pen => Crown(pen, leaves, 0)),
        brightCrown = Pen.Draw(pen => Crown(pen, Mix(leaves, Sun, 0.16f), 40)),
        appleTree = Pen.Draw(pen => pen.At(-40, 0, 6.4f, () => Growth.FruitTree(pen, Mix(Meadow, Olive, 0.35f), Coral))),
        orangeTree = Pen.Draw(pen => pen.At(-60, 0, 5.6f, () => Growth.FruitTree(pen, Mix(Olive, Meadow, 0.2f), Apricot))),
        roses = Pen.Draw(pen =>
        {
            pen.At(40, 0, 2.3f, () => Growth.Bush(pen, Mix(Meadow, Olive, 0.5f)));
            foreach (var (x, y) in new[] { (-60f, -90f), (10f, -130f), (90f, -100f), (150f, -60f) }) pen.Draw(Badge.Flower, x, y, 24, Rose);
        }),
        cliff = Pen.Draw(pen => Cliff(pen, 1150, 1.1f)),
        lowCliff = Pen.Draw(pen => Cliff(pen, 860, 1)),
        cactus = Pen.Draw(pen => pen.At(40, 0, 2.6f, () => Things.Cactus(pen)));

    /// <summary>What can stand there in each level, from foot to top.</summary>
    static readonly Picture[][][] all =
    [
        [[trunk, crown], [slimTrunk, brightCrown]],
        [[appleTree], [orangeTree], [appleTree], [roses]],
        [[cliff], [lowCliff], [cliff], [cactus]],
    ];

    public static List<Template> Of(int level, bool isRight) =>
        [.. all[level].Select(thing => new Template(() => new SceneObject("Roadside") { new CN1_ScenarioMovement(), thing.Select(part => Growing.Of(part, flip: isRight)) }.Painted(later: level > 0)))];

    /// <summary>What stands there for a moment, for pictures of the road.</summary>
    public static void Draw(Pen pen, int level, Daylight hour)
    {
        float[] places = [0.17f, 0.22f, 0.3f, 0.42f, 0.62f];
        for (int i = 0; i < places.Length; i++)
            foreach (bool isRight in new[] { false, true })
            {
                Vector2 foot = Road.At(isRight ? Road.Middle + Aside : Road.Middle - Aside, places[i]);
                foreach (Picture part in all[level][(i + (isRight ? 1 : 0)) % all[level].Length])
                    pen.At(foot.X, -foot.Y, places[i], () => part.In(hour).Draw(pen.Canvas), flip: isRight);
            }
    }

    static SceneObject Painted(this SceneObject thing, bool later)
    {
        thing.IsFarOff = later;
        return thing;
    }

    /// <summary>It leans towards the road.</summary>
    static void Trunk(Pen pen, float wide)
    {
        SKColor bark = Mix(Chestnut, Clay, 0.3f);
        SKPath trunk = Shape.Limb(0, 14, -50, -460, 130, -900, 140 * wide, 74 * wide), root = Shape.Oval(0, 4, 120 * wide, 26);
        pen.Mark(Shape.Oval(20, 12, 150, 30), Clear(Plum, 0.25f));
        SKPath all = trunk.Plus(root);
        pen.Mark(all, Shade(bark));
        pen.Mark(all.Move(-16, -4).And(all), bark);
        foreach (float y in new[] { -120f, -300, -430 }) pen.Stroke(Shape.Curve(-30, y, 4, y - 30, -8, y - 80), Clear(Shade(bark), 0.8f), 12, all);
    }

    /// <summary>The leaves over the road, so high that what comes along it is seen below them.</summary>
    static void Crown(Pen pen, SKColor green, float up)
    {
        (float X, float Y, float Wide, float High)[] parts = [(-190, -760, 230, 190), (80, -900, 300, 190), (470, -1000, 340, 150), (800, -1030, 220, 130)];
        SKPath all = parts.Select(it => Shape.Fluff(it.X, it.Y - up, it.Wide, it.High, 11)).Aggregate((a, b) => a.Plus(b));
        pen.Mark(all, Mix(green, Shade(green), 0.75f));
        pen.Mark(all.Move(-34, -44).And(all), green);
        foreach (var (x, y, wide, high) in parts)
            for (int i = 0; i < 3; i++)
                pen.Mark(Shape.Oval(x - wide * 0.45f + i * wide * 0.36f, y - up - high * (0.35f - i % 2 * 0.3f), wide * 0.15f, high * 0.1f), Leaf(green), all);
    }

    static void Cliff(Pen pen, float height, float wide)
    {
        SKPath whole = Shape.Round(40, -620 * wide, 20, -560 * wide, -height * 0.8f, -300 * wide, -height, 60 * wide, -height * 0.93f, 130 * wide, -height * 0.5f, 220 * wide, -height * 0.34f, 240 * wide, 20);
        pen.Mark(Shape.Oval(-100, 18, 420 * wide, 44), Clear(Plum, 0.25f));
        pen.Mark(whole, Shade(rock));
        pen.Mark(whole.Move(-44, -26).And(whole), rock);
        foreach (var (x, y) in new[] { (-420f, 0.62f), (-200f, 0.74f), (-330f, 0.34f), (-40f, 0.46f) })
            pen.Stroke(Shape.Curve(x * wide, -height * y, (x + 90) * wide, -height * y + 26, (x + 190) * wide, -height * y + 8), Clear(Shade(rock), 0.75f), 16, whole);
        pen.Mark(Shape.Round(18, -250 * wide, -height * 0.93f, 20 * wide, -height * 0.9f, -60 * wide, -height * 0.8f, -230 * wide, -height * 0.84f), Light(rock), whole);
    }
}
