namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The way from a plank to the next, and a hand that shows how to go it until the first jump is done.</summary>
static class FirstJump
{
    const float Inside = 0.2f * Wreck.Unit, Soon = 0.6f * Wreck.Unit;

    /// <summary>Reached closely enough.</summary>
    public const float Close = 0.14f * Wreck.Unit;

    /// <summary>Where to jump off, and in which direction.</summary>
    public static (Vector2 From, Vector2 Way) OffTo(NP2_TabuaBehaviour plank, Area next)
    {
        Area here = plank.Board;
        bool isAside = next.Least.X > here.Most.X || next.Most.X < here.Least.X;
        Vector2 least = Vector2.Max(here.Least, next.Least), most = Vector2.Min(here.Most, next.Most), middle = (least + most) / 2;
        return isAside
            ? next.Middle.X > here.Middle.X ? (new(here.Most.X - Inside, middle.Y), Vector2.UnitX) : (new(here.Least.X + Inside, middle.Y), -Vector2.UnitX)
            : next.Middle.Y > here.Middle.Y ? (new(middle.X, here.Most.Y - Inside), Vector2.UnitY) : (new(middle.X, here.Least.Y + Inside), -Vector2.UnitY);
    }

    /// <summary>The next plank on the way; none where the beach comes.</summary>
    public static NP2_TabuaBehaviour? After(NP2_TabuaBehaviour plank)
    {
        NP2_TabuaBehaviour[] way = [.. NP2_GameManager.instance.AllPlanks.Take(Wreck.Way.Length)];
        return way.ElementAtOrDefault(Array.IndexOf(way, plank) + 1);
    }

    /// <summary>A hand pushes the stick if the child waits. At the edge it is on the jump button at once, also while he still walks.</summary>
    public static SceneObject Help(NP2_PlayerBehaviour paul)
    {
        var press = new SceneObject("Press", active: false) { new PointingHand(default(Vector2)) { Moving = () => [paul.jumpButton.Object.Position] } };
        return new SceneObject("Help", order: 5)
        {
            new IdleHelp(() => Push(paul)) { Runs = () => IsNew(paul) && !IsAtEdge(paul) },
            press, new EachFrame(() => press.Active = IsNew(paul) && IsAtEdge(paul)),
        };
    }

    static bool IsNew(NP2_PlayerBehaviour paul) => paul.IsFree && paul.boardImIn == NP2_GameManager.instance.AllPlanks[0];

    static bool IsAtEdge(NP2_PlayerBehaviour paul) => Vector2.Distance(paul.Object.Position, OffTo(paul.boardImIn!, After(paul.boardImIn!)!.Board).From) < Soon;

    static PointingHand Push(NP2_PlayerBehaviour paul)
    {
        Vector2 stick = paul.joystick.Object.Position;
        return new PointingHand(stick, stick + OffTo(paul.boardImIn!, After(paul.boardImIn!)!.Board).Way * 55) { Drags = true };
    }
}
