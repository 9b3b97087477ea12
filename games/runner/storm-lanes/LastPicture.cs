namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The lake lies still, with the stars in it. The boats float side by side, and Jesus has a hand on Kiro's shoulder.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Night);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0, horizon: -40, land, Daylight.Night);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.9f), Wind = () => 0 }, x: -340, layer: 3);
        var boat = new Boat(Hull.Rowing) { Scale = new(1.25f) };
        boat.Board(new SceneObject("Jesus and Kiro") { new Pair(Cast.Jesus, Cast.Kiro, Touch.HandOnShoulder).View() }, 0);
        sea.Carry(boat, x: 110, layer: 4);
        scene.Add(new Prop(land), sea);
    }
}
