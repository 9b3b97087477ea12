/*
 * Paints fog over the whole screen, as banks or as puffs, as Rises decides. OnFrame lets now
 * follow the strength that is asked for and moves the clock; Draw works out each place from that
 * clock and the cloud's number, so no cloud has a state of its own.
 */
namespace Art;

/// <summary>Pale banks that drift across, or puffs that rise.</summary>
sealed class Fog(Func<float> strength) : Visual
{
    const int Banks = 6, Puffs = 16;

    static readonly Picture bank = Soft(760, (-190, 0, 170), (0, -26, 200), (180, 6, 180)), puff = Soft(640, (0, 0, 120), (-46, 20, 90), (50, 14, 96));

    float now, time;

    public bool Rises { get; init; }

    public override IEnumerable<Picture> Pictures => [Rises ? puff : bank];

    public override SKRect Bounds => SKRect.Create(-Camera.ScreenSize.X / 2, -Camera.ScreenSize.Y / 2, Camera.ScreenSize.X, Camera.ScreenSize.Y);

    public override void Draw(Painter painter)
    {
        if (now == 0) return;
        Vector2 screen = Camera.ScreenSize;
        for (int i = 0; i < (Rises ? Puffs : Banks); i++)
        {
            if (Rises)
            {
                // The whole part of age counts a puff's lives and the rest is its way up. At 2.25
                // it is a quarter up in life 2, with 0.71 of its opacity. It changes its column
                // between lives, when the sine is 0 and nobody sees the jump.
                float age = time * (0.13f + 0.07f * Weather.Luck(i, 5)) + i * 0.31f, up = age - (int)age;
                Vector2 place = new((Weather.Luck(i, (int)age) - 0.5f) * screen.X + 40 * MathF.Sin(time + i), (up * 0.95f - 0.62f) * screen.Y);
                painter.Draw(puff, Object, RestScale, shift: place, opacity: MathF.Min(1, now * 1.8f) * MathF.Sin(up * MathF.PI));
            }
            else
            {
                // A bank is about 740 wide, so the extra 900 lets it leave the screen wholly
                // before it starts again on the left.
                float way = screen.X + 900, x = (time * (16 + 9 * i % 25) + i * way * 0.29f) % way;
                painter.Draw(bank, Object, RestScale, shift: new Vector2(x - way / 2, (0.36f - i * 0.16f) * screen.Y), opacity: MathF.Min(1, now * 1.5f));
            }
        }
        float all = Math.Clamp(now * 2 - 1, 0, 1);                    // the second half of the value hides what lies behind
        // At 0.75 all is 0.5, which veils the screen with 0.3 for puffs and 0.485 for banks.
        if (all > 0) painter.Fill(Clear(Mix(Milk, Sky, 0.16f), all * (Rises ? 0.6f : 0.97f)));
    }

    protected override void OnFrame()
    {
        now = Weather.Follow(now, strength(), 2);
        time += Time.Delta;
    }

    static Picture Soft(float width, params (float X, float Y, float Radius)[] clouds) => Pen.Draw(pen =>
    {
        // Squeezes the height more than the width, so round clouds become flat ones.
        pen.Canvas.Scale(width / 740, width / 1100);
        foreach (var (x, y, radius) in clouds)
        {
            using SKShader shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, [Clear(Milk, 0.5f), Clear(Milk, 0.34f), Clear(Milk, 0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            pen.Canvas.DrawCircle(x, y, radius, paint);
        }
    });
}
