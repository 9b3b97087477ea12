namespace Kelmo;

/// <summary>
/// A question without words, as large as people and trees: what it speaks of stands there, and beside it a field with a question
/// mark waits. The chosen answer jumps into it, and out again for another one. When it is judged the right one comes, whoever was chosen.
/// <code>
/// var pair = new AskedPair(at: (15, 110), size: 250);
/// pair.Ask(question);                                   // then Choose(answer, from), and at last Judge(right, from, isRight)
/// </code>
/// </summary>
/// <param name="size">Of each of the two; a question that speaks of nothing that can be drawn has the field alone.</param>
public sealed class AskedPair : SceneObject
{
    const float Flight = 0.45f, Inside = 0.76f;

    readonly float size;
    readonly Picture open, right;
    readonly Template stars = Bursts.Stars();
    readonly Image topic = new(), field = new();
    readonly SceneObject about, gap, mark;
    SceneObject? answer;

    public AskedPair(Place at, float size) : base("Pair", at)
    {
        this.size = size;
        (open, right) = (Field(size, Clear(Milk, 0.72f), Sun), Field(size, Clear(Milk, 0.9f), Olive));
        Picture shadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, size * 0.42f, size * 0.07f), Clear(Plum, 0.2f))),
            question = Pen.Draw(pen => new TextBlock("?", new TextStyle(size * 0.62f, Apricot, Weight.Bold)).Draw(pen.Canvas, 0, 0));
        Add(about = new SceneObject("About") { new Prop(shadow, at: (0, -size * 0.48f)), new SceneObject("Thing") { topic } });
        Add(gap = new SceneObject("Gap") { field });
        gap.Add(mark = new SceneObject("Mark") { new Sway(5, 1.6f), new Image(question) });
    }

    /// <summary>It stands there, and not only the field.</summary>
    public bool HasTopic => topic.Picture is not null;

    /// <summary>Lies in the field now.</summary>
    public Answer? Shown { get; private set; }

    public void Ask(Question question)
    {
        Empty();
        topic.Picture = QuestionTopic.Of(question, ThemeBook.Now.Things) is Picture drawn ? Ui.Centred(drawn, size) : null;
        if (topic.Picture is Picture standing) topic.Object.Y = standing.Bounds.Bottom - size / 2;         // on its shadow, also what is low and wide
        float aside = HasTopic ? size * 0.72f : 0;
        about.Active = HasTopic;
        (about.X, gap.X) = (-aside, aside);
        field.Picture = open;
        mark.Active = true;
        Scale = Vector2.Zero;
        this.ScaleTo(1, 0.3f, Ease.OutBack);
    }

    /// <summary>Somebody thinks that it is this one.</summary>
    /// <param name="from">Its card.</param>
    public void Choose(Answer chosen, Vector2 from)
    {
        if (chosen == Shown) return;
        Empty();
        this.StopTweens();                                            // a quick finger has chosen while it was still growing
        Scale = Vector2.One;
        mark.Active = false;
        Shown = chosen;
        var jumper = new SceneObject("Jumper")
        {
            chosen.Picture is Picture picture
                ? new Image(Ui.Centred(picture, size * Inside))
                : new Label(chosen.Text.Now, new TextStyle(size * 0.26f, Cocoa, Weight.Bold) { Width = size * 0.86f, Height = size * 0.6f }),
        };
        gap.Add(answer = new SceneObject("Answer", scale: 0.5f) { jumper });
        answer.WorldPosition = from;
        answer.ScaleTo(1, Flight);
        answer.SlideTo(Vector2.Zero, Flight, Ease.InOutQuad);         // within the field, which hops already if it is judged meanwhile
        jumper.Hop(65, Flight);
    }

    /// <summary>What belongs there stays there, and a right choice makes both jump.</summary>
    public void Judge(Answer solution, Vector2 from, bool isRight)
    {
        Choose(solution, from);
        field.Picture = right;
        if (!isRight) return;
        stars.Copy(this, gap.Position);
        about.Hop(size * 0.16f, 0.6f);
        gap.Hop(size * 0.16f, 0.6f);
    }

    void Empty()
    {
        answer?.Destroy();
        (answer, Shown) = (null, null);
    }

    static Picture Field(float size, SKColor inside, SKColor rim) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 4, size * 0.54f, size * 0.54f), Clear(Plum, 0.16f));
        pen.Mark(Shape.Oval(0, 0, size * 0.5f, size * 0.5f), inside);
        pen.Stroke(Shape.Oval(0, 0, size * 0.5f, size * 0.5f), rim, size * 0.045f);
    });
}
