namespace Brotevo;

/// <summary>A few words that somebody calls, in a balloon over his head. They are said aloud, go by themselves, and stop nobody.</summary>
sealed class Call : Component
{
    const float Air = 0.75f, Margin = 0.2f, FadeSeconds = 0.3f;

    readonly SpokenText voice;
    readonly Func<Vector2> head;
    readonly float wide;

    Call(SpokenText voice, Func<Vector2> head, float wide) => (this.voice, this.head, this.wide) = (voice, head, wide);

    public static float SecondsOf(string words) => MathF.Max(1.6f, Texts.Speech(words).Seconds + 0.7f);

    /// <param name="head">The top of it, in the level.</param>
    public static SceneObject Over(Func<Vector2> head, string words)
    {
        var voice = new SpokenText(words);
        var balloon = new SpeechBubble(words, tail: Tail.Down, width: 430);
        return new SceneObject("Call", scale: LevelScene.Pixel, order: 20) { new Call(voice, head, balloon.Size.X * LevelScene.Pixel), voice, new SceneObject("Balloon") { balloon, new PopIn() } };
    }

    protected override void OnCreated()
    {
        Place();
        Object.Later(SecondsOf(voice.Text), () => Object.FadeTo(0, FadeSeconds).Then(Object.Destroy));
    }

    protected override void OnAfterFrame() => Place();

    /// <summary>Never over the edge of the screen, as long as the speaker himself is seen.</summary>
    void Place()
    {
        Vector2 top = head() + new Vector2(0, Air), eye = Camera.Position;
        float room = LevelScene.HalfWidth - wide / 2 - Margin, x = MathF.Abs(top.X - eye.X) < LevelScene.HalfWidth ? Math.Clamp(top.X, eye.X - room, eye.X + room) : top.X;
        Object.WorldPosition = new Vector2(x, MathF.Min(top.Y, eye.Y + Camera.HalfHeight - Air));
    }
}
