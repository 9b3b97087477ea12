/*
 * Does one act per call: a wrong thing goes home first, then the check is pressed if it can be,
 * and only otherwise does Drag bring a free thing to a box that wants its id.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Brings every thing to the box where it belongs.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => TRJ1_GameManager.HasErred;

    public void Play(IHand hand)
    {
        if (Scenes.Find<TRJ1_GameManager>() is not { IsPlaying: true, currentValidater: TRJ1_Validater task }) return;
        if (task.Wrong.FirstOrDefault(it => hand.CanTap(it.Object)) is TRJ1_DragNDrop wrong) wrong.Piece.TakeHome(hand);
        else if (hand.CanTap("Press")) hand.Tap("Press");
        else Drag(task, hand);
    }

    static void Drag(TRJ1_Validater task, IHand hand)
    {
        TRJ1_DragNDrop[] pieces = [.. task.Object.Children.Select(it => it.Find<TRJ1_DragNDrop>()).OfType<TRJ1_DragNDrop>()];
        foreach (var (box, id) in task.boxes.SelectMany(box => box.myPieceMatch.Select(id => (box, id))))
        {
            // Place is null only while a thing lies in no box, so what has been laid already is
            // passed over.
            if (pieces.FirstOrDefault(it => it.id == id) is not { Piece.Place: null } piece || !hand.CanTap(piece.Object)) continue;
            hand.Drag(piece.Object, box.Object);
            return;
        }
    }
}
