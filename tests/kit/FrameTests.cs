/*
 * Checks two pieces that games share, a clock counted in frames and a piece dragged to its target,
 * in a bare world without a game. Open puts the objects into a scene of their own and loads it;
 * Frames then steps the world and fails on any logged error. Input is given between the steps, so
 * a drag is spread over several frames.
 */
using Kelmo.Games.Generics;

namespace Kelmo.Tests.Kit;

/// <summary>What many games are framed with.</summary>
public sealed class FrameTests : IDisposable
{
    readonly World world = new();

    /// <summary>A clock of 2:30 must not last 2:32.</summary>
    [Fact]
    public void A_clock_ticks_every_sixty_frames()
    {
        int ticks = 0;
        Open(new SceneObject("Clock") { new SecondClock(() => ticks++) });
        // 9000 frames at sixty to the second make 150 ticks; a tick that came one frame late each
        // time would already fall short.
        Frames(60 * 150);
        Assert.Equal(150, ticks);
    }

    [Theory]
    [InlineData(20, 0, true)]       // nearly there
    [InlineData(300, 0, false)]
    public void A_piece_stays_at_its_target_or_goes_home(float missedBy, float height, bool stays)
    {
        var target = new SceneObject("Manger", at: (200, 100));
        // Returning true accepts the drop. The callback itself lays the piece on the target's
        // place.
        var piece = new DragPiece { targets = [target], onDrop = (dropped, place) => { dropped.Object.WorldPosition = place.WorldPosition; return true; } };
        var thing = new SceneObject("Star", at: (-300, 0)) { piece, new Image(Art.Pen.Draw(Art.Things.Splash)) { Touchable = true } };
        Open(target, thing);
        world.Input.PointerDown(new(-300, 0));
        Frames(1);
        world.Input.PointerMove(new(0, 0));
        world.Input.PointerMove(new(200 + missedBy, 100 + height));
        Frames(1);
        world.Input.PointerUp(new(200 + missedBy, 100 + height));
        // Gives a refused piece a second to get home to (-300, 0).
        Frames(60);
        Assert.Equal(stays ? target.WorldPosition : new Vector2(-300, 0), thing.WorldPosition);
        Assert.Equal(stays, !piece.canClick);
    }

    void Open(params SceneObject[] objects)
    {
        world.Scenes.Shell.Add("Test", scene => scene.Add(objects));
        Scenes.Load("Test");
        Frames(1);
    }

    void Frames(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
        Assert.Empty(world.Log.Errors);
    }

    public void Dispose() => world.Dispose();
}
