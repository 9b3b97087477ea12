namespace Kelmo.Games.DoisFundamentos2;

/// <summary>
/// The picture on the tablets. It sleeps in the stone; each box owns the strip above it, which wakes with its letter. It says its
/// sentence, then its word alone, while the boxes hop: this is wanted. A tap lets it say so again.
/// </summary>
sealed class DF2_ImageDescription : SceneObject
{
    const float Width = 300, Height = 256, Large = Pictures.High / Height, SecondsToWake = 0.6f;

    static readonly Picture frame = Pen.Draw(pen => pen.Stroke(Arch, Mix(Sun, Clay, 0.35f), 9));
    static readonly Picture wideFrame = Pen.Draw(pen => pen.Stroke(Pictures.Window, Cocoa, 6));

    const float StripHeight = 48;

    static readonly TextStyle reading = new(32, Cocoa, Weight.Bold) { Width = Pictures.Wide - 60, Lines = 1 };
    static readonly Picture paper = Pen.Draw(pen => pen.Mark(Shape.Box(-Pictures.Wide / 2, -StripHeight / 2, Pictures.Wide, StripHeight, 0), Clear(Milk, 0.85f)));

    readonly Word word;
    readonly SpokenText voice = new();
    readonly SceneObject hopping = new("Hopping");
    readonly Func<IEnumerable<SceneObject>> boxes;

    /// <param name="boxes">Where the word belongs.</param>
    /// <param name="wakes">Whether the strip over the box of that number has its colours.</param>
    public DF2_ImageDescription(Word word, Place at, Func<IEnumerable<SceneObject>> boxes, Func<int, bool> wakes) : base("Picture", at)
    {
        (this.word, this.boxes) = (word, boxes);
        float wide = Pictures.Wide / word.ToSpell.Length;
        Picture asleep = Pictures.Asleep(wide);
        SceneObject[] strips = [.. Enumerable.Range(0, word.ToSpell.Length).Select(i =>
            new Prop(asleep, at: ((i + 0.5f) * wide - Pictures.Wide / 2, 0), name: "Asleep"))];
        Add(new SceneObject("Scene") { new Clip(Pictures.Window), new SceneObject("Shown", scale: Large) { Shown.Of(word.Picture) }, strips });
        Add(new SceneObject("Sentence", at: (0, (StripHeight - Pictures.High) / 2)) { new Image(paper), new Label(word.Sentence.WithGap, reading) });
        Add(new Prop(wideFrame));
        Add(new EachFrame(() =>
        {
            foreach (var (i, strip) in strips.Index()) strip.Alpha = Smooth.Towards(strip.Alpha, wakes(i) ? 0 : 1, Time.Delta / SecondsToWake);
        }));
        Add(new SceneObject("Listen") { new TapArea(Pictures.Wide, Pictures.High), new Tap(Say) });
        Add([new SceneObject("Voice") { voice }, hopping]);
    }

    public static SceneObject Framed(string picture, Place at = default, float scale = 1) => new("Framed", at, scale)
    {
        new SceneObject("Scene") { new Clip(Arch), Shown.Of(picture) }, new Prop(frame),
    };

    static SkiaSharp.SKPath Arch => Pictures.Arch(0, -Height / 2, Width, Height);

    /// <summary>It says its sentence, or its boxes hop: nothing else is shown meanwhile.</summary>
    public bool IsTelling { get; private set; }

    public void Say()
    {
        voice.StopRoutines();
        voice.Run(Tell());
    }

    public void Hush()
    {
        voice.StopRoutines();
        voice.Hush();
        IsTelling = false;
    }

    IEnumerator<Wait> Tell()
    {
        IsTelling = true;
        voice.Text = word.Sentence.Whole;
        yield return Wait.Until(() => !voice.IsSpeaking);
        yield return Wait.Seconds(0.35f);
        voice.Text = word.ToSpell;
        var hops = new Hops(boxes());
        hopping.Add(hops);
        yield return Wait.Until(() => hops.IsOver);
        hopping.Remove(hops);
        IsTelling = false;
    }
}
