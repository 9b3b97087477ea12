namespace Art;

/// <summary>
/// The wide panel at the bottom of a scene in which people talk: who speaks, what they say, answers to choose from
/// and the way on. It grows upwards with its words.
/// </summary>
public sealed class TalkBox : SceneObject
{
    const float Width = 1160, Least = 150, Side = 50, Head = 52, Gap = 14, Below = 14;

    static readonly SKColor[] colours = [Apricot, Lilac, Sky, Mint];

    readonly SceneObject paper = new("Paper"), answers = new("Answers"), next;
    readonly TextStyle style = Ui.Reading(Width - 260, 32) with { Align = SKTextAlign.Left, Hanging = true };

    /// <param name="onNext">The green arrow, which is there as long as nothing is asked.</param>
    public TalkBox(Action onNext, bool active = true) : base("Talk", Place.Bottom(0), active: active)
    {
        Add(paper);
        Add(answers);
        Add(next = new SceneObject("Next") { new RoundButton(Icon.Next, Olive, onNext, radius: 52) { Key = Key.Right, OtherKey = Key.Enter } });
    }

    /// <summary>The words, for whoever types or reads them. Each <see cref="Say"/> makes new ones.</summary>
    public SceneObject Words { get; private set; } = new("Words");

    public void Say(string name, string text, SKColor? ribbon = null) => Show(name, text, ribbon, []);

    /// <summary>A question with its answers. None is marked as right: the game knows.</summary>
    public void Ask(string name, string text, params (string Answer, Action OnChosen)[] choices) => Show(name, text, null, choices);

    void Show(string name, string text, SKColor? ribbon, (string Answer, Action OnChosen)[] choices)
    {
        foreach (SceneObject old in answers.Children.Append(Words).Concat(paper.Children).ToArray()) old.Destroy();
        var pills = choices.Select((choice, i) => new PillButton(choice.Answer, colours[i % colours.Length], choice.OnChosen, height: 64, least: 300, most: Width - 2 * Side)).ToArray();
        (Vector2[] places, float answersHeight) = Arrange(pills);
        float textHeight = new TextBlock(text, style).Height, height = MathF.Max(Least, Head + textHeight + answersHeight + Side), top = height + Below;
        paper.Add(new SceneObject("Panel", at: (0, top - height / 2)) { new Image(Pen.Draw(pen => Draw(pen, height, name, ribbon ?? Lake))) { Touchable = true } });
        Add(Words = new SceneObject("Words", at: (Side - Width / 2 + style.Width / 2, top - Head)) { new Label(text, style) });
        for (int i = 0; i < pills.Length; i++)
            answers.Add(new SceneObject(choices[i].Answer, at: places[i] + new Vector2(0, top - Head - textHeight)) { pills[i] });
        next.Active = choices.Length == 0;
        next.Position = new Vector2(Width / 2 - 86, top - height / 2 - 4);
    }

    /// <summary>Side by side as long as there is room, then in the next row. Counted from the end of the words.</summary>
    static (Vector2[] Places, float Height) Arrange(PillButton[] pills)
    {
        var places = new Vector2[pills.Length];
        float x = Side - Width / 2, top = 0, row = 0;
        for (int i = 0; i < pills.Length; i++)
        {
            SKRect pill = pills[i].Bounds;
            if (x + pill.Width > Width / 2 - Side && x > Side - Width / 2) (x, top, row) = (Side - Width / 2, top + row, 0);
            places[i] = new Vector2(x - pill.Left, -top - Gap + pill.Top);
            x += pill.Width + Gap;
            row = MathF.Max(row, pill.Height + Gap);
        }
        return (places, top + row);
    }

    static void Draw(Pen pen, float height, string name, SKColor ribbon)
    {
        Panel.DrawPaper(pen, Width, height);
        if (name != "") Wood.Ribbon(pen, Wood.RibbonWidth(name) / 2 - Width / 2 + 30, 4 - height / 2, name, ribbon);
    }
}
