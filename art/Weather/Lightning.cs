/*
 * Strikes while the strength is above a half, and tells listeners through Struck. OnFrame counts
 * the time since the last strike; Light turns it into a fading brightness that the bolt and the
 * child named Flash share.
 */
namespace Art;

/// <summary>Now and then the sky lights up softly, never twice within five seconds: quick flicker is bad for some children.</summary>
public sealed class Lightning(Func<float> strength) : Visual
{
    const float Seconds = 0.5f, LeastPause = 5;

    static readonly Picture[] bolts = [Bolt(0), Bolt(1)];

    readonly Random luck = new(4);
    /// <summary>
    /// Starts long past any flash, so nothing shows at first and the first strike needs no wait.
    /// </summary>
    float since = 100, pause = 2;
    int shown;
    SceneObject flash = null!;

    /// <summary>For what answers it: thunder, a cat that hides.</summary>
    public event Action? Struck;

    public override IEnumerable<Picture> Pictures => bolts;

    public override SKRect Bounds => new(-640, -360, 640, 0);

    public override void Draw(Painter painter)
    {
        // Kind and switch repeat after four strikes. The place hangs on the strike's number, so a
        // bolt stays put while it fades.
        if (since < Seconds) painter.Draw(bolts[shown % 2], Object, RestScale, shown % 4 > 1, new Vector2((Weather.Luck(shown, 3) - 0.5f) * 900, Camera.ScreenSize.Y / 2), Light);
    }

    protected override void OnCreated()
    {
        // The owner must already have this child, or the next line fails.
        flash = Object.Child("Flash")!;
        flash.Alpha = 0;
    }

    protected override void OnFrame()
    {
        since += Time.Delta;
        flash.Alpha = since < Seconds ? 0.34f * Light : 0;
        if (since < pause || strength() <= 0.5f) return;
        (since, pause) = (0, LeastPause + 5 * luck.NextSingle());
        shown++;
        Struck?.Invoke();
    }

    /// <summary>
    /// Falls from 1 to 0 in half a second and then below 0, so callers check since first.
    /// </summary>
    float Light => 1 - since / Seconds;

    static Picture Bolt(int kind) => Pen.Draw(pen =>
    {
        SKPath bolt = kind == 0
            ? Shape.Round(5, -14, -20, 40, -20, 12, 96, 58, 96, -6, 214, 34, 214, -42, 372, -16, 244, -52, 244, -8, 130, -48, 130)
            : Shape.Round(5, -10, -20, 38, -20, 30, 70, 76, 70, 36, 168, 74, 168, 4, 300, 22, 196, -14, 196, 16, 100, -26, 100);
        pen.Stroke(bolt, Clear(Sun, 0.3f), 26);
        pen.Mark(bolt, Mix(Sun, Milk, 0.6f));
    });
}
