namespace Kelmo.Tests.Engine;

/// <summary>A touch screen tells of a thumb at its edge and of a palm as of any other finger.</summary>
public sealed class RestingHandTests
{
    static readonly Vector2 edge = new(-630, 0);

    [Theory]
    [InlineData(true, 1, 10, true)]
    [InlineData(true, 0.3f, 0, false)]                                // two fingers that come together
    [InlineData(true, 1, 30, false)]                                  // it has begun to do something
    [InlineData(false, 1, 0, false)]                                  // the right button of a mouse
    public void A_hand_that_lies_still_is_no_finger_until_it_moves(bool isOnGlass, float seconds, float moves, bool rests)
    {
        using var bench = new Bench();
        InputState input = bench.World.Input;
        input.PointerDown(edge, 0, isOnGlass);
        bench.Seconds(seconds);
        input.PointerDown(new(200, 0), 1, isOnGlass);
        bench.Frames(1);
        input.PointerMove(edge + new Vector2(moves, 0), 0);
        bench.Frames(1);
        Assert.Equal(rests ? [input.Pointers[1]] : [input.Pointers[0], input.Pointers[1]], Input.Touches);
        Assert.Equal(rests || moves > 0 ? 200 : edge.X, Input.Pointer.Position.X);
        input.PointerUp(new(200, 0), 1);
        bench.Frames(2);
        Assert.Equal(!rests, Input.AnythingHeld);
    }

    /// <summary>A drawing, a cannon, a wheel: they ask where the finger is.</summary>
    [Fact]
    public void Who_plays_beside_a_resting_hand_keeps_the_thing_when_that_is_lifted_or_put_down_again()
    {
        List<(TouchPhase, float)> seen = [];
        using var bench = new Bench(new SceneObject("Watcher") { new EachFrame(() => seen.Add((Input.Pointer.Phase, Input.Pointer.Position.X))) });
        InputState input = bench.World.Input;
        input.PointerDown(edge, isOnGlass: true);
        bench.Seconds(1);
        Assert.False(Input.AnythingHeld);                             // so the helping hand comes
        for (int stroke = 0; stroke < 2; stroke++)
        {
            seen.Clear();
            input.PointerDown(new(200, 0), 1, isOnGlass: true);
            bench.Frames(1);
            input.PointerUp(edge);
            bench.Frames(1);
            input.PointerDown(edge, isOnGlass: true);
            bench.Frames(1);
            Assert.True(Input.Pointer.IsDown);
            input.PointerUp(new(200, 0), 1);
            bench.Frames(2);
            Assert.False(Input.Pointer.IsDown);
            Assert.Equal([(TouchPhase.Began, 200), (TouchPhase.Resting, 200), (TouchPhase.Resting, 200), (TouchPhase.Ended, 200), (TouchPhase.Resting, 200)], seen);
        }
        input.PointerUp(edge);
        input.PointerMove(new(50, 0));                                // a mouse
        bench.Frames(2);
        Assert.Equal(50, Input.Pointer.Position.X);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_palm_that_is_lifted_taps_nothing(bool hasPlayedBeside, int expected)
    {
        int taps = 0;
        using var bench = new Bench(new SceneObject("Answer", at: edge) { new TapArea(100, 100), new Tap(() => taps++) });
        bench.World.Input.PointerDown(edge, isOnGlass: true);
        bench.Seconds(1);
        if (hasPlayedBeside) bench.World.Input.PointerDown(default, 1, isOnGlass: true);
        bench.Frames(1);
        bench.World.Input.PointerUp(edge);
        bench.Frames(1);
        Assert.Equal(expected, taps);
    }
}
