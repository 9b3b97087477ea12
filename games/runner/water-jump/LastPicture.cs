namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Jesus carries Kiro home over the water on his arm, and the sun looks over the edge.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Dawn);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0.12f, horizon: -40, land, Daylight.Dawn);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.6f), Wind = () => 0 }, x: -400, layer: 1);
        var both = new SceneObject("Jesus and Kiro", scale: 1.5f) { new Pair(Cast.Jesus, Cast.Kiro, Touch.OnTheArm).View() };
        sea.Carry(both, x: 270, layer: 3, draught: 4, width: 150);
        scene.Add(new Prop(land), sea);
    }
}
