namespace Art;

/// <summary>
/// The wide panel at the bottom of a scene in which people talk: who speaks, what they say, answers to choose from
/// and the way on. It grows upwards with its words.
/// </summary>
public sealed class TalkBox : SceneObject
{
    const float Width = 1160, Least = 232, Left = 50, AnswerHeight = 64, Gap = 20;

    readonly SceneObject paper = new("Paper"), answers = new("Answers"), next;
    readonly TextStyle style = Ui.Reading(Width - 260, 32) with { Align = SKTextAlign.Left, Hanging = true };

    /// <param name="onNext">The green arrow, which is there as long as nothing is asked.</param>
    public TalkBox(Action onNext, bool active = true) : base("Talk", Place.Bottom(0), active: active)
    {
        Add(paper);
        Add(answers);
        Add(next = new SceneObject("Next") { new RoundButton(Icon.Next, Olive, onNext, radius: 52) { Key = Key.Right } });
    }

    /// <summary>The words, for whoever types or reads them.</summary>
    public SceneObject Words { get; private set; } = new("Words");

    public void Say(string name, string text, SKColor? ribbon = null) => Show(name, text, ribbon, []);

    /// <summary>A question with its answers. None is marked as right: the game knows.</summary>
    public void Ask(string name, string text, params (string Answer, Action OnChosen)[] choices) => Show(name, text, null, choices);

    void Show(string name, string text, SKColor? ribbon, (string Answer, Action OnChosen)[] choices)
    {
        foreach (SceneObject old in answers.Children.Append(Words).Concat(paper.Children).ToArray()) old.Destroy();
        (SceneObject Pill, Vector2 At)[] rows = [.. Arrange(choices)];
        float textHeight = new TextBlock(text, style).Height, answersHeight = rows.Length == 0 ? 0 : -rows[^1].At.Y + AnswerHeight / 2 + Gap;
        float height = MathF.Max(Least, 56 + textHeight + answersHeight + 40), middle = height / 2 + 26;
        paper.Add(new SceneObject("Panel", at: new Vector2(0, middle)) { new Image(Pen.Draw(pen => Draw(pen, height, name, ribbon ?? Lake))) { Touchable = true } });
        Add(Words = new SceneObject("Words", at: new Vector2(Left - Width / 2 + style.Width / 2, middle + height / 2 - 52)) { new Label(text, style) });
        foreach (var (pill, at) in rows)
        {
            pill.Position = new Vector2(at.X, middle + height / 2 - 62 - textHeight + at.Y);
            answers.Add(pill);
        }
        next.Active = choices.Length == 0;
        next.Position = new Vector2(Width / 2 - 86, middle - 4);
    }

    /// <summary>Side by side as long as there is room, then in the next row.</summary>
    static IEnumerable<(SceneObject, Vector2)> Arrange((string Answer, Action OnChosen)[] choices)
    {
        SKColor[] colours = [Apricot, Lilac, Sky, Mint];
        float x = Left - Width / 2, y = -Gap - AnswerHeight / 2;
        for (int i = 0; i < choices.Length; i++)
        {
            var pill = new PillButton(choices[i].Answer, colours[i % colours.Length], choices[i].OnChosen, height: AnswerHeight, least: 300, most: Width - 2 * Left);
            float width = pill.Bounds.Width + Gap;
            if (x + width > Width / 2 - Left && x > Left - Width / 2) (x, y) = (Left - Width / 2, y - AnswerHeight - Gap - 10);
            yield return (new SceneObject(choices[i].Answer) { pill }, new Vector2(x + width / 2, y));
            x += width;
        }
    }

    static void Draw(Pen pen, float height, string name, SKColor ribbon)
    {
        Panel.DrawPaper(pen, Width, height);
        if (name != "") Wood.Ribbon(pen, Wood.RibbonWidth(name) / 2 - Width / 2 + 30, 4 - height / 2, name, ribbon);
    }
}
