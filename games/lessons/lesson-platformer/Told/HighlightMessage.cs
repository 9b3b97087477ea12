using Standalone;

namespace Managers;

/// <summary>What has happened meanwhile, large on the screen. A tap leads on as soon as all of it can be read.</summary>
sealed class HighlightMessage : SceneObject
{
    const float Wide = 940, High = 160, Below = -262;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Wide, High, 40, Milk, 9, gleam: false));

    readonly Label words = new("", Ui.Reading(Wide - 230, 42) with { Height = High - 30 });
    readonly SpokenText voice = new();
    readonly Writer writer = new();

    string message = "";
    Action? closed;

    public HighlightMessage() : base("Highlight", active: false)
    {
        Add(new PopIn());
        Add(voice);
        Add(writer);
        Add(new SceneObject("Anywhere") { new TapArea(1280, 720), new Tap(Touch) });
        Add(new Prop(paper, at: (0, Below)));
        Add(new SceneObject("Words", at: (-56, Below)) { words });
        var next = new SceneObject("Next", at: (Wide / 2 - 76, Below))
        {
            new Beckon(), new RoundButton(Icon.Next, Olive, Touch, 58) { Key = Key.Enter, OtherKey = Key.Space, Sound = null },
        };
        next.Add(WayOn.HandFor(next, anywhere: true));
        Add(next);
    }

    public void ShowMessage(string text, Action then)
    {
        (message, closed, Active) = (Ui.InEvenLines(text, words.Style), then, true);
        voice.Text = text;
        writer.Run(TypeWriter.Type(message, words, playSfx: false));
    }

    void Touch()
    {
        if (words.Text != message) return;
        Active = false;
        closed?.Invoke();
    }

    sealed class Writer : Component;
}
