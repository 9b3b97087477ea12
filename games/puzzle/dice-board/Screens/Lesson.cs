namespace Kelmo.Games.EliasEliseu2;

/// <summary>What is told before each climb: the lever throws the dice, each dot counts a stone, and Kiro walks as far; later some are taken away again.</summary>
static class Lesson
{
    const float Admired = 1.2f;

    static readonly Roll[] examples = [new(2, 1, 0, 3, AsksThird: false), new(5, 3, 0, 2, AsksThird: false), new(3, 2, 1, 4, AsksThird: false)];

    static readonly Picture ground = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Sky, Milk, 0.65f));
        pen.Mark(Shape.Round(20, -420, 52, -200, 42, 100, 54, 420, 40, 420, 160, -420, 160), Mix(Lilac, Rose, 0.35f));
    });

    static readonly Picture stone = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 39, 23), Milk)), flag = Pen.Draw(pen => pen.At(0, 0, 0.6f, () => Things.Flag(pen, Coral)));

    static readonly Picture[] dots = [.. Pictures.Colours.Select(colour => Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 15, 15), colour, 4)))];

    public static SceneObject Build(int level, Action close)
    {
        var turner = new PageTurner { AtEnd = close };
        turner.m_panels = [new TutorialPage(turner, Texts.Get($"ask.{level + 1}"), DotsAreSteps(level))];
        return new("Objective") { turner, turner.m_panels };
    }

    static SceneObject DotsAreSteps(int level)
    {
        const float DiceAt = 56, PathAt = -98, StoneApart = 112, DieSize = 0.84f;
        Roll roll = examples[level];
        var sum = new Sum(level);
        bool hasLever = level == 0;
        float begin = hasLever ? -176 : -290;
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer] };
        SceneObject kiro = new("Kiro", scale: 0.66f) { view, new Strides(view) }, arm = new("Arm") { new Prop(Pictures.Lever) }, ball = new("Ball", at: (0, 76)),
            lever = new("Lever", at: (-306, -36), scale: 1.18f, active: hasLever) { arm, new Prop(Pictures.LeverBox), ball }, dot = new("Dot") { new Image(dots[0]) };
        int[] values = roll.Answers[..sum.Dice];
        SceneObject[] dice = [.. values.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], at: (DieX(i), DiceAt), scale: DieSize))],
            signs = [.. Enumerable.Range(1, sum.Dice - 1).Select(i => new Prop(sum.SignBefore(i), at: ((DieX(i) + DieX(i - 1)) / 2, DiceAt)))],
            path = [.. Enumerable.Range(1, values.Take(level == 1 ? 1 : 2).Sum()).Select(i => new Prop(stone, at: Stone(i)))];
        return TutorialPage.Window(new Prop(ground), new Prop(flag, at: Stone(roll.Result) + new Vector2(34, 2)), new Prop(stone, at: Stone(0)), new SceneObject("Path") { path },
            lever, new SceneObject("Dice") { signs, dice }, dot, kiro, new GuidedHand(Play));

        Vector2 Stone(int i) => new(begin + i * StoneApart, PathAt);

        float DieX(int i) => (i - (sum.Dice - 1) / 2f) * 176 + (hasLever ? 20 : 0);

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            kiro.Position = Stone(0);
            foreach (SceneObject it in path) it.Get<Image>().Picture = stone;
            dot.Active = false;
            if (hasLever)
            {
                foreach (SceneObject thing in dice.Concat(signs)) thing.Active = false;
                yield return hand.Tap(ball, () =>
                {
                    arm.Scale = new Vector2(1, -1);
                    foreach (SceneObject thing in dice.Concat(signs)) thing.Active = true;
                });
                arm.Scale = Vector2.One;
            }
            hand.FadeTo(0, 0.1f).InRealTime();
            int[] counted = new int[values.Length];
            for (int die = 0; die < values.Length; die++)
                while (counted[die] < values[die])
                {
                    IReadOnlyList<Picture> before = sum.OnPath(counted);
                    counted[die]++;
                    IReadOnlyList<Picture> now = sum.OnPath(counted);
                    int changed = Enumerable.Range(0, now.Count).First(i => i >= before.Count || now[i] != before[i]);
                    (dot.Get<Image>().Picture, dot.Position, dot.Active) = (dots[die], dice[die].Position, true);
                    yield return dot.SlideTo(path[changed].Position, 0.35f, Ease.InOutSine).InRealTime();
                    path[changed].Get<Image>().Picture = now[changed];
                    dot.Active = false;
                }
            for (int i = 1; i <= roll.Result; i++) yield return kiro.SlideTo(Stone(i), 0.4f, Ease.Linear).InRealTime();
            view.Do(Gesture.Cheer);
            yield return Wait.RealSeconds(Admired);
            view.Do(Gesture.Idle);
        }
    }
}
