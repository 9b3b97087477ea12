namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Jesus stands at the bow with a raised hand. The sail hangs still, the deck is level, and a gull has landed.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0, horizon: -20, Pictures.SunnySky);
        var ship = new Boat(Hull.Ship, Cast.Kiro, Cast.Peter) { Wind = () => 0 };
        ship.Board(new Person(Cast.Jesus, scale: 1.1f, gesture: Gesture.Welcome), 290);
        sea.Carry(ship, x: -60);
        scene.Add(new Prop(Pictures.SunnySky), sea);
    }
}
