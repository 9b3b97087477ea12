namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>A few words beside the bridge as it is now. The game goes on below; it leaves when all has been said, or at a tap.</summary>
public sealed class Notice : SceneObject
{
    const float Width = 640, High = 132, Seconds = 4, AfterVoice = 0.5f;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, High, 34, Milk, 7, gleam: false));

    readonly Label heading = new("", Ui.Reading(440, 34) with { Colour = Brick, Lines = 1 }), words = new("", Ui.Reading(440, 28) with { Height = 80 });
    readonly SceneObject text;
    readonly Image bridge = new(Above.Bridge(0));
    readonly SpokenText voice = new();
    double said;

    public Notice(Place at) : base("Notice", at, active: false)
    {
        Add(new Image(paper) { Touchable = true });
        Add(new Tap(Close));
        Add(new PopIn());
        Add(voice);
        Add(
        [
            new Prop(Pictures.Brook, at: (-232, 0)), new SceneObject("Bridge", at: (-232, 0), scale: 1.15f) { bridge },
            new SceneObject("Heading", at: (74, 36)) { heading }, text = new SceneObject("Words") { words },
        ]);
    }

    /// <summary>Seconds until all has been said.</summary>
    public float Left => Active ? MathF.Max(0, (float)(said - Time.Now)) : 0;

    /// <param name="planks">So many lie in the bridge.</param>
    public void Show(int planks, string message, string title = "")
    {
        this.CancelCalls(Close);
        Active = false;
        (bridge.Picture, heading.Text, words.Text) = (Above.Bridge(planks), title, Ui.InEvenLines(message, words.Style));
        text.Position = new Vector2(74, title == "" ? 0 : -22);
        Active = true;
        voice.Text = $"{title} {message}".Trim();
        said = Time.Now + voice.Seconds + AfterVoice;
        this.Later(MathF.Max(Seconds, Left), Close);
    }

    void Close() => Active = false;
}
