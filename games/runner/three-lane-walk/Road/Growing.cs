using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kelmo.Games.CuraDeNaama1;

/// <summary>
/// A picture that comes nearer. Without a graphics card it takes long to show a large image much smaller than it is, so
/// there are several, each about half as large as the one before.
/// </summary>
sealed class Growing : Visual
{
    /// <summary>What is nearer than the largest has been passed and rushes out of the picture: nobody sees that it is less sharp.</summary>
    static readonly float[] sizes = [0.75f, 0.42f, 0.235f, 0.132f];

    static readonly ConditionalWeakTable<Picture, Picture[]> known = [];

    readonly Picture[] pictures;
    readonly bool flip;
    Picture shown;

    Growing(Picture picture, bool flip)
    {
        pictures = known.GetValue(picture, whole => [.. sizes.Select(size => Pen.Draw(pen => pen.At(0, 0, size, () => whole.Draw(pen.Canvas))))]);
        shown = pictures[^1];
        this.flip = flip;
    }

    public override IEnumerable<Picture> Pictures => pictures;

    public override SKRect Bounds => Mirrored(shown.Bounds, flip);

    /// <summary>Its scale is 0 at first, so that each image is painted in its full size.</summary>
    public static SceneObject Of(Picture picture, bool flip = false) => new("Picture", scale: 0) { new Growing(picture, flip) };

    public void Show(float near)
    {
        int fits = sizes.Length - 1;
        while (fits > 0 && sizes[fits] < near) fits--;
        shown = pictures[fits];
        Object.Scale = new Vector2(near / sizes[fits]);
    }

    /// <summary>No image is painted anew for what is very near.</summary>
    public override void Draw(Painter painter) => painter.Draw(shown, Object, restScale: 1, flip);
}
