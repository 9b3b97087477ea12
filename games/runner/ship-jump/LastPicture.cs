namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Jesus, or an angel on Paul's ship, stands at the bow with a raised hand. The sail hangs still, the deck is level, and a gull has landed.</summary>
static class LastPicture
{
    const int WeekOfPaul = 48;

    /// <summary>Who comes when the storm is over.</summary>
    public static Figure Comes => (int)AppController.SELECTED_WEEK == WeekOfPaul ? Cast.Angel : Cast.Jesus;

    public static void Build(Scene scene)
    {
        var sea = new Water(() => 0, horizon: 20, Pictures.SunnySky);
        var ship = new Boat(Hull.Ship, Cast.Kiro) { Wind = () => 0, Scale = new(0.9f) };
        ship.Crew[0].X = 20;
        ship.Board(new Person(Comes, scale: 1.35f, gesture: RaisedHand, facesLeft: false), 345);
        ship.Add(new SceneObject("Gull", at: (-440, 330), scale: 0.9f) { new AnimalView(Animals.Seagull) });
        sea.Carry(ship, x: -60, layer: 4);
        scene.Add(new Prop(Pictures.SunnySky), sea);
    }

    /// <summary>Be still!</summary>
    public static readonly Gesture RaisedHand = Gesture.Point with { PoseAt = (_, _) => Pose.Wave };
}
