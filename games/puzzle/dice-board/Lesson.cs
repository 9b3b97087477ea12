namespace Kelmo.Games.EliasEliseu2;

/// <summary>A hand throws the dice and works out a small sum, and Kiro walks as many stones.</summary>
sealed class Lesson
{
    const float Small = 0.7f, SumAt = 66, NumbersAt = -40, PathAt = -100, StoneApart = 66, FirstStone = -215, Admired = 1.2f;

    static readonly Roll[] rolls = [new(2, 1, 0, 3, false), new(5, 3, 0, 2, false), new(3, 2, 1, 4, false)];

    static readonly Picture stone = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 26, 12), Milk, 3)),
        rock = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Sky, Milk, 0.6f));
            pen.Mark(Shape.Round(20, -420, 62, -200, 52, 100, 64, 420, 50, 420, 160, -420, 160), Mix(Lilac, Rose, 0.35f));
        });

    readonly Roll roll;
    readonly SceneObject lever = new("Lever", at: (-322, -30), scale: 0.95f), kiro;
    readonly SceneObject[] dice, slots, numbers;
    readonly Vector2[] homes;
    readonly FigureView view = new(Cast.Kiro) { Also = Strides.All };

    Lesson(int level)
    {
        roll = rolls[level];
        var sum = new Sum(level);
        SceneObject arm = new("Arm") { new Prop(Pictures.Lever) };
        lever.Add([arm, new Prop(Pictures.LeverBox)]);
        int[] thrown = [roll.Larger, roll.Smaller, roll.Third];
        dice = [.. Enumerable.Range(0, sum.Dice).Select(i => new Prop(Pictures.Dice[i][thrown[i] - 1], at: (sum.DieAt(i), 0)))];
        slots = [.. Enumerable.Range(0, sum.Dice + 1).Select(i => new Prop(sum.SlotLook(i), at: (sum.SlotAt(i), 0)))];
        homes = [.. roll.Answers.Select((_, i) => new Vector2(344 - (roll.Answers.Length - 1 - i) * 64, NumbersAt))];
        numbers = [.. roll.Answers.Select((value, i) => new Prop(Pictures.Numbers[value], homes[i], Small))];
        kiro = new("Kiro", at: (FirstStone, PathAt), scale: 0.6f) { view, new Strides(view) };
        Stage = TutorialPage.Window(new Prop(rock),
            new SceneObject("Sum", at: (roll.Third == 0 ? 30 : 65, SumAt), scale: Small) { sum.Signs(), slots, dice },
            new SceneObject("Path") { Enumerable.Range(0, 6).Select(i => new Prop(stone, at: (FirstStone + i * StoneApart, PathAt))) },
            lever, kiro, new SceneObject("Numbers") { numbers }, new GuidedHand(Play));
    }

    SceneObject Stage { get; }

    /// <summary>The page, whose arrow begins the climb.</summary>
    public static SceneObject Build(int level, Action close) => new("Objective") { new TutorialPage(Texts.Get($"ask.{level + 1}"), close, say: null, new Lesson(level).Stage) };

    IEnumerator<Wait> Play(GuidedHand hand)
    {
        foreach (SceneObject die in dice) die.Active = false;
        for (int i = 0; i < numbers.Length; i++) numbers[i].Position = homes[i];
        kiro.Position = new Vector2(FirstStone, PathAt);
        yield return hand.Tap(lever, () =>
        {
            foreach (SceneObject die in dice) die.Active = true;
        });
        for (int i = 0; i < numbers.Length; i++) yield return hand.Drag(numbers[i], slots[i], 0.7f);
        yield return kiro.MoveTo(kiro.WorldPosition + new Vector2(roll.Result * StoneApart * kiro.Parent!.WorldScale, 0), roll.Result * 0.35f, Ease.Linear).InRealTime();
        yield return Wait.RealSeconds(Admired);
    }
}
