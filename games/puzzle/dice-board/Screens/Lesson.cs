using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>What is told before each climb: at first how one plays, later only what is reckoned in another way.</summary>
static class Lesson
{
    const float Admired = 1.2f, Between = 56;

    /// <summary>Without what the child has to find out.</summary>
    static readonly Roll first = new(2, 1, 0, 3, AsksThird: false), second = new(5, 3, 0, 2, AsksThird: false), third = new(3, 2, 1, 4, AsksThird: false);

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Sky, Milk, 0.65f))),
        rock = Pen.Draw(pen => pen.Mark(Shape.Round(20, -420, 52, -200, 42, 100, 54, 420, 40, 420, 160, -420, 160), Mix(Lilac, Rose, 0.35f)));

    static readonly Picture stone = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 42, 19), Milk, 4)), flag = Pen.Draw(pen => pen.At(0, 0, 0.86f, () => Things.Flag(pen, Coral)));

    public static SceneObject Build(int level, Action close)
    {
        var turner = new PageTurner { AtEnd = close };
        turner.m_panels = level switch
        {
            0 => [new TutorialPage(turner, Texts.Get("ask.1"), DotsAreSteps()), new TutorialPage(turner, Texts.Get("lay"), Lay())],
            1 => [new TutorialPage(turner, Texts.Get("ask.2"), Compare(second, Pictures.Dice[1][second.Smaller - 1], second.Larger, 0, second.Smaller))],
            _ => [new TutorialPage(turner, Texts.Get("ask.3"), Compare(third, Pictures.Dice[2][third.Third - 1], third.Larger, third.Smaller, third.Third))],
        };
        return new("Objective") { turner, turner.m_panels };
    }

    /// <summary>The whole game without a number: the lever throws the dice, each dot falls on a stone, and Kiro walks as far, up to the flag.</summary>
    static SceneObject DotsAreSteps()
    {
        const float DiceAt = 60, PathAt = -98, StoneApart = 124, FirstStone = -180, Pip = 22;
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer] };
        SceneObject kiro = new("Kiro", scale: 0.66f) { view, new Strides(view) }, arm = new("Arm") { new Prop(Pictures.Lever) }, ball = new("Ball", at: (0, 76)),
            lever = new("Lever", at: (-306, -36), scale: 1.18f) { arm, new Prop(Pictures.LeverBox), ball };
        SceneObject[] dice = [.. new[] { first.Larger, first.Smaller }.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], at: (-40 + i * 130, DiceAt)))],
            dots = [.. new[] { 0, 0, 1 }.Select(die => new Prop(plain[die]))];
        Vector2[] pips = [dice[0].Position + new Vector2(-Pip, -Pip), dice[0].Position + new Vector2(Pip), dice[1].Position];
        return TutorialPage.Window(new Prop(sky), new Prop(rock), new Prop(flag, at: Stone(first.Result) + new Vector2(34, 2)), new SceneObject("Path") { Enumerable.Range(0, first.Result + 1).Select(i => new Prop(stone, at: Stone(i))) },
            lever, new SceneObject("Dice") { dice }, new SceneObject("Dots") { dots }, kiro, new GuidedHand(Play));

        static Vector2 Stone(int i) => new(FirstStone + i * StoneApart, PathAt);

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            kiro.Position = Stone(0);
            foreach (SceneObject thing in dice.Concat(dots)) thing.Active = false;
            yield return hand.Tap(ball, () =>
            {
                arm.Scale = new Vector2(1, -1);
                foreach (SceneObject die in dice) die.Active = true;
            });
            arm.Scale = Vector2.One;
            hand.FadeTo(0, 0.1f).InRealTime();
            for (int i = 0; i < dots.Length; i++)
            {
                dots[i].Position = pips[i];
                dots[i].Active = true;
                yield return dots[i].SlideTo(Stone(i + 1), 0.4f, Ease.InOutSine).InRealTime();
            }
            for (int i = 0; i < dots.Length; i++)
            {
                yield return kiro.SlideTo(Stone(i + 1), 0.5f, Ease.Linear).InRealTime();
                dots[i].Active = false;
                yield return Wait.RealSeconds(0.15f);
            }
            view.Do(Gesture.Cheer);
            yield return Wait.RealSeconds(Admired);
            view.Do(Gesture.Idle);
        }
    }

    /// <summary>The sum as it lies in the game: a number for each die, and one for all the steps.</summary>
    static SceneObject Lay()
    {
        const float Size = 0.94f, SumAt = 58, NumbersAt = -54;
        var sum = new Sum(0);
        SceneObject[] slots = [.. Enumerable.Range(0, 3).Select(i => new Prop(sum.SlotLook(i), at: (sum.SlotAt(i), 0)))],
            numbers = [.. first.Answers.Select((value, i) => new Prop(Pictures.Numbers[value], scale: Size))];
        return TutorialPage.Window(new Prop(sky), new Prop(rock),
            new SceneObject("Sum", at: (0, SumAt), scale: Size) { sum.Ground(), slots, new[] { first.Larger, first.Smaller }.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], at: (sum.DieAt(i), 0))) },
            new SceneObject("Numbers") { numbers }, new GuidedHand(Play) { Scale = new Vector2(0.78f) });      // all of the hand is seen below them

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            for (int i = 0; i < numbers.Length; i++) numbers[i].Position = new Vector2(sum.SlotAt(i) * Size, NumbersAt);
            for (int i = 0; i < numbers.Length; i++) yield return hand.Drag(numbers[i], slots[i], 0.6f);
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>Dot lies below dot; what has none below it is left, and counts.</summary>
    static SceneObject Compare(Roll roll, Picture taken, int one, int other, int less)
    {
        const float Above = 62, Below = -62, DieSize = 0.92f;
        float left = other > 0 ? -204 : -250, dots = left + 84;
        SceneObject slot = new Prop(Pictures.ResultSlot, at: (248, Above), scale: 1.15f), number = new Prop(Pictures.Numbers[roll.Result], scale: 1.1f);
        var counted = new SceneObject("Dots");
        for (int i = 0; i < one + other; i++)
        {
            bool isLeft = i >= less;
            if (!isLeft) counted.Add(new Prop(pair, at: (dots + i * Between, 0)));
            counted.Add(new Prop(isLeft ? ringed[i < one ? 0 : 1] : Dot(i < one ? 0 : 1), at: (dots + i * Between, Above)));
            if (!isLeft) counted.Add(new Prop(Dot(other > 0 ? 2 : 1), at: (dots + i * Between, Below)));
        }
        var dice = new SceneObject("Dice") { new Prop(Pictures.Dice[0][one - 1], at: (other > 0 ? left - 112 : left, Above), scale: DieSize), new Prop(taken, at: (left, Below), scale: DieSize), new Prop(Pictures.Minus, at: (left, 0), scale: 0.8f) };
        if (other > 0) dice.Add(new Prop(Pictures.Dice[1][other - 1], at: (left, Above), scale: DieSize));
        return TutorialPage.Window(new Prop(sky), counted, dice, new Prop(Pictures.EqualTo, at: (166, Above)), slot, number, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            number.Position = new Vector2(248, Below);
            yield return Wait.RealSeconds(Admired);
            yield return hand.Drag(number, slot, 0.7f);
            yield return Wait.RealSeconds(Admired);
        }
    }

    static readonly Picture[] plain = [.. Pictures.Colours.Select(colour => Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 18, 18), colour, 4)))],
        ringed = [.. Pictures.Colours.Select(colour => Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 29, 29), Sun, 4);
            pen.Fill(Shape.Oval(0, 0, 18, 18), colour, 4);
        }))];

    static readonly Picture pair = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M0 -44V44"), Clear(Cocoa, 0.4f), 6));

    static Picture Dot(int die) => plain[die];
}
