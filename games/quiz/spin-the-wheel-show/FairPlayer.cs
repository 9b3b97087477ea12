/*
 * Makes at most one move for each call of Play, chosen by what is on the stage: a quiz, a right
 * picture, a piece without a place, and only then the wheel. Whatever is found first keeps the
 * later ones from being tried, even when it can't be tapped yet.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>Spins, and knows what is right in each turn.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<MiniGamePerguntas>() is MiniGamePerguntas quiz)
        {
            if (quiz.Answers is { IsOpen: true, Right: SceneObject right } && hand.CanTap(right)) hand.Tap(right);
        }
        else if (Scenes.FindAll<ClickItem>().FirstOrDefault(it => it.IsCorrect)?.Object is SceneObject item)
        {
            if (hand.CanTap(item)) hand.Tap(item);
        }
        else if (Scenes.FindAll<DragPiece>().FirstOrDefault(it => it is { Place: null, Goal: not null }) is DragPiece piece)
        {
            if (!hand.CanTap(piece.Object)) return;
            hand.Drag(piece.Object, piece.Goal!.Object);
            hand.Wait(0.4f);
        }
        else if (Scenes.Find<GiraGiraArrow>() is { buttonSpin.Interactable: true } && hand.CanTap("Spin")) hand.Tap("Spin");
    }
}
