/*
 * Makes what the spawners at both sides copy, and a still row of the same pictures. Of puts the
 * parts of one thing as Growing pictures below a CN1_ScenarioMovement, which brings them nearer
 * and destroys the object at the end of its way; as Approach asks each child for its Growing, no
 * other kind of child may be added. Draw does without objects and places the pictures by Road.At.
 * Static fields are set from top to bottom, so the pictures must stand before the table that lists
 * them.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What passes on both sides. The pictures are for the left side, with the foot at 0 and the road on the right.</summary>
static class Roadside
{
    /// <summary>How far aside it stands, in lanes from the middle one.</summary>
    public const float Aside = 2.35f;

    static readonly SKColor rock = Mix(Mix(Brick, Plum, 0.3f), Rose, 0.22f);

    static readonly Picture
        farmer = Somebody(Cast.Crowd[2]), girl = Somebody(Cast.Children[1]),
        olive = Pen.Draw(pen => pen.At(-60, 0, 6, () => Growth.Tree(pen, Mix(Olive, Meadow, 0.5f)))),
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
        [[olive], [appleTree], [roses], [olive], [farmer], [girl]],
        [[appleTree], [orangeTree], [appleTree], [roses]],
        [[cliff], [lowCliff], [cliff], [cactus]],
    ];

    public static List<Template> Of(int level, bool isRight) => [.. all[level].Select(thing => new Template(() => new SceneObject("Roadside")
    {
        new CN1_ScenarioMovement(), thing.Select(part => Growing.Of(part, flip: isRight)),
    }.Painted(later: level > 0)))];

    /// <summary>What stands there for a moment, for pictures of the road.</summary>
    public static void Draw(Pen pen, int level, Daylight hour)
    {
        // The nears rise, so that what is nearer is painted over what is farther away.
        float[] places = [0.17f, 0.22f, 0.3f, 0.42f, 0.62f];
        for (int i = 0; i < places.Length; i++)
            foreach (bool isRight in new[] { false, true })
            {
                // Road.At counts upwards and the pen downwards, hence the minus below: at 0.62 on
                // the left the foot is (-554, -292), which the pen gets as 292.
                Vector2 foot = Road.At(isRight ? Road.Middle + Aside : Road.Middle - Aside, places[i]);
                // The right side is one plant ahead of the left: in level 0, with 4 plants, the
                // left shows 0, 1, 2, 3, 0 and the right 1, 2, 3, 0, 1. People are left out only
                // as long as they stand last in their row.
                foreach (Picture part in all[level][(i + (isRight ? 1 : 0)) % Plants(level)])
                    pen.At(foot.X, -foot.Y, places[i], () => part.In(hour).Draw(pen.Canvas), flip: isRight);
            }
    }

    /// <summary>Who waves isn't there for long: pictures of the road have other people.</summary>
    static int Plants(int level) => all[level].Count(it => it[0] != farmer && it[0] != girl);

    static SceneObject Painted(this SceneObject thing, bool later)
    {
        thing.IsFarOff = later;
        return thing;
    }

    /// <summary>Waves to who comes by.</summary>
    static Picture Somebody(Figure who)
    {
        // A changed copy: the figure in Cast stays as it is.
        Figure glad = who with { Mood = Mood.Laugh, InLeft = null, InRight = null, HeldBehind = false };
        return Pen.Draw(pen => pen.At(20, 0, 2.5f, () => glad.Draw(pen, Pose.Wave)));
    }

    static void Cliff(Pen pen, float height, float wide)
    {
        SKPath whole = Shape.Round(40, -620 * wide, 20, -560 * wide, -height * 0.8f, -300 * wide, -height,
            60 * wide, -height * 0.93f, 130 * wide, -height * 0.5f, 220 * wide, -height * 0.34f, 240 * wide, 20);
        pen.Mark(Shape.Oval(-100, 18, 420 * wide, 44), Clear(Plum, 0.25f));
        pen.Mark(whole, Shade(rock));
        pen.Mark(whole.Move(-44, -26).And(whole), rock);
        // Each y is a part of the height, so the cracks move with it: the first one starts 713 up
        // on the cliff of 1150.
        foreach (var (x, y) in new[] { (-420f, 0.62f), (-200f, 0.74f), (-330f, 0.34f), (-40f, 0.46f) })
            pen.Stroke(Shape.Curve(x * wide, -height * y, (x + 90) * wide, -height * y + 26, (x + 190) * wide, -height * y + 8), Clear(Shade(rock), 0.75f), 16, whole);
        pen.Mark(Shape.Round(18, -250 * wide, -height * 0.93f, 20 * wide, -height * 0.9f, -60 * wide, -height * 0.8f, -230 * wide, -height * 0.84f), Light(rock), whole);
    }
}
