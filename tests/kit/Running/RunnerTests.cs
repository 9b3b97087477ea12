/*
 * Checks a runner's moving scenery and its hop by letting game time pass on a bench. Each test
 * puts objects into the active scene, changes captured variables that they read through callbacks,
 * and steps the bench before it looks. The checks need those steps, since they read what the
 * passing frames have made of a change.
 */
namespace Kelmo.Tests.Kit;

public sealed class RunnerTests : IDisposable
{
    readonly Engine.Bench bench = new();

    [Fact]
    public void What_comes_stays_behind_and_goes_when_it_is_out_of_sight()
    {
        bool plays = false;
        int came = 0;
        var things = new SceneObject("Things");
        Scenes.Active.Add(things, new SceneObject("Ride")
        {
            new Ride(() => plays ? 600 : 0) { Along = things },
            new SceneObject("Ahead", at: (800, -100))
            {
                new Oncoming(new Template(() => new SceneObject("Rock")))
                {
                    Along = things, First = 0, From = 1, To = 1, Runs = () => plays, Came = _ => came++,
                },
            },
        });
        bench.Seconds(3);
        Assert.Equal((0, 0f), (came, Camera.Position.X));
        plays = true;
        bench.Seconds(1.5f);
        // First = 0 and a gap of 1 give rocks at 0 and 1 second; 8 seconds later those at 2 to 9
        // make it ten.
        Assert.Equal(2, came);
        Assert.Equal(900, Camera.Position.X, 11f);
        Assert.Equal(800, things.Children[0].X, 11f);
        bench.Seconds(8);
        Assert.Equal(10, came);
        Assert.InRange(things.Children.Count, 3, 5);
    }

    [Fact]
    public void A_hop_has_no_second_one_in_the_air_and_lands_on_a_floor_that_heaves()
    {
        float floor = 0;
        int landings = 0;
        var leap = new Leap { Height = 100, Rise = 0.5f, Fall = 0.25f, Floor = () => floor, Landed = () => landings++ };
        Scenes.Active.Add(new SceneObject("Hero") { leap });
        bench.Frames(1);
        leap.Jump();
        bench.Seconds(0.5f);
        leap.Jump();
        Assert.Equal(100, leap.Object.Y, 2f);
        floor = 20;
        bench.Seconds(0.1f);
        Assert.InRange(leap.Object.Y, 95, 110);
        bench.Seconds(0.2f);
        // After 0.8 seconds the 0.5 up and 0.25 down are over; a second hop taken at the top would
        // still be in the air.
        Assert.Equal((20f, 1, false), (leap.Object.Y, landings, leap.IsUp));
    }

    public void Dispose() => bench.Dispose();
}
