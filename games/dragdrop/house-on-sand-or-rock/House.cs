namespace Kelmo.Games.DoisFundamentos;

/// <summary>All pictures of the house. Both men build the same one: only the ground differs.</summary>
static class House
{
    static readonly HouseColours byDay = new(Mix(Linen, Sand, 0.2f), Straw, Coral);

    /// <summary>Parts that are in their places.</summary>
    public static readonly IReadOnlyList<Picture> Fitted = [.. HousePart.All.Select(part => Pen.Draw(pen => part.Draw(pen, byDay, part.Width, part.Height)))];

    /// <summary>Parts that lie about, with their numbers.</summary>
    public static readonly IReadOnlyList<Picture> Loose = [.. HousePart.All.Select(part => Pen.Draw(pen =>
    {
        part.Draw(pen, byDay, part.Width, part.Height);
        DrawNumber(pen, part);
    }))];

    /// <summary>The places that wait for them.</summary>
    public static readonly IReadOnlyList<Picture> Holes = [.. HousePart.All.Select((part, i) => Pen.Draw(pen =>
    {
        Ui.Silhouette(Fitted[i], Mix(Heather, Plum, 0.45f), rim: 3).Draw(pen.Canvas);
        DrawNumber(pen, part);
    }))];

    /// <summary>Stands with its doorstep at 0; lit, somebody is at home.</summary>
    public static readonly Picture Whole = Draw(byDay), Lit = Draw(byDay with { IsLit = true });

    static Picture Draw(HouseColours colours) => Pen.Draw(pen =>
    {
        foreach (HousePart part in HousePart.All) pen.At(part.X, -part.Y, 1, () => part.Draw(pen, colours, part.Width, part.Height));
    });

    /// <summary>On a disc, so that it is read on every part.</summary>
    static void DrawNumber(Pen pen, HousePart part)
    {
        pen.Fill(Shape.Oval(0, 0, 27, 27), Milk, 4);
        new TextBlock($"{part.Number}", new TextStyle(38, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }
}
