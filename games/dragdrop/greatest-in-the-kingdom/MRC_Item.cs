namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>A card on the bench: a head, a body or legs.</summary>
sealed class MRC_Item(Image image, DragPiece piece) : Component
{
    public enum BodyPart { Head = 1, Torso, Legs }

    public BodyPart Part { get; private set; }

    /// <summary>Belongs to the person who is built now.</summary>
    public bool IsCorrect { get; private set; }

    public DragPiece Piece => piece;

    public void SetItem(MRC_PeopleSettings.BodyPart part, bool isCorrect)
    {
        image.Picture = part.SlotImage;
        (Part, IsCorrect) = (part.SlotPart, isCorrect);
        Object.Order = BodyPart.Legs - Part;                          // the chin lies over the collar, the belt over the legs
        piece.canLeave = !isCorrect;                                  // another person's part can be taken away again
    }

    /// <summary>In the middle of this tray it lies from now on, whatever hat it wears or holds in its hand.</summary>
    public void Lay(Vector2 tray, float seconds)
    {
        SkiaSharp.SKRect look = image.Picture!.Bounds;
        Vector2 start = tray + GameScene.OnBench * new Vector2(-look.MidX, Part == BodyPart.Head ? look.MidY : 0);
        if (piece.Place is null) Object.MoveTo(start, seconds);
        else
        {
            piece.Home = start;
            piece.GoHome();
        }
    }
}
