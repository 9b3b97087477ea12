namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Walks to the edge and jumps on, when no shark will be under the next plank meanwhile.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Turns = 0.05f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "NewGameplay" || Scenes.Find<NP2_PlayerBehaviour>() is not { IsFree: true, boardImIn: NP2_TabuaBehaviour here } paul) return;
        var (from, way) = NextJump.OffFrom(here);
        Vector2 off = from - paul.Object.Position;
        Vector2 leg = MathF.Abs(off.X) > NextJump.Close ? off with { Y = 0 } : MathF.Abs(off.Y) > NextJump.Close ? off with { X = 0 } : default;
        if (leg != default)
        {
            hand.Press(KeyOf(leg), leg.Length() / (NP2_PlayerBehaviour.speed * Wreck.Unit));
            return;
        }
        if (!NextJump.IsSafe(here, hand.Late)) return;
        if (Vector2.Dot(Vector2.Normalize(paul.sideToMove), way) < 0.99f) hand.Press(KeyOf(way), Turns);
        else hand.Press(Key.Space);
    }

    static Key KeyOf(Vector2 way) => way.X > 0 ? Key.Right : way.X < 0 ? Key.Left : way.Y > 0 ? Key.Up : Key.Down;
}
