/*
 * Draws a striped cloth once for all banners and lays a picture and a text of its own over it in
 * each. Say changes the picture, the written words and the spoken text together, so they can't
 * tell of different lines.
 */
namespace Kelmo.Games.QuemDisse;

/// <summary>A cloth on a rope across the street; what somebody said is written on it, with a picture, and is said aloud.</summary>
public sealed class Banner : SceneObject
{
    const float Width = 880, Height = 108;

    static readonly Picture cloth = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Stroke(Shape.Curve(-900, -92, -Width / 2 + 20, -Height / 2 + 6, 0, -Height / 2 + 2, Width / 2 - 20, -Height / 2 + 6, 900, -92), Chestnut, 8);
        // Both long edges sag: the upper one runs from -54 at the corners to -48 in the middle.
        // Halves of Width and Height are whole here, so no decimal sign gets into the path.
        SKPath sheet = Shape.Svg($"M{-Width / 2} {-Height / 2}Q0 {12 - Height / 2} {Width / 2} {-Height / 2}L{Width / 2 - 8} {Height / 2}Q0 {Height / 2 + 12} {8 - Width / 2} {Height / 2}Z");
        pen.Mark(sheet.Move(8, 16), Clear(Plum, 0.22f));
        pen.Fill(sheet, Milk, 0);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Box(side * (Width / 2 - 30) - 9, -Height, 18, 2 * Height, 0), Coral, sheet);
            pen.Fill(Shape.Box(side * (Width / 2 - 62) - 8, -Height / 2 - 14, 16, 36, 5), Honey, 4);
        }
    });

    /// <summary>
    /// 610 wide around x = 52, thus from -253 to 357, between the sign and the right stripe.
    /// </summary>
    readonly Label words = new("", Ui.Reading(Width - 270, 34) with { Weight = Weight.SemiBold });
    readonly Image sign = new();

    public Banner(Place at) : base("Banner", at)
    {
        Add(new Prop(cloth));
        Add(new SceneObject("Sign", at: (-328, -3), scale: 1.2f) { sign, new Sway(3) });
        Add(new SceneObject("Words", at: (52, -2)) { words });
        Add(Voice);
    }

    public SpokenText Voice { get; } = new();

    /// <param name="about">What it is about.</param>
    public void Say(string line, Picture about)
    {
        sign.Picture = about;
        // Only the label gets the line breaks; the voice gets the line as it came.
        words.Text = Ui.InEvenLines(line, words.Style);
        Voice.Text = line;
    }
}
