/*
 * Checks how touches and keys become steering, and how a hint and an early press behave over time.
 * Each test builds its controls in the active scene, feeds raw input to the bench's world and
 * steps frames before it reads the result. Where a panel matters, it lies on a second canvas and
 * starts inactive, so that the same controls are seen with and without it.
 */
using Art;

namespace Kelmo.Tests.Kit;

public sealed class SteeringTests : IDisposable
{
    readonly Engine.Bench bench = new();

    [Fact]
    public void A_thumb_slides_over_the_arrows_and_the_newer_of_two_keys_counts()
    {
        var cross = new SteerCross();
        Scenes.Active.Add(new SceneObject("Cross") { cross });
        bench.Frames(1);
        InputState input = bench.World.Input;
        // The frame between the act and the reading gives the cross its turn to work out the new
        // way.
        Vector2 After(Action act)
        {
            act();
            bench.Frames(1);
            return cross.Way;
        }
        Assert.Equal(new Vector2(1, 0), After(() => input.PointerDown(new(80, 20))));
        Assert.Equal(new Vector2(0, 1), After(() => input.PointerMove(new(30, 85))));
        Assert.Equal(new Vector2(-1, 0), After(() => input.PointerMove(new(-700, 50))));             // also far outside
        // So near the middle no arrow is meant: the way falls back to zero although the thumb is
        // still down.
        Assert.Equal(default, After(() => input.PointerMove(new(5, -9))));
        Assert.Equal(default, After(() => input.PointerUp(new(80, 0))));
        Assert.Equal(new Vector2(1, 0), After(() => input.KeyDown(Key.Right)));
        Assert.Equal(new Vector2(0, 1), After(() => input.KeyDown(Key.Up)));
        Assert.Equal(new Vector2(0, 1), After(() => { }));
        // Right has been down all along, so letting go of Up brings it back; the newer key only
        // covers the older one.
        Assert.Equal(new Vector2(1, 0), After(() => input.KeyUp(Key.Up)));
    }

    /// <summary>With a mouse, too. What was pressed for something else holds no arrow.</summary>
    [Theory]
    [InlineData(-100, 100, 1)]
    [InlineData(-100, 0, -1)]                                         // between the two
    [InlineData(300, 100, 0)]
    public void A_thumb_slides_from_one_held_button_to_the_next(float from, float to, int expected)
    {
        HeldButton left = new("Left", (-100, 0), Icon.Left, () => { }, Key.Left), right = new("Right", (100, 0), Icon.Right, () => { }, Key.Right);
        Scenes.Active.Add(left, right, new SceneObject("Help", at: (300, 0)) { new RoundButton(Icon.Help, Pal.Plum, () => { }) });
        bench.Frames(1);
        bench.World.Input.PointerDown(new(from, 0));
        bench.Frames(1);
        bench.World.Input.PointerMove(new(to, 0));
        bench.Frames(1);
        // 1 stands for right, -1 for left and 0 for neither. The slide from 300 gives 0 because
        // its press began on the Help button, even though it ends on the right one.
        Assert.Equal(expected, (right.IsHeld ? 1 : 0) - (left.IsHeld ? 1 : 0));
        bench.World.Input.PointerUp(new(to, 0));
        bench.Frames(1);
        Assert.False(left.IsHeld || right.IsHeld);
    }

    /// <summary>Whoever holds an arrow when the game ends doesn't steer on behind the panel.</summary>
    [Fact]
    public void A_panel_takes_the_arrows_out_of_the_hand()
    {
        float way = 0;
        var panel = new SceneObject("Panel", active: false) { new TapArea(2000, 2000) };
        Scenes.Active.Add(new Canvas { new Arrows(left: () => way--, right: () => way++) }, new Canvas { panel });
        bench.Frames(1);
        bench.World.Input.PointerDown(Scenes.Find<SteerCross>()!.Object.WorldPosition + SteerCross.ArrowAt(Vector2.UnitX));
        bench.Frames(10);
        // Each frame of holding adds one to the way, so ten frames give about ten; the range
        // leaves room for the frames in which the press is taken up.
        Assert.InRange(way, 8, 10);
        panel.Active = true;
        bench.Frames(2);
        // The count starts afresh after two frames with the panel up. The pointer is never lifted,
        // so a zero after ten more frames means that the panel itself ended the hold.
        way = 0;
        bench.Frames(10);
        Assert.Equal(0, way);
    }

    [Fact]
    public void The_hand_comes_to_who_presses_nothing_and_leaves_who_does()
    {
        bool helpsLeft = false;
        HeldButton left = new("Left", (-200, 0), Icon.Left, () => { }, Key.Left), right = new("Right", (200, 0), Icon.Right, () => { }, Key.Right);
        // The entries are asked in order: while the left one's condition is false the hand goes to
        // the right one, and it moves over as soon as left helps too.
        var hand = new PressHere(patience: 1) { { left, () => helpsLeft }, { right, () => true } };
        var panel = new SceneObject("Panel", active: false) { new TapArea(2000, 2000) };
        Scenes.Active.Add(new Canvas { left, right, new SceneObject("Help") { hand } }, new Canvas { panel });
        bench.Seconds(0.9f);
        Assert.Null(hand.Shown);
        bench.Seconds(0.2f);
        Assert.Equal(right, hand.Shown);
        helpsLeft = true;
        bench.Frames(6);
        Assert.Equal((left, new Vector2(-200, 0)), (hand.Shown, hand.Object.Children[0].WorldPosition));
        panel.Active = true;
        bench.Frames(6);
        Assert.Null(hand.Shown);
        panel.Active = false;
        // The patience of one second starts again once the panel has gone, hence the wait of 1.1
        // before the hand is back.
        bench.Seconds(1.1f);
        Assert.NotNull(hand.Shown);
        bench.World.Input.KeyDown(Key.Left);
        bench.Frames(2);
        Assert.Null(hand.Shown);
    }

    public void Dispose() => bench.Dispose();

    [Fact]
    public void A_press_that_comes_too_early_is_done_once_when_it_is_right_or_when_its_time_is_up()
    {
        bool isRight = false;
        float seconds = 1;
        int jumps = 0;
        var press = new EarlyPress(() => jumps++) { Until = () => isRight, For = () => seconds };
        Scenes.Active.Add(new SceneObject("Jump") { press });
        press.Press();
        bench.Seconds(0.5f);
        Assert.Equal((true, 0), (press.IsKept, jumps));
        isRight = true;
        bench.Seconds(1);
        Assert.Equal((false, 1), (press.IsKept, jumps));
        isRight = false;
        press.Press();
        // Until stays false this time, so the press is done because its one second has run out.
        bench.Seconds(1.1f);
        Assert.Equal(2, jumps);
        seconds = 0;
        // With no time to keep it, the press is done inside Press itself; no frame passes before
        // the count is read.
        press.Press();
        Assert.Equal(3, jumps);
    }
}
