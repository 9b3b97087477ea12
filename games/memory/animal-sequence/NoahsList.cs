namespace Kelmo.Games.VIdazera3;

/// <summary>A line for each animal of the order. While Noah calls, the lines are only ticked off; then they show whom the child has called.</summary>
sealed class NoahsList : SceneObject
{
    const float Apart = 60, Width = 150, Edge = 20;

    /// <summary>It hangs from its upper end and is rolled down as far as there are lines.</summary>
    static readonly Picture[] papers = [.. Enumerable.Range(0, Guest.All.Length + 1).Select(lines => Pen.Draw(pen =>
    {
        float height = lines * Apart + 2 * Edge;
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2, 0, Width, height, 10), Linen, 8);
        foreach (float end in new[] { 0, height }) pen.Fill(Shape.Box(-Width / 2 - 16, end - 13, Width + 32, 26, 13), Straw, 6);
    }))];

    static readonly Picture
        line = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 28, 28), Mix(Linen, Clay, 0.3f))),
        called = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 28, 28), Apricot);
            pen.At(0, 0, 0.5f, () => Icons.Draw(pen, Icon.Music, Cocoa, Clear(Milk, 0)));
        });

    readonly List<SceneObject> lines = [];
    readonly Image paper = new(papers[0]);
    int written;

    public NoahsList(Place at) : base("List", at)
    {
        Add(new SceneObject("Paper") { paper });
        Add(new SceneObject("Painted ahead") { papers.Select(paper => new Prop(paper, active: false)) });
    }

    public void Lay(int count)
    {
        foreach (SceneObject old in lines) old.Destroy();
        lines.Clear();
        written = 0;
        paper.Picture = papers[count];
        for (int i = 0; i < count; i++)
        {
            lines.Add(new SceneObject("Line", at: (0, -Edge - (i + 0.5f) * Apart)) { new Image(line) });
            Add(lines[i]);
        }
    }

    /// <summary>Somebody was called; who it was isn't written down.</summary>
    public void Count() => Next().Find<Image>()!.Picture = called;

    public void Write(Picture head, bool isRight)
    {
        SceneObject next = Next();
        next.Add(new Prop(head, scale: 58 / head.Bounds.Height, name: "Head"));
        next.Add(new Prop(isRight ? Ui.Right : Ui.Wrong, at: (44, -14), scale: 0.5f, name: "Mark"));
    }

    SceneObject Next()
    {
        SceneObject next = lines[written++];
        next.PunchScale(new Vector2(0.3f), 0.4f);
        return next;
    }
}
