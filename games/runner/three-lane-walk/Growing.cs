using System.Runtime.CompilerServices;

namespace Kelmo.Games.CuraDeNaama1;

/// <summary>
/// A picture that comes nearer. Without a graphics card it takes long to show a large image much smaller than it is, so
/// there are several, each about half as large as the one before.
/// </summary>
sealed class Growing : Component
{
    static readonly float[] sizes = [0.95f, 0.532f, 0.298f, 0.167f];

    static readonly ConditionalWeakTable<Picture, Picture[]> known = [];

    readonly Picture[] pictures;
    readonly Image image;

    Growing(Picture picture, Image image)
    {
        pictures = known.GetValue(picture, whole => [.. sizes.Select(size => Pen.Draw(pen => pen.At(0, 0, size, () => whole.Draw(pen.Canvas))))]);
        this.image = image;
        image.Picture = pictures[^1];
    }

    /// <summary>Its scale is 0 at first, so that each image is painted in its full size.</summary>
    public static SceneObject Of(Picture picture, bool flip = false)
    {
        var image = new Image { Flip = flip };
        return new SceneObject("Picture", scale: 0) { image, new Growing(picture, image) };
    }

    public void Show(float near)
    {
        int fits = sizes.Length - 1;
        while (fits > 0 && sizes[fits] < near) fits--;
        image.Picture = pictures[fits];
        Object.Scale = new Vector2(near / sizes[fits]);
    }
}
