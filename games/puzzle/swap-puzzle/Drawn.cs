namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>A piece that is drawn onto another one changes places with it, as if both had been tapped. Meanwhile it comes along with the finger.</summary>
sealed class Drawn(Tile piece, DD2_LevelController level) : Component, IDraggable, IDropTarget
{
    void IDraggable.OnDragBegin(Pointer pointer) => level.PressedPiece(piece);

    void IDraggable.OnDrag(Pointer pointer) => Object.Nudge = level.IsChosen(piece) ? pointer.ScreenPosition - pointer.PressedAt : default;

    void IDraggable.OnDragEnd(Pointer pointer) => Object.Nudge = default;

    /// <summary>Who had tapped a third one before has exchanged the two already: then nothing more is meant.</summary>
    void IDropTarget.OnDrop(SceneObject dragged, Pointer pointer)
    {
        if (dragged.Find<Tile>() is Tile other && level.IsChosen(other)) level.PressedPiece(piece);
    }
}
