namespace Kelmo.Games.EliasEliseu1;

/// <summary>
/// An outline in a sunken stone. It takes the first shape that fits, shows it, and then refuses all others; also what is let go in
/// the very moment when time is up.
/// </summary>
/// <param name="onPlaced">The stone rises.</param>
public sealed class EE1_Droper(EE1_GameManager game, Image look, Action onPlaced, params string[] rightPieces) : Component
{
    public bool placed;

    protected override void OnCreated() => Object.Add(new DropPlace(shape => game.IsPlaying && !placed && rightPieces.Contains(shape.Name))
    {
        onTaken = piece => WhenRightPieceIsDropped(piece.Object),
        onRefused = piece => WhenWrongPieceIsDropped(piece.Object),
    });

    void WhenRightPieceIsDropped(SceneObject shape)
    {
        placed = true;
        look.Picture = shape.Find<Image>()!.Picture;
        Object.PunchScale(new Vector2(0.15f), 0.4f);
        shape.Destroy();
        onPlaced();
        game.AddToCorrectAnswers(shape.Name);
    }

    void WhenWrongPieceIsDropped(SceneObject shape)
    {
        game.HasErred |= game.IsPlaying;
        shape.Get<EE1_FormManager>().ReturnToOriginalPosition();
    }
}
