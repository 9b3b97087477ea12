/*
 * Plays a worked example on the page that opens a level. The constructor picks the level's roll
 * and sum and makes the pieces, Window lays them out, and Play moves them. On level 0 the hand
 * pulls the lever and lays the cards for the dice and the result; on the others the finished sum
 * is there from the start. Then Kiro walks as many stones as the result says.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>What is told before each climb: the dots of the dice lie as stones before Kiro, and so far he walks.</summary>
sealed class Lesson
{
    const float DiceAt = 62, DieSize = 0.84f, ThingsApart = 158, CloseTogether = 122, CardsAt = -78, Small = 0.68f;

    /// <summary>Cards from 1 on.</summary>
    const int MostShown = 4;

    /// <summary>
    /// Dice first, then the result: 2 + 1 = 3, 5 - 2 = 3, 3 + 2 - 1 = 4. On level 0 each has to be
    /// from 1 to MostShown, for the hand lays a card for it.
    /// </summary>
    static readonly Roll[] rolls = [new(2, 1, 0, 3, AsksThird: false), new(5, 2, 0, 3, AsksThird: false), new(3, 2, 1, 4, AsksThird: false)];

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Sky, Milk, 0.3f), Mix(Sky, Milk, 0.65f))),
        way = Pen.Draw(pen => pen.Mark(Shape.Box(-390, 46, 780, 100, 0), Mix(Lilac, Rose, 0.35f)));

    readonly Sum sum;
    readonly Roll roll;
    readonly FigureView view = new(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer] };
    readonly SceneObject kiro, arm = new("Arm") { new Prop(Pictures.Lever) }, ball = new("Ball", at: (0, 92));
    readonly SceneObject[] dice, slots, cards;
    readonly SceneObject sumPlace = new Prop(Pictures.ResultFrame, scale: Small);
    readonly SceneObject stones;

    Lesson(int level)
    {
        (sum, roll) = (new(level), rolls[level]);
        kiro = new("Kiro", scale: 0.6f) { view, new Strides(view) };
        dice = [.. Dots.Select((value, i) => new Prop(Pictures.Dice[i][value - 1], scale: level == 0 ? Small : DieSize))];
        slots = [.. Dots.Select((_, i) => new Prop(Pictures.Slots[i], scale: Small))];
        cards = [.. Enumerable.Range(1, MostShown).Select(value => new Prop(Pictures.Numbers[value], CardPlace(value), Small))];
        stones = Stones();
    }

    /// <summary>
    /// The last answer is the result, which belongs to the golden frame and not to a die.
    /// </summary>
    int[] Dots => roll.Answers[..^1];

    public static SceneObject Of(int level, Action close) =>
        new("Objective") { new TutorialPage(Texts.Get($"tell.{level + 1}"), close, say: null, new Lesson(level).Window()) };

    SceneWindow Window() => TutorialPage.Window(
        new Prop(sky), new Prop(way), stones, sum.Level == 0 ? Throw() : Reckon(), kiro, new SceneObject("Cards", active: sum.Level == 0) { cards }, new GuidedHand(Play));

    static Vector2 CardPlace(int value) => new((value - (MostShown + 1) / 2f) * CloseTogether, CardsAt);

    /// <summary>
    /// Stone(0) is where Kiro starts; the stones he counts begin with Stone(1). At 110 apart the
    /// sixth, at 350, is the last that fits on the ground, which ends at 390.
    /// </summary>
    static Vector2 Stone(int i) => new(i * 110 - 310, -90);

    /// <summary>A golden hop to each one on which he steps.</summary>
    SceneObject Stones() => new("Stones")
    {
        sum.OnPath(Dots).Select((look, i) => new Prop(look, Stone(i + 1))),
        Enumerable.Range(0, roll.Result).Select(i => new Prop(Pictures.Hop, (Stone(i) + Stone(i + 1)) / 2)),
    };

    /// <summary>The lever throws the dice, beside each is a place for its number, and in the golden frame one for both together.</summary>
    SceneObject Throw()
    {
        SceneObject lever = new("Lever", at: (0, -32), scale: 0.76f) { arm, new Prop(Pictures.LeverBox), ball };
        // signs[i - 1] stands before things[i], and null leaves the gap empty: the plus comes
        // before the second die, the last sign before the frame.
        return Row([lever, dice[0], slots[0], dice[1], slots[1], sumPlace], signs: [null, null, Pictures.Plus, null, sum.SignBefore(Dots.Length)], CloseTogether);
    }

    /// <summary>What is taken away, and what is left.</summary>
    SceneObject Reckon()
    {
        SceneObject result = new("Result", scale: DieSize) { new Prop(Pictures.ResultFrame), new Prop(Pictures.Numbers[roll.Result]) };
        return Row([.. dice, result], signs: [.. Enumerable.Range(1, sum.Dice).Select(sum.SignBefore)]);
    }

    static SceneObject Row(SceneObject[] things, Picture?[] signs, float apart = ThingsApart)
    {
        var row = new SceneObject("Row", at: (-(things.Length - 1) * apart / 2, DiceAt));
        for (int i = 0; i < things.Length; i++)
        {
            things[i].X = i * apart;
            row.Add(things[i]);
            // Signs shrink with the gap: 0.9 at 158, about 0.7 at 122.
            if (i > 0 && signs[i - 1] is Picture sign) row.Add(new Prop(sign, at: ((i - 0.5f) * apart, 0), scale: apart / ThingsApart * 0.9f));
        }
        return row;
    }

    IEnumerator<Wait> Play(GuidedHand hand)
    {
        // Put back to the start, as LayOut(true) does with the cards, so that the play can run
        // again from its first step.
        kiro.Position = Stone(0);
        if (sum.Level == 0)
        {
            LayOut(true);
            yield return hand.Tap(ball, ThrowDice);
            for (int i = 0; i < Dots.Length; i++) yield return hand.Drag(cards[Dots[i] - 1], slots[i]);
            yield return hand.Drag(cards[roll.Result - 1], sumPlace);
            LayOut(false);
        }
        hand.Alpha = 0;
        // Linear, so he walks evenly and doesn't slow down at each stone.
        for (int i = 1; i <= roll.Result; i++) yield return kiro.SlideTo(Stone(i), 0.4f, Ease.Linear);
        view.Do(Gesture.Cheer);
        yield return Wait.Seconds(1.5f);
    }

    /// <summary>The cards lie where the stones will be; those that were laid stay beside their dice.</summary>
    void LayOut(bool isNew)
    {
        (stones.Active, kiro.Active) = (!isNew, !isNew);
        for (int i = 0; i < cards.Length; i++)
        {
            // Only at the start: afterwards the laid cards have to stay where the hand has put
            // them. With the answers 2, 1 and 3, card 4 alone vanishes then.
            if (isNew) cards[i].Position = CardPlace(i + 1);
            cards[i].Active = isNew || roll.Answers.Contains(i + 1);
        }
    }

    void ThrowDice()
    {
        // Mirrored about its pivot, so the ball points down; half a second later it is up again.
        arm.Scale = new Vector2(1, -1);
        arm.Later(0.5f, () => arm.Scale = Vector2.One);
        foreach (SceneObject die in dice) die.PunchScale(new Vector2(0.2f), 0.6f);
    }
}
