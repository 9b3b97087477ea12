/*
 * Blows small pictures over the screen, and makes those pictures too. OnFrame eases the strength
 * and lets time run with it; Draw finds each place from time, index and Weather.Luck, so no thing
 * has a state of its own. Carried supplies lists in sets of eight turns, and Draw leafs through
 * one set to make a thing tumble.
 */
namespace Art;

/// <summary>Carries things across the picture from the left, in loops.</summary>
sealed class Wind(Func<float> strength, IReadOnlyList<Picture> carried) : Visual
{
    const int Most = 34;

    float now, time;

    public override IEnumerable<Picture> Pictures => carried;

    public override SKRect Bounds => SKRect.Create(-Camera.ScreenSize.X / 2, -Camera.ScreenSize.Y / 2, Camera.ScreenSize.X, Camera.ScreenSize.Y);

    public override void Draw(Painter painter)
    {
        Vector2 screen = Camera.ScreenSize;
        // 200 spare at each side is more than the 60 of the loop, so a thing changes its height
        // between rounds while its middle is out of the picture.
        float way = screen.X + 400;
        // The half rounds the count: strength 0.01 gives 0.34 and draws nothing, strength 1 draws
        // all 34.
        for (int i = 0; i + 0.5f < Most * now; i++)
        {
            float pace = 0.7f + 0.6f * Weather.Luck(i, 2), flown = time * 420 * pace + i * 613, turn = flown / 150 + i;
            // carried must hold whole sets of eight: with fewer than eight pictures kinds is 0 and
            // the remainder below throws. The 24 Leaves make 3 kinds, so i = 4 takes kind 1,
            // pictures 8 to 15.
            int round = (int)(flown / way), kinds = carried.Count / Carried.Turns;
            Vector2 place = new(flown - round * way - way / 2 + 60 * MathF.Cos(turn), (Weather.Luck(i, round) - 0.45f) * screen.Y + (30 + 40 * Weather.Luck(round, i)) * MathF.Sin(turn));
            painter.Draw(carried[i % kinds * Carried.Turns + (int)(time * 9 * pace + i) % Carried.Turns], Object, RestScale, shift: place);
        }
    }

    protected override void OnFrame()
    {
        now = Weather.Follow(now, strength(), 1.6f);
        // The strength goes into the step, not into the sum, so things slow down as the wind dies
        // and do not jump.
        time += Time.Delta * (0.4f + 0.6f * now);
    }
}

/// <summary>What the wind can carry. Each thing is drawn in eight turns, since turning costs time in play.</summary>
public static class Carried
{
    internal const int Turns = 8;

    public static readonly IReadOnlyList<Picture>
        Leaves = [.. Turned(pen => Leaf(pen, Olive)), .. Turned(pen => Leaf(pen, Apricot)), .. Turned(pen => Leaf(pen, Brick))],
        Petals = [.. Turned(pen => Petal(pen, Rose)), .. Turned(pen => Petal(pen, Milk))],
        Dust =
        [
            .. Turned(pen => pen.Mark(Shape.Oval(0, 0, 11, 6), Clear(Sand, 0.7f))),
            .. Turned(pen => pen.Mark(Shape.Oval(0, 0, 26, 9), Clear(Linen, 0.4f))),
            .. Turned(pen => pen.Mark(Shape.Oval(0, 0, 6, 5), Clear(Clay, 0.7f))),
        ];

    /// <summary>It turns round, and now and then shows its narrow side.</summary>
    static IEnumerable<Picture> Turned(Action<Pen> thing) => Enumerable.Range(0, Turns).Select(turn => Pen.Draw(pen => pen.At(0, 0, 1, () =>
    {
        // Scaled inside the turn, so the thing narrows across its own length: fully wide at turns
        // 0 and 4, 0.4 at turns 2 and 6.
        pen.Canvas.Scale(1, 0.4f + 0.6f * MathF.Abs(MathF.Cos(turn * MathF.PI / 4)));
        thing(pen);
    }, turn * 360f / Turns)));

    static void Leaf(Pen pen, SKColor colour)
    {
        SKPath leaf = Shape.Svg($"M-26 0C-14 -17 12 -17 26 0C12 15 -14 15 -26 0Z");
        pen.Mark(leaf, Mix(colour, Shade(colour), 0.7f));
        pen.Mark(leaf.Move(-3, -4), colour, leaf);
        pen.Stroke(Shape.Curve(-32, 2, 16, 0), Mix(colour, Shade(colour), 0.9f), 3.4f);
    }

    static void Petal(Pen pen, SKColor colour)
    {
        SKPath petal = Shape.Svg($"M-13 0C-12 -12 8 -15 14 -3C16 8 -8 12 -13 0Z");
        pen.Mark(petal, Mix(colour, Shade(colour), 0.5f));
        pen.Mark(petal.Move(-2, -3), colour, petal);
    }
}
