namespace Kelmo.Games.Generics;

/// <summary>
/// Lets the child carry one piece at a time. Let go over a place of the same number it snaps to it; whether right or
/// wrong, the game is told and decides what becomes of the piece.
/// <code>
/// var pieces = new PuzzlePiecesController { pieces = [mary, joseph] };
/// pieces.OnDropCorrectPieceCallback += (piece, place) => ...;
/// pieces.OndDropWrongPieceCallback += _ => pieces.ResetPiecePosition();
/// pieces.SpawnPieces();
/// </code>
/// </summary>
public sealed class PuzzlePiecesController : Component
{
    const float WayHome = 0.3f, SwellSeconds = 0.1f;

    /// <summary>Played when a piece is picked up, when it fits and when it doesn't; the last one is for the game itself.</summary>
    public AudioClip? pecaSelecionada, pecaEncaixa, erroEncaixe, desenhoFormado;

    public float volume = 1;

    /// <summary>Those that lie in the scene from the beginning.</summary>
    public PuzzlePiece[] pieces = [];

    /// <summary>Where new pieces come; in front of all that they can be carried over.</summary>
    public SceneObject? piecesRoot;

    public PuzzlePiece? currentPiece;

    /// <summary>Lowered while nothing must be picked up.</summary>
    public bool CanSelectPiece = true;

    public Action<PuzzlePiece, PuzzlePiecePlace>? OnDropCorrectPieceCallback;
    public Action<PuzzlePiece>? OndDropWrongPieceCallback;

    /// <summary>A finger holds it since before it could be picked up.</summary>
    PuzzlePiece? awaited;

    Pointer finger = Input.Pointer;
    Vector2 restScale;

    /// <summary>Lets the pieces of the scene be picked up.</summary>
    public void SpawnPieces()
    {
        foreach (PuzzlePiece piece in pieces) SetPieceEvents(piece);
    }

    public void SetPieceEvents(PuzzlePiece piece)
    {
        piece.OnPointerDownEvent = () =>
        {
            if (currentPiece is not null) return;
            if (CanSelectPiece) SelectPiece(piece);
            else awaited = piece;
        };
        piece.OnPonterUpEvent = () =>
        {
            if (awaited == piece) awaited = null;
            if (currentPiece != piece) return;
            if (Time.Scale > 0 && !finger.IsLost) ValidateThisDrop();
            else PutBack(piece);                                      // in a pause nothing is judged
            currentPiece = null;
        };
    }

    /// <summary>A new piece, at once in the child's hand if wanted. What was there before is let go.</summary>
    public PuzzlePiece InstantiatePiece(Template template, bool select)
    {
        if (select) ForceInputUp();
        PuzzlePiece piece = template.Copy(piecesRoot).Get<PuzzlePiece>();
        SetPieceEvents(piece);
        piece.IsNew = select;
        if (select) SelectPiece(piece);
        return piece;
    }

    public void SelectPiece(PuzzlePiece piece)
    {
        Play(pecaSelecionada);
        awaited = null;
        piece.Object.FinishTweens();                                  // it may still be on its way home
        piece.Object.ToFront();
        currentPiece = piece;
        restScale = piece.Object.Scale;
        piece.Object.ScaleTo(restScale * piece.size, SwellSeconds);      // a mere tap is answered too
        piece.Home = piece.Object.WorldPosition;
        finger = piece.Finger ?? Input.Touches.FirstOrDefault(touch => touch.WentDown) ?? Input.Pointer;
        Follow(piece);
    }

    public void ValidateThisDrop()
    {
        if (currentPiece is not PuzzlePiece piece) return;
        piece.Object.ScaleTo(restScale, SwellSeconds);
        if (IsThisAValidPlaceToDrop(out PuzzlePiecePlace? place))
        {
            Play(pecaEncaixa);
            OnDropCorrectPieceCallback?.Invoke(piece, place!);
        }
        else
        {
            Play(erroEncaixe);
            OndDropWrongPieceCallback?.Invoke(piece);
        }
    }

    /// <summary>The front-most place under the finger that has the piece's number decides.</summary>
    public bool IsThisAValidPlaceToDrop(out PuzzlePiecePlace? place)
    {
        place = finger.Under.SelectMany(it => it.Components).OfType<PuzzlePiecePlace>().FirstOrDefault(it => it.PieceID == currentPiece!.PieceID);
        if (place is null || (place.IsJustOne && place.AlreadyHadAPieceDropped)) return false;
        place.AlreadyHadAPieceDropped = true;
        currentPiece!.Object.WorldPosition = place.Object.WorldPosition;
        return true;
    }

    /// <summary>The piece in the child's hand goes back to where it was picked up.</summary>
    public void ResetPiecePosition()
    {
        if (currentPiece is null) return;
        ResetPiecePosition(currentPiece);
        currentPiece = null;
    }

    public void ResetPiecePosition(PuzzlePiece piece) => piece.Object.MoveTo(piece.Home, WayHome);

    /// <summary>Ends the drag as if the finger had been lifted.</summary>
    public void ForceInputUp()
    {
        if (currentPiece.Alive()) currentPiece!.OnPonterUpEvent?.Invoke();
        currentPiece = null;
    }

    protected override void OnFrame()
    {
        if (currentPiece is null && awaited.Alive() && CanSelectPiece && Time.Scale > 0) SelectPiece(awaited!);
        if (currentPiece is null) return;
        if (currentPiece.Alive() && Time.Scale > 0) Follow(currentPiece);
        if (Time.Scale == 0 || !finger.IsDown) ForceInputUp();        // who took it from a stock pressed something else
    }

    /// <summary>Without a verdict. What came out of a stock is for the game to put back.</summary>
    void PutBack(PuzzlePiece piece)
    {
        piece.Object.ScaleTo(restScale, SwellSeconds);
        if (piece.IsNew) OndDropWrongPieceCallback?.Invoke(piece);
        else ResetPiecePosition(piece);
    }

    void Follow(PuzzlePiece piece) => piece.Object.WorldPosition = finger.Position;

    void Play(AudioClip? clip) => clip.Play(volume);
}
