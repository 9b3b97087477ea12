namespace Art;

/// <summary>
/// The wide panel at the bottom of a scene in which people talk: who speaks, what they say
/// and the way on. It grows upwards with its words.
/// </summary>
public sealed class TalkBox : SceneObject
{
    const float Width = 1160, Least = 150, Side = 50, Head = 52, Below = 14;

    readonly SceneObject paper = new("Paper"), next;
    readonly TextStyle style = Ui.Reading(Width - 260, 32) with { Align = SKTextAlign.Left, Hanging = true };

    /// <param name="onNext">The green arrow.</param>
    public TalkBox(Action onNext) : base("Talk", Place.Bottom(0))
    {
        Add(paper);
        Add(next = new SceneObject("Next") { new RoundButton(Icon.Next, Olive, onNext, radius: 52) { Key = Key.Right, OtherKey = Key.Enter } });
    }

    /// <summary>The words, for whoever types or reads them. Each <see cref="Say"/> makes new ones.</summary>
    public SceneObject Words { get; private set; } = new("Words");

    public void Say(string name, string text)
    {
        foreach (SceneObject old in paper.Children.Append(Words).ToArray()) old.Destroy();
        float height = MathF.Max(Least, Head + new TextBlock(text, style).Height + Side), top = height + Below;
        paper.Add(new SceneObject("Panel", at: (0, top - height / 2)) { new Image(Pen.Draw(pen => Draw(pen, height, name))) { Touchable = true } });
        Add(Words = new SceneObject("Words", at: (Side - Width / 2 + style.Width / 2, top - Head)) { new Label(text, style) });
        next.Position = new Vector2(Width / 2 - 86, top - height / 2 - 4);
    }

    static void Draw(Pen pen, float height, string name)
    {
        Panel.DrawPaper(pen, Width, height);
        if (name != "") Wood.Ribbon(pen, Wood.RibbonWidth(name) / 2 - Width / 2 + 30, 4 - height / 2, name, Lake);
    }
}
