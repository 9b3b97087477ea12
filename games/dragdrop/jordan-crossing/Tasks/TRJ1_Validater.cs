namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The boxes of one task. As soon as they are shown, it is theirs.</summary>
public sealed class TRJ1_Validater : Component
{
    public required IReadOnlyList<TRJ1_PieceToDrop> boxes;

    public int numberOfAnswers => boxes.Sum(box => box.myPieceMatch.Count);

    /// <summary>What lies in the boxes.</summary>
    public IEnumerable<TRJ1_DragNDrop> sceneItemsDraged => boxes.SelectMany(box => box.Pieces);

    public IEnumerable<TRJ1_DragNDrop> Wrong => boxes.SelectMany(box => box.Pieces.Where(piece => !box.Matches(piece)));

    public bool CheckIfCanDisplayCheckButton() => sceneItemsDraged.Count() == numberOfAnswers;

    public bool CheckIfAllAnswersAreRight() => CheckIfCanDisplayCheckButton() && !Wrong.Any();

    public void ReturnAllDragedToInitialPosition()
    {
        foreach (TRJ1_DragNDrop piece in sceneItemsDraged.ToArray()) piece.ReturnToOriginalPosition();
    }

    protected override void OnFirstFrame() => TRJ1_GameManager.instance.SetCurrentValidater(this);
}
