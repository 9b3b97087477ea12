/*
 * Plays the river journey by itself, one gesture per call. Play does nothing unless an obstacle
 * waits, then goes through the kinds of obstacle in a fixed order and acts on the first one it
 * finds with something left to do.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Knows all six gestures, and lets the whale pass.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => RJ2_GameManager.HasErred;

    public void Play(IHand hand)
    {
        // The pattern also fails on null, so nothing is touched while there is no obstacle.
        if (RJ2_ObstacleController.Found is not { Waits: true }) return;
        if (Scenes.FindAll<RJ2_BreakBox>().FirstOrDefault(box => !box.IsBroken) is RJ2_BreakBox box) hand.Tap(box.Object);
        else if (Scenes.FindAll<RJ2_BreakRock>().FirstOrDefault(rock => rock.OnPoint && hand.CanTap(rock.Object)) is RJ2_BreakRock rock) hand.Tap(rock.Object);
        else if (Scenes.FindAll<RJ2_DragNDrop>().FirstOrDefault(stone => stone.moveAllowed) is RJ2_DragNDrop stone)
            hand.Drag(stone.Object, stone.Object.Get<DragPiece>().Goal!.Object);
        else if (Scenes.Find<RJ2_UpDown>()?.Next is SceneObject log) hand.Tap(log);
        else if (Scenes.Find<RJ2_HandCrank>() is RJ2_HandCrank crank)
        {
            // This check stands inside the branch, so while foam or whale is there the hand simply
            // waits and the boat is not tried.
            if (!crank.foam.Active && !crank.whale.Active) Turn(hand, crank.Object.WorldPosition);
        }
        else if (Scenes.Find<RJ2_Boat>() is { Way: not 0 } boat) hand.Press(boat.Way < 0 ? Key.Left : Key.Right, 0.2f);
    }

    /// <summary>Down on the right side of the wheel.</summary>
    static void Turn(IHand hand, Vector2 wheel) => hand.Drag(wheel + new Vector2(50, 100), wheel + new Vector2(90, -100), 0.4f);
}
