namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The way from a plank to the next, when no shark will be there meanwhile, and a hand that shows it to who rests.</summary>
static class NextJump
{
    const float Inside = 0.2f * Wreck.Unit, Room = 0.3f * Wreck.Unit;

    /// <summary>So far beside the middle of the way he still comes down dry; and so far he goes to look the other way.</summary>
    const float Aside = 0.25f * Wreck.Unit, Turning = 0.06f * Wreck.Unit;

    /// <summary>Seconds: a plank is free for so long, a jump takes so long, a small child needs so long until the next one, and so long nobody is disturbed.</summary>
    const float Stay = 3, Leap = 1.6f, Late = 2, Rests = 7;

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

    /// <summary>A hand pushes the stick into line with the next plank and to the edge, and is on the jump button there.</summary>
    public static SceneObject Help(NP2_PlayerBehaviour paul, SceneObject stick, SceneObject jump) =>
        new ShownWay(stick, () => IsOnPlank(paul) ? Left(paul) : default, Rests)
        {
            Walker = () => paul.Object, Act = (jump, () => IsOnPlank(paul) && Left(paul) == default && IsSafe(paul.boardImIn!, Late) && IsBiterAway(paul.boardImIn!)),
        };

    static bool IsOnPlank(NP2_PlayerBehaviour paul) => paul.IsFree && paul.boardImIn is not null;

    /// <summary>The step that is left until he can jump; the last one only turns him round.</summary>
    static Vector2 Left(NP2_PlayerBehaviour paul)
    {
        var (from, way) = OffFrom(paul.boardImIn!);
        Vector2 off = from - paul.Object.Position, along = way * Vector2.Dot(off, way), across = off - along;
        if (across.Length() > Aside) return across;
        if (Vector2.Dot(along, way) > Close) return along;
        return Vector2.Dot(Vector2.Normalize(paul.sideToMove), way) > 0.97f ? default : way * Turning;
    }

    /// <summary>It bites somewhere else just now: nobody knows where it will be next. Who can't stay here doesn't wait for that.</summary>
    static bool IsBiterAway(NP2_TabuaBehaviour here) =>
        here.myLetter == Wreck.Letters[0] || IsThreatened(here, 2 * Late) || (NP2_GameManager.instance.biter.Prey is NP2_TabuaBehaviour prey && prey != After(here));

    static bool IsThreatened(NP2_TabuaBehaviour plank, float seconds)
    {
        NP2_GameManager game = NP2_GameManager.instance;
        Area board = Area.Of(plank.Size + new Vector2(2 * Room), plank.Middle);
        return plank.shaking || game.biter.Prey == plank || game.mainShark.Ahead(seconds).Any(board.Contains);
    }
}
