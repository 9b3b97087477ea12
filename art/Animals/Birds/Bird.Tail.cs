/*
 * Draws the tail of a bird, which DrawBody asks for before the trunk, so that the trunk covers its
 * root. The shapes hang on Middle, so longer legs lift the tail with the body.
 */
namespace Art;

public sealed partial record Bird
{
    void DrawTail(Pen pen)
    {
        float y = Middle;
        switch (Tail)
        {
            case BirdTail.Short: pen.Fill(Shape.Svg($"M-24 {y - 16}L-70 {y - 26}C-80 {y - 24} -76 {y - 15} -70 {y - 14}C-80 {y - 10} -76 {y - 1} -66 {y - 1}L-28 {y + 10}Z"), Wing, 4); break;
            case BirdTail.Plume:
                foreach (var (reach, up, colour) in new[] { (80f, 18f, Wing), (76f, 42f, Lake), (58f, 60f, Wing) })
                    pen.Fill(Shape.Svg($"M-22 {y + 4}C-30 {y - up - 18} {-reach} {y - up - 22} {-reach - 4} {y - up + 22}C{-reach + 8} {y - up + 2} {-reach + 20} {y + 6} -26 {y + 12}Z"), colour, 4);
                break;
            case BirdTail.Fan: DrawFan(pen); break;
        }
    }

    /// <summary>A peacock's wheel.</summary>
    void DrawFan(Pen pen) => pen.At(-6, Middle + 8, 1, () =>
    {
        const int Feathers = 9;
        // Nine feathers turn about one root from -100 to 100 degrees, 25 apart, so i = 4 stands
        // upright at 0. A later feather overlaps the one before it.
        for (int i = 0; i < Feathers; i++)
            pen.At(0, 0, 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Blob(-6, 0, -15, -70, -19, -100, 0, -122, 19, -100, 15, -70, 6, 0), i % 2 == 0 ? Olive : Mix(Olive, Lake, 0.45f), 6);
                pen.Mark(Shape.Oval(0, -98, 12, 14), Sun);
                pen.Mark(Shape.Oval(0, -96, 7.5f, 9), Night);
            }), -100 + i * 200f / (Feathers - 1));
    });
}
