using Art;
using Kelmo.Tests.Engine;

namespace Kelmo.Tests.Drawings;

public sealed class WaterTests
{
    [Fact]
    public void When_the_storm_ends_the_sea_becomes_a_mirror_and_boats_lie_level()
    {
        using var bench = new Bench();
        float storm = 1;
        var sea = new Water(() => storm);
        var boat = new Boat(Hull.Fishing, Cast.Peter);
        sea.Carry(boat, x: 100);
        sea.Mirror(boat, new Boat(Hull.Fishing, Cast.Peter));
        Scenes.Active.Add(sea);
        var heights = new List<float>();
        for (int i = 0; i < 100; i++)
        {
            bench.Frames(5);
            heights.Add(boat.Y);
        }
        Assert.InRange(heights.Max() - heights.Min(), 100, 300);
        Assert.Equal(0, sea.Child("Reflection")!.Alpha);
        storm = 0;
        bench.Seconds(4);
        Assert.Equal(0, boat.Angle);
        Assert.InRange(sea.Child("Reflection")!.Alpha, 0.1f, 1);
        for (int layer = 0; layer < Water.Layers; layer++) Assert.Equal(sea.HeightAt(-600, layer), sea.HeightAt(250, layer));
    }

    [Fact]
    public void Lanes_stay_low_while_the_waves_behind_them_are_high()
    {
        using var bench = new Bench();
        var sea = new Water(() => 1, lanes: [-120, -180, -260]);
        Scenes.Active.Add(sea);
        var heights = new List<float[]>();
        for (int i = 0; i < 100; i++)
        {
            bench.Frames(5);
            heights.Add([.. Enumerable.Range(1, 4).Select(layer => sea.HeightAt(0, layer))]);
        }
        float Heave(int row) => heights.Max(it => it[row]) - heights.Min(it => it[row]);
        Assert.InRange(Heave(0), 100, 250);
        for (int lane = 1; lane < 4; lane++) Assert.InRange(Heave(lane), 5, 40);
    }

    [Fact]
    public void A_lamp_goes_out_with_whoever_carried_it()
    {
        var kiro = new Person(Cast.Kiro);
        var dark = new Darkness(() => 0.9f);
        dark.Light(kiro, 200);
        Lamp other = dark.Light(new Person(Cast.Nuva), 200);
        using var bench = new Bench(kiro, dark);
        kiro.Destroy();
        bench.Frames(2);
        Assert.DoesNotContain(dark.Lamps, lamp => lamp != other);
        Assert.Empty(bench.World.Log.Errors);
    }
}
