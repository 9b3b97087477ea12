using Kelmo;

namespace Painting;

/// <summary>A drawing whose areas a finger colours: one picture, and each area as a thing that can be hit.</summary>
public sealed class PaintedPage : SceneObject
{
    readonly ColouringPage page;
    readonly Image whole;

    public PaintedPage(ColouringPage page, Place at = default, float scale = 1) : base("Page", at, scale)
    {
        this.page = page;
        Add(whole = new Image(page.Picture));
        Add(page.Areas.Select(area => new SceneObject("Area") { new PaintedArea(page, area, whole) }));
    }

    public IEnumerable<PaintedArea> Areas => Children.SelectMany(child => child.Components).OfType<PaintedArea>();

    /// <summary>Every area is painted; those that are white in the example may stay so.</summary>
    public bool IsDone => page.IsDone;

    /// <summary>As it is coloured by now.</summary>
    public Picture Picture => whole.Picture!;
}

public static class PaintedAreas
{
    /// <summary>The one to which a helping hand points: a large part of somebody, and not the ground, which is as wide as the page.</summary>
    public static PaintedArea? ToShowHow(this IEnumerable<PaintedArea> areas) =>
        areas.Where(area => area.IsFree).MaxBy(area => area.Bounds.Width > PageToColour.Size.X * 0.9f ? 0 : area.Bounds.Height);
}
