/*
 * Checks what moves the view and what moves with it: following cameras, scenery that shifts and
 * repeats, and zooming with two fingers. The tests put these components into a Bench, let frames
 * pass and read the static Camera or the places of the pieces. The expected numbers rest on a view
 * of 1280 by 720 units, which is 640 to each side of the middle and 360 up and down.
 */
namespace Kelmo.Tests.Engine;

public sealed class CameraTests
{
    sealed class Runner : Component
    {
        /// <summary>
        /// Moves 6 units a physics step, while the test expects 5 a frame. The steps and the frames
        /// don't coincide, so a camera that copied the raw position would jerk.
        /// </summary>
        protected override void OnPhysicsStep() => Object.X += 6;
    }

    [Fact]
    public void The_camera_follows_evenly_and_stops_at_the_edge_of_the_world()
    {
        var hero = new SceneObject("Hero") { new Runner() };
        using var bench = new Bench(hero, new SceneObject("Camera") { new FollowCamera(hero) { Limits = Area.Of(new Vector2(4000, 720)) } });
        bench.Seconds(3);
        float before = Camera.Position.X;
        for (int i = 0; i < 30; i++)
        {
            bench.Frames(1);
            Assert.Equal(5, Camera.Position.X - before, 0.2f);
            before = Camera.Position.X;
        }
        // By now the hero is far beyond the last place the camera may take. The world ends at 2000
        // and half a view is 640, so the camera stops at 1360.
        bench.Seconds(5);
        Assert.Equal(new Vector2(2000 - 640, 0), Camera.Position);
    }

    [Fact]
    public void A_second_view_takes_over_softly_and_gives_back()
    {
        SceneObject hero = new("Hero"), goal = new("Goal", at: (1000, 200));
        var show = new FollowCamera(goal) { Priority = 1, HalfHeight = 180, Enabled = false };
        using var bench = new Bench(hero, goal, new SceneObject("Cameras") { new FollowCamera(hero) { HalfHeight = 360 }, show });
        show.Enabled = true;
        bench.Frames(5);
        // After five frames the view has left the hero but isn't yet halfway to the goal at 1000,
        // which rules out a jump.
        Assert.InRange(Camera.Position.X, 1, 500);
        bench.Seconds(3);
        Assert.Equal((new Vector2(1000, 200), 180f), (Vector2.Round(Camera.Position), MathF.Round(Camera.HalfHeight)));
        show.Enabled = false;
        bench.Seconds(3);
        Assert.Equal((Vector2.Zero, 360f), (Vector2.Round(Camera.Position), MathF.Round(Camera.HalfHeight)));
    }

    [Fact]
    public void Scenery_goes_along_with_the_camera_and_never_ends()
    {
        SceneObject[] pieces = [.. Enumerable.Range(0, 3).Select(i => new SceneObject("Piece", at: (i * 1000, 0)))];
        var hills = new SceneObject("Hills") { new Parallax(0.5f), new EndlessRow(1000), pieces };
        using var bench = new Bench(hills);
        for (int x = 0; x < 20_000; x += 700)
        {
            Camera.Position = new Vector2(x, 0);
            bench.Frames(1);
            Assert.Equal(x / 2, hills.X);
            // Places of the pieces as seen from the camera. Each is 1000 wide, so the outer two
            // must reach 500 beyond their middles and cover -640 to 640.
            float[] edges = [.. pieces.Select(p => p.WorldPosition.X - x).Order()];
            Assert.True(edges[0] - 500 <= -640 && edges[2] + 500 >= 640, string.Join(" ", edges));
        }
    }

    [Fact]
    public void Ground_runs_by_itself_without_a_gap()
    {
        SceneObject[] pieces = [.. Enumerable.Range(0, 3).Select(i => new SceneObject("Piece", at: (0, i * 720)))];
        using var bench = new Bench(new SceneObject("River") { new EndlessRow(height: 720) { Speed = -300 }, pieces });
        for (int i = 0; i < 20; i++)
        {
            bench.Seconds(1);
            float[] edges = [.. pieces.Select(p => p.Y).Order()];
            // A piece is as high as the view, 720. It is therefore covered when the lowest middle
            // is at or below 0 and the highest at or above it.
            Assert.True(edges[0] <= 0 && edges[2] >= 0, string.Join(" ", edges));
            Assert.Equal(720, edges[1] - edges[0], 0.1f);
        }
    }

    [Fact]
    public void Two_fingers_make_a_picture_larger_and_what_lies_under_them_stays()
    {
        var pinch = new PinchCamera(Area.Of(new Vector2(2560, 1440)), leastHalfHeight: 180, mostHalfHeight: 720);
        using var bench = new Bench(new SceneObject("Picture") { pinch });
        var input = bench.World.Input;
        input.PointerDown(new Vector2(100, 0));
        bench.Frames(1);
        // The finger goes 100 to the left, so the camera goes 100 to the right and the picture
        // stays under the finger.
        input.PointerMove(new Vector2(0, 0));
        bench.Frames(1);
        Assert.Equal((new Vector2(100, 0), true), (Camera.Position, pinch.IsMoving));
        input.PointerDown(new Vector2(200, 0), finger: 1);
        bench.Frames(1);
        Vector2 under = Camera.ToWorld(new Vector2(100, 0));
        // The fingers were 200 apart and are now 300, so half the height shrinks from 360 to 360 /
        // 1.5 = 240. Their middle stays at 100, where the same point of the world must still lie.
        input.PointerMove(new Vector2(-50, 0));
        input.PointerMove(new Vector2(250, 0), finger: 1);
        bench.Frames(1);
        Assert.Equal(240, Camera.HalfHeight, 0.1f);
        Assert.Equal(under, Vector2.Round(Camera.ToWorld(new Vector2(100, 0))));
        // This asks for far more than the largest view and is held at 720. The view is then as
        // large as the whole area, which leaves the camera no place but the middle.
        pinch.Zoom(0.01f);
        Assert.Equal((720f, Vector2.Zero), (Camera.HalfHeight, Camera.Position));
    }
}
