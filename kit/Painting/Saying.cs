namespace Painting;

/// <summary>Stands for all phrases that can be put on a card or a wall: a bubble with a few letters and a heart.</summary>
public static class Saying
{
    public static readonly Picture Sign = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Round(16, -88, -60, 88, -60, 88, 40, -14, 40, -46, 72, -48, 40, -88, 40), Milk, 5);
        new TextBlock("Aa", Ui.Title(62)).Draw(pen.Canvas, -30, -10);
        pen.Fill(Shape.Heart(48, -8, 23), Coral, 3);
    });
}
