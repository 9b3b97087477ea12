namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>The lake lies still, with the stars in it. The boats float side by side, and Jesus has a hand on Kiro's shoulder.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Night);

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0, horizon: -40, land, Daylight.Night);
        Boat friends = Friends(), kiros = KirosBoat();
        sea.Carry(friends, x: -370, layer: 3);
        sea.Carry(kiros, x: 110, layer: 4);
        sea.Mirror(friends, Friends());
        sea.Mirror(kiros, KirosBoat());
        scene.Add(new Prop(land), sea);
    }

    static Boat Friends() => new(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.82f), Wind = () => 0 };

    static Boat KirosBoat()
    {
        var boat = new Boat(Hull.Rowing) { Scale = new(1.25f) };
        boat.Board(new SceneObject("Jesus and Kiro") { new Pair(Cast.Jesus, Cast.Kiro, Touch.HandOnShoulder).View() }, 0);
        return boat;
    }
}
