namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>It has a letter of the name in its wool.</summary>
sealed record LetterSheep(string Letter) : Living
{
    static readonly Beast sheep = Animals.Sheep with { Length = 1.3f, Gallops = true };

    protected override void DrawBody(Pen pen, Moment at)
    {
        sheep.Draw(pen, at);
        new TextBlock(Letter, new TextStyle(64, Cocoa, Weight.Bold)).Draw(pen.Canvas, -26, -50);
    }
}
