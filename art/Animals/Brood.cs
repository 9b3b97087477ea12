/*
 * Draws one child behind the mother and two in front of her, simply by the order of the calls. The
 * front two run 0.3 and 0.6 of a cycle ahead in Phase, so the family does not step in unison.
 */
namespace Art;

/// <summary>A mother with little ones around her.</summary>
public sealed record Brood(Animal Mother, Animal Child) : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.At(-62, -2, 1, () => Child.Draw(pen, at));
        pen.At(0, -4, 1, () => Mother.Draw(pen, at));
        pen.At(56, 4, 1, () => Child.Draw(pen, at with { Phase = at.Phase + 0.3f }));
        pen.At(-20, 12, 1, () => Child.Draw(pen, at with { Phase = at.Phase + 0.6f }));
    }

    protected override void DrawFace(Pen pen, Moment at) => Mother.DrawHead(pen, at.Blink);
}
