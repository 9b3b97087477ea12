namespace Brotevo;

/// <summary>A few words that somebody calls, in a balloon over his head. They are said aloud, go by themselves, and stop nobody.</summary>
sealed class Call : Component
{
    const float TailLong = 0.29f, Margin = 0.2f, FadeSeconds = 0.3f;

    /// <summary>Who is so far from the balloon's middle, in its widths, is pointed at from its side.</summary>
    const float Side = 0.2f;

    /// <summary>Where the strip with Kiro's stars ends, from the view's middle, and how far it comes down: shares of half the view's height.</summary>
    const float StripEnds = 0.41f, StripLow = 0.74f;

    readonly SpokenText voice;
    readonly SpeechBubble balloon;
    readonly Func<Vector2> head;
    readonly bool whileKiroRuns;

    Call(SpokenText voice, SpeechBubble balloon, Func<Vector2> head, bool whileKiroRuns) =>
        (this.voice, this.balloon, this.head, this.whileKiroRuns) = (voice, balloon, head, whileKiroRuns);

    public static float SecondsOf(string words) => MathF.Max(1.6f, Texts.Speech(words).Seconds + 0.7f);

    /// <param name="head">The top of it, in the level.</param>
    /// <param name="whileKiroRuns">The strip with his stars is seen meanwhile, and hides nothing of it.</param>
    public static SceneObject Over(Func<Vector2> head, string words, bool whileKiroRuns = false)
    {
        var voice = new SpokenText(words);
        var balloon = new SpeechBubble(words, tail: Tail.Down, width: whileKiroRuns ? 300 : 430);
        return new SceneObject("Call", scale: LevelScene.Pixel, order: 20)
        {
            new Call(voice, balloon, head, whileKiroRuns), voice,
            new SceneObject("Balloon") { balloon, new PopIn() },
        };
    }

    protected override void OnCreated()
    {
        Place();
        Object.Later(SecondsOf(voice.Text), () => Object.FadeTo(0, FadeSeconds).Then(Object.Destroy));
    }

    protected override void OnAfterFrame() => Place();

    /// <summary>Never over the edge of the screen, as long as the speaker himself is seen, and beside the strip if he stands high up.</summary>
    void Place()
    {
        Vector2 size = balloon.Size * LevelScene.Pixel, top = head() + new Vector2(0, TailLong + size.Y / 2), eye = Camera.Position;
        float room = LevelScene.HalfWidth - size.X / 2 - Margin;
        float x = MathF.Abs(top.X - eye.X) < LevelScene.HalfWidth ? Math.Clamp(top.X, eye.X - room, eye.X + room) : top.X;
        float y = MathF.Min(top.Y, eye.Y + Camera.HalfHeight - size.Y / 2 - Margin);
        if (whileKiroRuns && y + size.Y / 2 > eye.Y + Camera.HalfHeight * StripLow) x = MathF.Max(x, eye.X + Camera.HalfHeight * StripEnds + size.X / 2);
        Object.WorldPosition = new Vector2(x, y);
        balloon.Tail = ((top.X - x) / size.X) switch { < -Side => Tail.DownLeft, > Side => Tail.DownRight, _ => Tail.Down };
    }
}
