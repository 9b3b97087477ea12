/*
 * Draws a fixed picture of light and lets motes rise through it. OnFrame only adds up time; Draw
 * works out each mote's place and opacity from that time and its index, so motes keep no state of
 * their own.
 */
namespace Art;

/// <summary>Light that falls in from above, with dust that dances in it. Its foot is at 0, its source 620 higher.</summary>
public sealed class Beam : Visual
{
    const int Motes = 22;
    const float High = 620, Top = 60, Foot = 190;

    static readonly Picture light = Pen.Draw(pen =>
    {
        for (int ray = 0; ray < 4; ray++)
        {
            float top = Top - ray * 12, foot = Foot - ray * 42;
            // The feet shrink from 190 to 64 and the rays overlap, which makes the middle
            // brightest.
            pen.Gradient(Shape.Round(2, -top, -High, top, -High, foot, 0, -foot, 0), -High, 0, Clear(Milk, 0.34f), Clear(Sun, 0.03f));
        }
    });

    static readonly Picture[] motes = [.. new[] { 3.4f, 4.6f, 6 }.Select(size => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, size, size), Clear(Mix(Sun, Milk, 0.6f), 0.75f))))];

    float time;

    public override IEnumerable<Picture> Pictures => [light, .. motes];

    public override SKRect Bounds => light.Bounds;

    public override void Draw(Painter painter)
    {
        painter.Draw(light, Object, RestScale);
        for (int i = 0; i < Motes; i++)
        {
            // Only the fraction counts: 2.37 gives 0.37, so a mote that reaches the top starts
            // again at the foot.
            float risen = time * (0.03f + 0.03f * Weather.Luck(i, 1)) + i * 0.37f, up = risen - (int)risen;
            // Swings within 0.8 of the beam's half width at this height: 152 at the foot, 48 at
            // the top.
            float half = float.Lerp(Foot, Top, up) * 0.8f, x = half * MathF.Sin(time * 0.31f * (1 + i % 3) + i * 2.4f);
            // The sine of up is 0 at both ends, which hides the jump back down.
            painter.Draw(motes[i % 3], Object, RestScale, shift: new Vector2(x, up * High), opacity: MathF.Sin(up * MathF.PI) * (0.7f + 0.3f * MathF.Sin(time * 2 + i)));
        }
    }

    protected override void OnFrame() => time += Time.Delta;
}
