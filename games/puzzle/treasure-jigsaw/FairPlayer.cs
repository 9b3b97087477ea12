/*
 * Plays the game through the given hand, with at most one tap or drag per call to Play. The
 * scene's name decides between choosing on the stage screen and fitting pieces in the jigsaw.
 */
namespace Kelmo.Games.TesouroCeu;

/// <summary>Taps the lock that glows, takes the largest size, and brings each piece to its place.</summary>
sealed class FairPlayer : IFairPlayer
{
    static readonly string[] sizes = ["16 pieces", "9 pieces", "4 pieces"];

    public bool? HasErred => Scenes.Find<PuzzlePiecesController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (hand.Scene == StageSelectScene.Name)
        {
            if (sizes.FirstOrDefault(hand.CanTap) is string size) hand.Tap(size);
            else if (hand.CanTap("Padlock")) hand.Tap("Padlock");
        }
        else if (hand.Scene == JigsawScene.Name && Scenes.Find<TesouroGameManager>() is { IsRunning: true }) Fit(hand);
    }

    static void Fit(IHand hand)
    {
        // canClick stays false until the pieces have flown to the tray, so nothing is dragged
        // before then.
        DragPiece? loose = Scenes.FindAll<DragPiece>().FirstOrDefault(it => it is { canClick: true, IsHeld: false, Place: null });
        if (loose?.Goal is DropPlace goal && hand.CanTap(loose.Object)) hand.Drag(loose.Object, goal.Object);
    }
}
