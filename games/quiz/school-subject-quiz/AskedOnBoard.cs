namespace Kelmo.Games.Marnova;

/// <summary>The question on the board: what it speaks of, drawn large with chalk beside a question mark, and the words.</summary>
sealed class AskedOnBoard : SceneObject
{
    const float Wide = 492, Drawing = 186, Words = 292;

    static readonly SKColor yellow = Mix(Sun, Milk, 0.25f);

    readonly Image topic = new();
    readonly SceneObject mark = new("Mark") { new Label("?", new TextStyle(150, yellow, Weight.Bold)) };
    readonly Label words = new("", new TextStyle(50, Milk, Weight.SemiBold));

    public AskedOnBoard() : base("Question", at: (-236, 168))
    {
        Add(new SceneObject("About", at: ((Drawing - Wide) / 2, -14)) { topic });
        Add(mark);
        Add(new SceneObject("Words", at: ((Wide - Words) / 2, 0)) { words });
    }

    public void Show(Question question)
    {
        Picture? about = QuestionTopic.Of(question, ThemeBook.Now.Things);
        topic.Picture = about is null ? null : Material.Chalk.Of(Ui.Centred(about, Drawing));
        mark.Position = about is null ? new Vector2((Drawing - Wide) / 2, 0) : new Vector2(Drawing - Wide / 2 - 8, 76);
        mark.Scale = new Vector2(about is null ? 1 : 0.62f);
        words.Style = words.Style with { Width = Words, Height = 236 };
        words.Text = question.Ask.Now;
        Scale = Vector2.Zero;
        this.ScaleTo(1, 0.25f, Ease.OutBack);
    }
}
