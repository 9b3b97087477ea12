using Art;

namespace Kelmo.Benchmarks;

/// <summary>The most that the art kit asks of a processor: a storm at its height, with sea, rain, lightning and boats.</summary>
static class Storm
{
    public static void Build(Scene scene)
    {
        Picture land = Scenery.Galilee.In(Daylight.Storm);
        var sea = new Water(() => 1, horizon: -40, land, Daylight.Storm);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Jesus, Cast.Andrew), x: -150);
        sea.Carry(new Boat(Hull.Rowing, Cast.Kiro, Cast.Nuva), x: 300, layer: 4);
        scene.Add(new Prop(land), Weather.Lightning(() => 1), sea, Weather.Rain(() => 1));
    }
}
