namespace Kelmo.Games.Marnova;

/// <summary>The score along the foot of the board: a ring for each question, and in it a tick or a cross.</summary>
sealed class ChalkMarks : SceneObject
{
    const float Apart = 62;

    static readonly Picture ring = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 20, 19), Clear(Milk, 0.55f), 4)),
        tick = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M-14 0L-4 12L18 -18"), Mix(Olive, Milk, 0.6f), 8)),
        cross = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M-11 -11L11 11M11 -11L-11 11"), Mix(Coral, Milk, 0.5f), 8));

    int answered;

    public ChalkMarks(int questions) : base("Marks", at: (-236, 4)) =>
        Add([.. Enumerable.Range(0, questions).Select(i => new Prop(ring, at: ((i - (questions - 1) / 2f) * Apart, 0), name: "Mark"))]);

    public void Add(bool isRight) => Children[answered++].Add(new Prop(isRight ? tick : cross) { new PopIn() });
}
