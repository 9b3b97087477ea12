namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The way from a plank to the next, when no shark will be there meanwhile, and a hand that shows it to who rests.</summary>
static class NextJump
{
    const float Inside = 0.2f * Wreck.Unit, Room = 0.3f * Wreck.Unit;

    /// <summary>So near the edge he jumps across, and so far beside the middle of the way he still comes down dry.</summary>
    const float Soon = 0.6f * Wreck.Unit, Aside = 0.35f * Wreck.Unit;

    const float Stay = 3, Leap = 1.6f, Late = 0.8f, Rests = 2;

    /// <summary>The stick is pushed so far, and less where the water is near.</summary>
    const float Push = 55, Nudge = 28;

    /// <summary>Reached closely enough.</summary>
    public const float Close = 0.14f * Wreck.Unit;

    static readonly Area beach = Area.Of(new Vector2(2, 8) * Wreck.Unit, Wreck.At(Wreck.Shore + 1, 1));

    /// <summary>Where to jump off, and in which direction.</summary>
    public static (Vector2 From, Vector2 Way) OffFrom(NP2_TabuaBehaviour plank)
    {
        Area here = plank.Board, next = After(plank)?.Board ?? beach;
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

    /// <summary>No shark will meet him in the gap or on the next plank.</summary>
    /// <param name="late">Seconds until he jumps.</param>
    public static bool IsSafe(NP2_TabuaBehaviour here, float late)
    {
        NP2_GameManager game = NP2_GameManager.instance;
        NP2_TabuaBehaviour? next = After(here);
        var (from, way) = OffFrom(here);
        Vector2 gap = from + way * 0.6f * Wreck.Unit;
        if (game.npcSharks.Any(shark => shark.Ahead(Leap + late).Any(place => Vector2.Distance(place, gap) < 2 * NP2_SharkNPC.Reach))) return false;
        if (next is null) return true;
        return !IsThreatened(next, Stay + 2 * late) || (IsThreatened(here, 1.5f + late) && !IsThreatened(next, Leap + late));
    }

    /// <summary>
    /// A hand pushes the stick if the child waits, and at the edge it is on the jump button: on the first plank at once, also while he
    /// still walks.
    /// </summary>
    public static SceneObject Help(NP2_PlayerBehaviour paul)
    {
        float idle = 0;
        var press = new SceneObject("Press", active: false) { new PointingHand(default(Vector2)) { Moving = () => [paul.jumpButton.Object.Position] } };
        return new SceneObject("Help", order: 5)
        {
            new IdleHelp(() => Steer(paul), patience: Rests) { Runs = () => IsOnPlank(paul) && !IsAtEdge(paul) },
            press, new EachFrame(() =>
            {
                idle = Input.AnythingHeld ? 0 : idle + Time.Delta;
                press.Active = IsOnPlank(paul) && IsAtEdge(paul) && (paul.boardImIn == NP2_GameManager.instance.AllPlanks[0] || (idle > Rests && IsSafe(paul.boardImIn!, Late)));
            }),
        };
    }

    static bool IsOnPlank(NP2_PlayerBehaviour paul) => paul.IsFree && paul.boardImIn is not null;

    /// <summary>A jump that begins now leads to the next plank.</summary>
    static bool IsAtEdge(NP2_PlayerBehaviour paul)
    {
        var (along, across, way) = Left(paul);
        return along < Soon && across.Length() < Aside && Vector2.Dot(Vector2.Normalize(paul.sideToMove), way) > 0.97f;
    }

    /// <summary>So far it is to where he jumps off: towards the next plank, and beside that way.</summary>
    static (float Along, Vector2 Across, Vector2 Way) Left(NP2_PlayerBehaviour paul)
    {
        var (from, way) = OffFrom(paul.boardImIn!);
        Vector2 off = from - paul.Object.Position;
        float along = Vector2.Dot(off, way);
        return (along, off - along * way, way);
    }

    /// <summary>First into line with the next plank, then to the edge.</summary>
    static PointingHand Steer(NP2_PlayerBehaviour paul)
    {
        var (along, across, way) = Left(paul);
        Vector2 stick = paul.joystick.Object.Position, to = across.Length() < Aside ? way * (along > Soon ? Push : Nudge) : Vector2.Normalize(across) * Push;
        return new PointingHand(stick, stick + to) { Drags = true };
    }

    static bool IsThreatened(NP2_TabuaBehaviour plank, float seconds)
    {
        NP2_GameManager game = NP2_GameManager.instance;
        Area board = Area.Of(plank.Size + new Vector2(2 * Room), plank.Middle);
        return plank.shaking || game.biter.Prey == plank || game.mainShark.Ahead(seconds).Any(board.Contains);
    }
}
