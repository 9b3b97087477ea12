/*
 * Draws rain over the whole screen without keeping any single drop in memory. OnFrame eases the
 * strength and counts the time; Draw works out each place anew from that time, the index of the
 * drop and Weather.Luck. Far drops go first, then near ones, then splashes, and the eased strength
 * sets how many of each there are.
 */
namespace Art;

/// <summary>Slanting drops, near and far, that splash on the ground.</summary>
sealed class Rain(Func<float> strength) : Visual
{
    const int Near = 60, Far = 90, Splashes = 16;
    const float Slant = -0.2f, SplashSeconds = 0.22f;

    static readonly Picture near = Drop(58, 4.6f, Clear(Milk, 0.5f)), far = Drop(34, 3.4f, Clear(Mix(Sky, Milk, 0.4f), 0.42f));

    static readonly Picture[] splash =
    [
        Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 3.4f), Clear(Milk, 0.6f))),
        Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Oval(0, 0, 17, 5), Clear(Milk, 0.45f), 3.4f);
            foreach (var (x, y, size) in new[] { (-15f, -7f, 2.4f), (2, -18, 3.6f), (16, -10, 2.2f) }) pen.Mark(Shape.Oval(x, y, size, size), Clear(Milk, 0.6f));   // two alike would be eyes
        }),
    ];

    float now, time;

    public override IEnumerable<Picture> Pictures => [near, far, .. splash];

    public override SKRect Bounds => SKRect.Create(-Camera.ScreenSize.X / 2, -Camera.ScreenSize.Y / 2, Camera.ScreenSize.X, Camera.ScreenSize.Y);

    public override void Draw(Painter painter)
    {
        if (now == 0) return;
        Fall(painter, far, Far, 760);
        Fall(painter, near, Near, 1250);
        for (int i = 0; i < Splashes * now; i++)
        {
            // A splash lasts 0.22 seconds and then jumps elsewhere, because round feeds Luck. The
            // first 0.4 of its life shows the flat spot, the rest the ring; 0.37 per index keeps
            // the splashes from changing all at once.
            float age = time / SplashSeconds + i * 0.37f;
            int round = (int)age;
            Vector2 place = new((Weather.Luck(i, round) - 0.5f) * Camera.ScreenSize.X, (Weather.Luck(round, i) * 0.26f - 0.49f) * Camera.ScreenSize.Y);
            painter.Draw(splash[age - round < 0.4f ? 0 : 1], Object, RestScale, shift: place);
        }
    }

    protected override void OnFrame()
    {
        now = Weather.Follow(now, strength(), 1.6f);
        time += Time.Delta;
    }

    /// <summary>A drop that has left the picture comes again at another place.</summary>
    void Fall(Painter painter, Picture drop, int count, float speed)
    {
        Vector2 screen = Camera.ScreenSize;
        // 60 spare above and 60 below hide the jump back to the top. A screen 720 high gives a way
        // of 840, so a fall of 2000 is round 2 with 320 down.
        float way = screen.Y + 120;
        for (int i = 0; i < count * now; i++)
        {
            // The fixed 7 keeps the pace of a drop the same: the whole fall is reckoned from time,
            // so a new pace would make it leap.
            float fallen = time * speed * (0.85f + 0.3f * Weather.Luck(i, 7)) + i * 997;
            int round = (int)(fallen / way);
            float down = fallen - round * way;
            painter.Draw(drop, Object, RestScale, shift: new Vector2((Weather.Luck(i, round) - 0.4f) * (screen.X + 200) + Slant * down, screen.Y / 2 + 60 - down));
        }
    }

    static Picture Drop(float length, float width, SKColor colour) => Pen.Draw(pen => pen.Stroke(Shape.Curve(0, 0, Slant * length, length), colour, width));
}
