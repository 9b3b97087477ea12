/*
 * Tests single parts of the map screen on a bench, without the program around them: the walker,
 * the order of the crowd and the back key. Each test puts a component on a scene object, feeds it
 * input or moves it, and steps frames before it checks.
 */
namespace Kelmo.Tests.App;

public sealed class MapPieceTests
{
    [Fact]
    public void He_walks_to_where_the_map_was_tapped_and_not_to_where_it_was_dragged()
    {
        var walker = new PointerNavigation { _speed = 100 };
        using var bench = new Engine.Bench(new SceneObject("Kiro") { walker });
        Point(new(80, 0), new(80, 0));
        bench.Seconds(2);
        Assert.InRange(walker.Object.X, 79, 80);
        Point(new(0, 0), new(200, 0));
        bench.Seconds(1);
        Assert.InRange(walker.Object.X, 79, 80);

        // Press, move and release get a frame each, so the walker sees them one after the other.
        // Equal places make a tap, different ones a drag.
        void Point(Vector2 from, Vector2 to)
        {
            bench.World.Input.PointerDown(from);
            bench.Frames(1);
            bench.World.Input.PointerMove(to);
            bench.Frames(1);
            bench.World.Input.PointerUp(to);
            bench.Frames(1);
        }
    }

    [Fact]
    public void Who_stands_lower_is_in_front()
    {
        SceneObject[] people = [.. new[] { 10, 70, 30 }.Select(height => new SceneObject($"{height}", at: (0, height)))];
        var crowd = new SceneObject("Crowd") { new SortingAxisCamera(), people };
        using var bench = new Engine.Bench(crowd);
        bench.Frames(1);
        // The highest comes first and the lowest last. With 10 raised to 50 the heights are 70, 50
        // and 30, so the first person moves to the middle.
        Assert.Equal(["70", "30", "10"], crowd.Children.Select(it => it.Name));
        people[0].Y = 50;
        bench.Frames(1);
        Assert.Equal(["70", "10", "30"], crowd.Children.Select(it => it.Name));
    }

    [Fact]
    public void The_back_key_counts_once_each_time_its_screen_is_shown()
    {
        int backs = 0;
        var key = new AndroidBackButton { OnBackButtonPressed = () => backs++ };
        using var bench = new Engine.Bench(new SceneObject("Screen") { key });
        for (int press = 0; press < 4; press++)
        {
            // Off and on again, from left to right, as when the screen is shown anew. Presses 0
            // and 2 count, 1 and 3 don't, which makes 2.
            if (press == 2) (key.Enabled, key.Enabled) = (false, true);
            bench.World.Input.KeyDown(Key.Escape);
            bench.Frames(1);
            bench.World.Input.KeyUp(Key.Escape);
            bench.Frames(1);
        }
        Assert.Equal(2, backs);
    }
}
