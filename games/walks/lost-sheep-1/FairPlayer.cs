/*
 * Plays a stage through the hand: each call of Play looks at the state afresh and chooses one
 * action, first the way that Ravine knows, else a step away from a bear, else the box.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Pushes the box into its hole, and goes where the bell rings, far around the bears.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (!hand.CanTap("Cross") || OP1_GameManager.Found is not { GameRunning: true }) return;
        if (Scenes.Find<OP1_PlayerController>() is not { Object: SceneObject shepherd }) return;
        var ravine = hand.Find<Ravine>();
        if (ravine.Next(shepherd.Position) is Vector2 next) ravine.Ways.Walk(hand, shepherd, next);
        else if (ravine.AwayFromBear(shepherd.Position) is { Count: > 0 } away) Go(hand, Ways.Straight(shepherd.Position, away));
        else Scenes.Find<BoxYard>()!.Play(hand);
    }

    /// <summary>
    /// Expects a way along one axis, for with both set only x would choose the key. The key is held
    /// for distance divided by speed.
    /// </summary>
    static void Go(IHand hand, Vector2 way)
    {
        Key key = way.X != 0 ? way.X > 0 ? Key.Right : Key.Left : way.Y > 0 ? Key.Up : Key.Down;
        hand.Press(key, way.Length() / OP1_PlayerController.Speed);
    }
}
