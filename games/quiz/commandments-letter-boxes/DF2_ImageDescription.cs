namespace Kelmo.Games.DoisFundamentos2;

/// <summary>
/// The picture on the left tablet. It says its sentence, then its word alone, while the boxes hop: this is wanted. A tap lets it
/// say so again.
/// </summary>
sealed class DF2_ImageDescription : SceneObject
{
    const float Width = 300, Height = 256;

    static readonly Picture frame = Pen.Draw(pen => pen.Stroke(Window, Mix(Sun, Clay, 0.35f), 9));

    readonly Word word;
    readonly SpokenText voice = new();
    readonly SceneObject hopping = new("Hopping");
    readonly Func<IEnumerable<SceneObject>> boxes;

    /// <param name="boxes">Where the word belongs.</param>
    public DF2_ImageDescription(Word word, Place at, Func<IEnumerable<SceneObject>> boxes) : base("Picture", at)
    {
        (this.word, this.boxes) = (word, boxes);
        Add(Framed(word.Picture));
        Add(new SceneObject("Listen") { new TapArea(Width, Height), new Tap(Say) });
        Add(new SceneObject("Say again", at: (Width / 2 - 14, -Height / 2 + 32)) { new RoundButton(Icon.Sound, Plum, Say, radius: 40) { Sound = null } });
        Add([new SceneObject("Voice") { voice }, hopping]);
    }

    public static SceneObject Framed(string picture, Place at = default, float scale = 1) => new("Framed", at, scale)
    {
        new SceneObject("Scene") { new Clip(Window), Shown.Of(picture) }, new Prop(frame),
    };

    static SkiaSharp.SKPath Window => Pictures.Arch(0, -Height / 2, Width, Height);

    public void Say()
    {
        voice.StopRoutines();
        voice.Run(Tell());
    }

    public void Hush()
    {
        voice.StopRoutines();
        voice.Hush();
    }

    IEnumerator<Wait> Tell()
    {
        voice.Text = word.Sentence.Whole;
        yield return Wait.Until(() => !voice.IsSpeaking);
        yield return Wait.Seconds(0.35f);
        voice.Text = word.ToSpell;
        var hops = new Hops(boxes());
        hopping.Add(hops);
        yield return Wait.Until(() => hops.IsOver);
        hopping.Remove(hops);
    }
}
