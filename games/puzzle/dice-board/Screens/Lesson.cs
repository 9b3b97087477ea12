namespace Kelmo.Games.EliasEliseu2;

/// <summary>What is told before each climb: the dots of the dice lie as stones before Kiro, and so far he walks.</summary>
sealed class Lesson
{
    const float DiceAt = 62, DieSize = 0.84f, ThingsApart = 158;

    static readonly Roll[] rolls = [new(3, 2, 0, 5, AsksThird: false), new(5, 2, 0, 3, AsksThird: false), new(3, 2, 1, 4, AsksThird: false)];

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Sky, Milk, 0.65f))),
        way = Pen.Draw(pen => pen.Mark(Shape.Box(-390, 46, 780, 100, 0), Mix(Lilac, Rose, 0.35f)));

    readonly Sum sum;
    readonly Roll roll;
    readonly FigureView view = new(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer] };
    readonly SceneObject kiro, arm = new("Arm") { new Prop(Pictures.Lever) }, ball = new("Ball", at: (0, 92));
    readonly SceneObject[] dice;

    Lesson(int level)
    {
        (sum, roll) = (new(level), rolls[level]);
        kiro = new("Kiro", scale: 0.6f) { view, new Strides(view) };
        dice = [.. Dots.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], scale: DieSize))];
    }

    int[] Dots => roll.Answers[..^1];

    public static SceneObject Of(int level, Action close) =>
        new("Objective") { new TutorialPage(Texts.Get($"tell.{level + 1}"), close, say: null, new Lesson(level).Window()) };

    SceneWindow Window() => TutorialPage.Window(new Prop(sky), new Prop(way), Stones(), sum.Level == 0 ? Throw() : Reckon(), kiro, new GuidedHand(Play));

    static Vector2 Stone(int i) => new(i * 110 - 310, -90);

    /// <summary>A golden hop to each one on which he steps.</summary>
    SceneObject Stones() => new("Stones")
    {
        sum.OnPath(Dots).Select((look, i) => new Prop(look, Stone(i + 1))),
        Enumerable.Range(0, roll.Result).Select(i => new Prop(Pictures.Hop, (Stone(i) + Stone(i + 1)) / 2)),
    };

    /// <summary>The lever throws the dice.</summary>
    SceneObject Throw() => Row([new("Lever", at: (0, -32), scale: 0.76f) { arm, new Prop(Pictures.LeverBox), ball }, .. dice], signs: [null, Pictures.Plus]);

    /// <summary>What is taken away, and what is left.</summary>
    SceneObject Reckon()
    {
        SceneObject result = new("Result", scale: DieSize) { new Prop(Pictures.ResultFrame), new Prop(Pictures.Numbers[roll.Result]) };
        return Row([.. dice, result], signs: [.. Enumerable.Range(1, sum.Dice).Select(sum.SignBefore)]);
    }

    static SceneObject Row(SceneObject[] things, Picture?[] signs)
    {
        var row = new SceneObject("Row", at: (-(things.Length - 1) * ThingsApart / 2, DiceAt));
        for (int i = 0; i < things.Length; i++)
        {
            things[i].X = i * ThingsApart;
            row.Add(things[i]);
            if (i > 0 && signs[i - 1] is Picture sign) row.Add(new Prop(sign, at: ((i - 0.5f) * ThingsApart, 0), scale: 0.9f));
        }
        return row;
    }

    IEnumerator<Wait> Play(GuidedHand hand)
    {
        kiro.Position = Stone(0);
        if (sum.Level == 0) yield return hand.Tap(ball, ThrowDice);
        hand.Alpha = 0;
        for (int i = 1; i <= roll.Result; i++) yield return kiro.SlideTo(Stone(i), 0.4f, Ease.Linear);
        view.Do(Gesture.Cheer);
        yield return Wait.Seconds(1.5f);
    }

    void ThrowDice()
    {
        arm.Scale = new Vector2(1, -1);
        arm.Later(0.5f, () => arm.Scale = Vector2.One);
        foreach (SceneObject die in dice) die.PunchScale(new Vector2(0.2f), 0.6f);
    }
}
