namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Walks to the edge and jumps on, when no shark will be under the next plank meanwhile.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Stay = 3, Leap = 1.6f, Room = 0.3f * Wreck.Unit, Turns = 0.05f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "NewGameplay" || Scenes.Find<NP2_PlayerBehaviour>() is not { IsFree: true, boardImIn: NP2_TabuaBehaviour here } paul) return;
        NP2_TabuaBehaviour? next = FirstJump.After(here);
        Area goal = next?.Board ?? Area.Of(new Vector2(2, 8) * Wreck.Unit, Wreck.At(Wreck.Shore + 1, 1));
        var (from, way) = FirstJump.OffTo(here, goal);
        Vector2 off = from - paul.Object.Position;
        Vector2 leg = MathF.Abs(off.X) > FirstJump.Close ? off with { Y = 0 } : MathF.Abs(off.Y) > FirstJump.Close ? off with { X = 0 } : default;
        if (leg != default)
        {
            hand.Press(KeyOf(leg), leg.Length() / (NP2_PlayerBehaviour.speed * Wreck.Unit));
            return;
        }
        if (!IsSafe(here, next, from + way * 0.6f * Wreck.Unit, hand.Late)) return;
        if (Vector2.Dot(Vector2.Normalize(paul.sideToMove), way) < 0.99f) hand.Press(KeyOf(way), Turns);
        else hand.Press(Key.Space);
    }

    static bool IsSafe(NP2_TabuaBehaviour here, NP2_TabuaBehaviour? next, Vector2 gap, float late)
    {
        NP2_GameManager game = NP2_GameManager.instance;
        if (game.npcSharks.Any(shark => shark.Ahead(Leap + late).Any(place => Vector2.Distance(place, gap) < 2 * NP2_SharkNPC.Reach))) return false;
        if (next is null) return true;
        return !IsThreatened(next, Stay + 2 * late) || (IsThreatened(here, 1.5f + late) && !IsThreatened(next, Leap + late));
    }

    static bool IsThreatened(NP2_TabuaBehaviour plank, float seconds)
    {
        NP2_GameManager game = NP2_GameManager.instance;
        Area board = Area.Of(plank.Size + new Vector2(2 * Room), plank.Middle);
        return plank.shaking || game.biter.Prey == plank || game.mainShark.Ahead(seconds).Any(board.Contains);
    }

    static Key KeyOf(Vector2 way) => way.X > 0 ? Key.Right : way.X < 0 ? Key.Left : way.Y > 0 ? Key.Up : Key.Down;
}
