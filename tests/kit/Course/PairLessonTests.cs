/*
 * Checks when a PairLesson lets the child go on to the game: after eight seconds of watching, or
 * earlier once it has tapped a piece.
 */
namespace Kelmo.Tests.Kit;

public sealed class PairLessonTests
{
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(7.5f, false, false)]
    [InlineData(8.5f, false, true)]
    [InlineData(1, true, true)]
    public void The_child_may_begin_after_eight_seconds_or_once_it_taps(float seconds, bool taps, bool mayBegin)
    {
        using var bench = new Engine.Bench();
        SceneObject cow = new Prop(Art.Ui.Star), ox = new Prop(Art.Ui.Star, at: (200, 0));
        bool isBegun = false;
        // Joins nothing and ends after one frame, so the lesson can run without a real game's
        // animation.
        static IEnumerator<Wait> Join(SceneObject one, SceneObject other) { yield return Wait.Frame; }
        Scenes.Active.Add(new PairLesson("Two", () => isBegun = true, new SceneObject("Grid") { cow, ox }, (cow, ox)) { Prepare = () => { }, Join = Join });
        bench.Seconds(seconds);
        if (taps)
        {
            bench.World.Input.PointerDown(Camera.ToScreen(cow.WorldPosition));
            bench.Seconds(0.1f);
            bench.World.Input.PointerUp(Camera.ToScreen(cow.WorldPosition));
            Assert.True(cow.Y > 0);
            // The tapped case has lasted only 1.6 seconds by now, so the tap and not the time must
            // open the way for Enter.
            bench.Seconds(0.5f);
        }
        bench.World.Input.KeyDown(Key.Enter);
        bench.Frames(2);
        Assert.Equal(mayBegin, isBegun);
    }
}
