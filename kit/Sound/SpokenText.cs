namespace Kelmo.Games.Generics;

/// <summary>Says a text when its object is shown, and again for whoever asks: most children here can't read yet.</summary>
public sealed class SpokenText(string text = "") : Component
{
    string text = text;
    Voice? voice;
    bool waitsItsTurn;

    /// <summary>
    /// Seconds between being shown and speaking: something else is heard first. They pass even while the game stands still.
    /// Whoever still speaks then is heard to the end.
    /// </summary>
    public float Delay { get; init; }

    /// <summary>It is silent when it is shown.</summary>
    public bool WaitsToBeAsked { get; init; }

    /// <summary>Another text is said at once.</summary>
    public string Text
    {
        get => text;
        set
        {
            Prepare(value);
            if (Object is { IsActive: true }) Say();
        }
    }

    /// <summary>How long the voice takes.</summary>
    public float Seconds => Speech.Seconds;

    public bool IsSpeaking => waitsItsTurn || voice?.IsPlaying == true;

    AudioClip Speech => Texts.Speech(text);

    /// <summary>Another text, said only for whoever asks.</summary>
    public void Prepare(string another)
    {
        Hush();
        text = another;
    }

    public void Say()
    {
        Hush();
        if (text != "") voice = World.Current.Mixer.Play(Speech);
    }

    public void Hush()
    {
        waitsItsTurn = false;
        voice?.Stop();
    }

    /// <summary>
    /// A wait until all is said. Who reads faster than the voice taps: it falls silent, and he goes on. The tap that made it speak doesn't count.
    /// </summary>
    public Wait Heard()
    {
        int asked = World.Current.Clock.Frame;
        return Wait.Until(() =>
        {
            if (Input.AnythingPressed && World.Current.Clock.Frame > asked) Hush();
            return !IsSpeaking;
        });
    }

    /// <summary>A button that says it again.</summary>
    public RoundButton Button(float radius = 40) => new(Icon.Sound, Plum, Say, radius) { Sound = null };

    protected override void OnEnabled()
    {
        if (WaitsToBeAsked) return;
        if (Delay == 0) Say();
        else Run(SayLater());
    }

    protected override void OnDisabled() => Hush();

    IEnumerator<Wait> SayLater()
    {
        yield return Wait.RealSeconds(Delay);
        waitsItsTurn = true;
        yield return Wait.Until(() => !waitsItsTurn || !World.Current.Mixer.Playing.Any(it => it is { Clip.TakesTurns: true, Paused: false }));
        if (waitsItsTurn) Say();                                      // else somebody has asked for it meanwhile
    }
}
