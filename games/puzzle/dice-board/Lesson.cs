/*
 * Builds the pages that explain a mountain, each a small scene in which a guided hand shows one
 * example. Build picks the pages by level: two for the first, and one comparison of dots for each
 * of the others. The pages take their numbers from three fixed rolls, and their Play methods first
 * put moved things back to the start, so that a run doesn't depend on how the one before it ended.
 */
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

    /// <summary>Each with one more dot than the one before it: so many steps.</summary>
    static readonly Picture[] stones = [.. Enumerable.Range(0, 6).Select(count => Pen.Draw(pen =>
    {
        // The dots are centred on the stone: three of them lie at -13, 0 and 13, and a count of 0
        // leaves it bare.
        pen.Fill(Shape.Oval(0, 0, 42, 19), Milk, 4);
        for (int i = 0; i < count; i++) pen.Mark(Shape.Oval((i - (count - 1) / 2f) * 13, 0, 4.6f, 4), Olive);
    }))];

    public static SceneObject Build(int level, Action close)
    {
        // Made before its pages, because each page is given the turner.
        var turner = new PageTurner { AtEnd = close };
        // Any level from 2 on gets the page with three dice. In both comparisons the last argument
        // is what is taken away, and a 0 before it means that there is no second die to add.
        turner.m_panels = level switch
        {
            0 => [new TutorialPage(turner, Texts.Get("ask.1"), ThrowAndCount()), new TutorialPage(turner, Texts.Get("walk"), Walk())],
            1 => [new TutorialPage(turner, Texts.Get("ask.2"), Compare(second, Pictures.Dice[1][second.Smaller - 1], second.Larger, 0, second.Smaller))],
            _ => [new TutorialPage(turner, Texts.Get("ask.3"), Compare(third, Pictures.Dice[2][third.Third - 1], third.Larger, third.Smaller, third.Third))],
        };
        return new("Objective") { turner, turner.m_panels };
    }

    /// <summary>The lever throws two dice, and each gets its number.</summary>
    static SceneObject ThrowAndCount()
    {
        const float Size = 0.92f, DiceAt = 70, NumbersAt = -20, HandSize = 0.78f;      // all of the hand is seen below them
        SceneObject arm = new("Arm") { new Prop(Pictures.Lever) }, lever = new("Lever", at: (-292, -34), scale: 1.18f) { arm, new Prop(Pictures.LeverBox) };
        // Dice pictures are found by value - 1, since a die starts at one dot, but number pictures
        // by the value itself. The dice stand at -110 and 168, and slots and numbers are placed
        // from them.
        SceneObject[] dice = [.. new[] { first.Larger, first.Smaller }.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], at: (-110 + i * 278, DiceAt), scale: Size))],
            slots = [.. dice.Select((die, i) => new Prop(Pictures.Slots[i], at: (die.X + 104 * Size, DiceAt), scale: Size))],
            numbers = [.. new[] { first.Larger, first.Smaller }.Select((value, i) => new Prop(Pictures.Numbers[value], at: (dice[i].X + 30, NumbersAt), scale: Size))];
        // Kept before the hand moves anything, so that Play can lay the numbers back.
        Vector2[] homes = [.. numbers.Select(number => number.Position)];
        return TutorialPage.Window(new Prop(sky), new Prop(rock), lever, new SceneObject("Slots") { slots }, new SceneObject("Dice") { dice }, new SceneObject("Numbers") { numbers }, new GuidedHand(Play) { Scale = new Vector2(HandSize) });

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            foreach (SceneObject die in dice) die.Active = false;
            for (int i = 0; i < numbers.Length; i++) numbers[i].Position = homes[i];
            // What is passed along happens at the tap itself: the lever tips over, and the dice
            // that were hidden above appear.
            yield return hand.Tap(lever, () =>
            {
                arm.Scale = new Vector2(1, -1);
                foreach (SceneObject die in dice) die.Active = true;
            });
            arm.Scale = Vector2.One;
            // One drag has to end before the next begins, so the numbers are laid in the order of
            // the dice.
            for (int i = 0; i < numbers.Length; i++) yield return hand.Drag(numbers[i], slots[i], 0.7f);
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>Both together: so many stones Kiro goes on.</summary>
    static SceneObject Walk()
    {
        // Six stones lie from -290 to 290, 116 apart. The one at index n bears n dots, so the
        // result shown here can't be more than 5 without Kiro leaving the path.
        const float SumAt = 64, PathAt = -102, StoneApart = 116, FirstStone = -290;
        var view = new FigureView(Cast.Kiro) { Also = Strides.All };
        SceneObject kiro = new("Kiro", scale: 0.62f) { view, new Strides(view) }, slot = new Prop(Pictures.ResultSlot, at: (180, SumAt)), number = new Prop(Pictures.Numbers[first.Result], scale: 1.05f);
        return TutorialPage.Window(new Prop(sky), new Prop(rock), new SceneObject("Path") { stones.Select((stone, i) => new Prop(stone, at: (FirstStone + i * StoneApart, PathAt))) },
            new SceneObject("Sum")
            {
                new Prop(Pictures.Numbers[first.Larger], at: (-130, SumAt)), new Prop(Pictures.Plus, at: (-54, SumAt)), new Prop(Pictures.Numbers[first.Smaller], at: (22, SumAt)), new Prop(Pictures.EqualTo, at: (102, SumAt)), slot,
            },
            kiro, number, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            // Kiro and the number are built without a place; they get it here, at the start of a
            // run.
            kiro.Position = new Vector2(FirstStone, PathAt);
            number.Position = new Vector2(310, SumAt - 20);
            yield return hand.Drag(number, slot, 0.7f);
            // For the result 3 he goes from -290 over -174 and -58 to 58, where the stone bears
            // three dots.
            for (int step = 1; step <= first.Result; step++)
            {
                yield return kiro.SlideTo(new Vector2(FirstStone + step * StoneApart, PathAt), 0.5f, Ease.Linear).InRealTime();
                yield return Wait.RealSeconds(0.15f);
            }
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>Dot lies below dot; what has none below it is left, and counts.</summary>
    static SceneObject Compare(Roll roll, Picture taken, int one, int other, int less)
    {
        // The upper row has one + other dots, and the first "less" of them get a partner below;
        // what is left must equal the roll's result. For 5 and 3 that leaves 2, for 3 + 2 and 1 it
        // leaves 4. "less" may not exceed the upper row, or dots to be taken away would be
        // missing.
        const float Above = 62, Below = -62, DieSize = 0.92f;
        // With a second upper die everything starts further right, because the first die needs
        // room to its left.
        float left = other > 0 ? -204 : -250, dots = left + 84;
        SceneObject slot = new Prop(Pictures.ResultSlot, at: (248, Above), scale: 1.15f), number = new Prop(Pictures.Numbers[roll.Result], scale: 1.1f);
        var counted = new SceneObject("Dots");
        for (int i = 0; i < one + other; i++)
        {
            // The pairs fill the columns from the left, so the dots left over stand together at
            // the right end.
            bool isLeft = i >= less;
            if (!isLeft) counted.Add(new Prop(pair, at: (dots + i * Between, 0)));
            // The upper dots keep the colour of their die: for 3 + 2 columns 0 to 2 take the first
            // colour, 3 and 4 the second. A ring marks those that count.
            counted.Add(new Prop(isLeft ? ringed[i < one ? 0 : 1] : Dot(i < one ? 0 : 1), at: (dots + i * Between, Above)));
            // What is taken away has the colour of the last die: the third if two are added above,
            // otherwise the second.
            if (!isLeft) counted.Add(new Prop(Dot(other > 0 ? 2 : 1), at: (dots + i * Between, Below)));
        }
        var dice = new SceneObject("Dice") { new Prop(Pictures.Dice[0][one - 1], at: (other > 0 ? left - 112 : left, Above), scale: DieSize), new Prop(taken, at: (left, Below), scale: DieSize), new Prop(Pictures.Minus, at: (left, 0), scale: 0.8f) };
        if (other > 0) dice.Add(new Prop(Pictures.Dice[1][other - 1], at: (left, Above), scale: DieSize));
        return TutorialPage.Window(new Prop(sky), counted, dice, new Prop(Pictures.EqualTo, at: (166, Above)), slot, number, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            // The number waits straight below its slot, in the lower row, and the pause leaves
            // time to look at the dots first.
            number.Position = new Vector2(248, Below);
            yield return Wait.RealSeconds(Admired);
            yield return hand.Drag(number, slot, 0.7f);
            yield return Wait.RealSeconds(Admired);
        }
    }

    /// <summary>
    /// Both lists follow the order of the dice colours, so a die's index finds its dot in either.
    /// In the ringed ones the wider disc is filled first and the dot over it, which leaves a rim of
    /// 11.
    /// </summary>
    static readonly Picture[] plain = [.. Pictures.Colours.Select(colour => Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 18, 18), colour, 4)))],
        ringed = [.. Pictures.Colours.Select(colour => Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 29, 29), Sun, 4);
            pen.Fill(Shape.Oval(0, 0, 18, 18), colour, 4);
        }))];

    /// <summary>
    /// The line runs from -44 to 44, and the dots at 62 and -62 have a radius of 18, so it just
    /// reaches their edges.
    /// </summary>
    static readonly Picture pair = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M0 -44V44"), Clear(Cocoa, 0.4f), 6));

    static Picture Dot(int die) => plain[die];
}
