using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// Shows the dark shape of a thing and takes it. Then the picture itself stands there, hops, and stars fly:
/// <code>
/// var place = new ShapePlace(donkey, at: (200, -40));
/// new SceneObject("Donkey", at: (-300, -250)) { new Image(donkey) { Touchable = true }, new DragPiece { targets = [place] } }
/// </code>
/// Things fit by their picture: of two equal sheep either may go to either shape.
/// </summary>
public sealed class ShapePlace : SceneObject
{
    /// <summary>What a small finger hits.</summary>
    const float Least = 110;

    static readonly Template stars = Bursts.Stars();

    readonly SceneObject shape, thing;

    /// <param name="look">Another shape than the dark one: an outline.</param>
    /// <param name="belongs">Whether a thing belongs here; left out, the one with this picture does.</param>
    public ShapePlace(Picture picture, Place at = default, float scale = 1, Picture? look = null, Func<SceneObject, bool>? belongs = null) : base("Place", at, scale)
    {
        SKRect bounds = picture.Bounds;
        shape = new SceneObject("Shape") { new Image(look ?? Ui.Silhouette(picture, Mix(Plum, Cocoa, 0.5f), rim: 5)) };
        thing = new SceneObject("Thing", active: false) { new Image(picture) };
        Place = new DropPlace(belongs ?? (it => it.Find<Image>()?.Picture == picture)) { onTaken = Show, onLeft = Hide };
        Add(Place);
        Add(new SceneObject("Room", at: (bounds.MidX, -bounds.MidY))
        {
            new TapArea(MathF.Max(Least, bounds.Width), MathF.Max(Least, bounds.Height)) { Touchable = false },
        });
        Add(shape);
        Add(thing);
    }

    public DropPlace Place { get; }

    void Show(DragPiece piece)
    {
        Turn(true);
        if (!piece.returns) piece.Object.Active = false;
        thing.PunchScale(new Vector2(0.2f), 0.5f, vibrato: 4);
        stars.Copy(this);
    }

    void Hide(DragPiece piece)
    {
        Turn(false);
        piece.Object.Active = true;
    }

    void Turn(bool isThere)
    {
        thing.Active = isThere;
        shape.Active = !isThere;
    }
}
