/*
 * Builds the places and pieces of a jigsaw from the same grid, so that index i means the same cell
 * in both arrays. Places must be made first, since each piece starts at the position of its place,
 * which makes the picture whole at the beginning.
 */
namespace Kelmo.Games.TesouroCeu;

/// <summary>The pale plan of the picture, a place for each piece in it, and the pieces themselves.</summary>
sealed class Board : SceneObject
{
    public Board(StoryPicture story, GameDifficulty size, Vector2 at) : base("Board", at)
    {
        int side = StoryPicture.Side(size);
        // A drop is judged by numbers, not by index, so a lookalike piece of the same shape is
        // taken too.
        Places = [.. PictureParts.Places(story.Whole, side, side).Select((place, i) => new SceneObject($"Place {i}", at: (place.MidX, -place.MidY))
        {
            new TapArea(place.Width, place.Height) { Touchable = false },
            new DropPlace(piece => story.Numbers(size)[piece.Get<PuzzlePiece>().PieceID] == story.Numbers(size)[i]),
        })];
        Pieces = [.. KnobbedParts.Cut(story.Whole, side, side).Select((picture, i) => new SceneObject($"Piece {i}", at: Places[i].Position)
        {
            new PuzzlePiece { PieceID = i }, new Image(picture) { Touchable = true },
        })];
        Picture plan = KnobbedParts.Plan(story.Whole, side, side, Clear(Milk, 0.6f), Clear(Cocoa, 0.35f));
        Add(new Prop(plan) { IsFarOff = true });                      // at first the pieces lie over it
        Add(new SceneObject("Places") { Places });
        Add(new SceneObject("Pieces") { Pieces });
    }

    public SceneObject[] Places { get; }

    public SceneObject[] Pieces { get; }
}
