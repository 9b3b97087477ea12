namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The lake lies still, with the stars in it. The boats float side by side, and Jesus has a hand on Kiro's shoulder.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Night);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0, horizon: -40, land, Daylight.Night);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Wind = () => 0 }, x: -300, layer: 2);
        var boat = new Boat(Hull.Rowing) { Scale = new(1.4f) };
        boat.Board(new SceneObject("Jesus and Kiro") { new Pair(Cast.Jesus, Cast.Kiro, Touch.HandOnShoulder).View() }, 0);
        sea.Carry(boat, x: 130, layer: 3);
        scene.Add(new Prop(land), sea);
    }
}
