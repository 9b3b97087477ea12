using Kelmo.Utils;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// A picture under equal plain covers, which fade one by one: <c>picture.UncoverOne()</c>, <c>picture.Uncover(3)</c>. At the end
/// the whole picture stands there.
/// </summary>
public sealed class HiddenPicture : SceneObject
{
    const float Seconds = 0.7f;

    readonly SceneObject[] covers;
    readonly bool[] isOpen;
    readonly AudioClip leaves = Sounds.Effect("whoosh");

    /// <param name="colour">Of the covers; one that isn't quite dense lets guess what is behind.</param>
    public HiddenPicture(Picture picture, int columns, int rows, Place at = default, float scale = 1, SKColor? colour = null) : base("Hidden picture", at, scale)
    {
        SKRect[] places = PictureParts.Places(picture, columns, rows);
        SKColor own = colour ?? Lake;
        Picture[] looks = [Cover(places[0], own), Cover(places[0], Mix(own, Milk, 0.16f))];
        covers = [.. places.Select((place, i) => new Prop(looks[(i % columns + i / columns) % 2], at: (place.MidX, -place.MidY), name: $"Cover {i}"))];
        isOpen = new bool[covers.Length];
        Add(new Prop(picture, name: "Picture"));
        Add(covers);
    }

    /// <summary>How many covers still lie there.</summary>
    public int Left => isOpen.Count(it => !it);

    public bool IsWhole => Left == 0;

    public bool IsCovered(int part) => !isOpen[part];

    /// <summary>Uncovers a part that is drawn by lot.</summary>
    /// <returns>Its middle in the world, so that whatever uncovers it can be seen going there.</returns>
    public Vector2? UncoverOne()
    {
        int[] hidden = [.. Enumerable.Range(0, covers.Length).Where(IsCovered)];
        if (hidden.Length == 0) return null;
        int part = hidden.GetRandomItem();
        Uncover(part);
        return covers[part].WorldPosition;
    }

    public void Uncover(int part)
    {
        if (isOpen[part]) return;
        isOpen[part] = true;
        SceneObject cover = covers[part];
        leaves.Play(0.4f);
        cover.FadeTo(0, Seconds, Ease.InQuad).Then(cover.Destroy);
    }

    static Picture Cover(SKRect place, SKColor colour) => Pen.Draw(pen =>
    {
        float width = place.Width, height = place.Height;
        pen.Mark(Shape.Box(-width / 2 - 0.5f, -height / 2 - 0.5f, width + 1, height + 1, 0), colour);
        pen.Stroke(Shape.Box(5 - width / 2, 5 - height / 2, width - 10, height - 10, 12), Clear(Milk, 0.4f), 3);
    });
}
