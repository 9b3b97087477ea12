namespace Kelmo.Games.DoisFundamentos;

/// <summary>All pictures of the house. Both men build the same one: only the ground differs.</summary>
static class House
{
    static readonly HouseColours byDay = new(Mix(Linen, Sand, 0.2f), Straw, Coral);

    /// <summary>Parts that are in their places, with light in their windows.</summary>
    public static readonly IReadOnlyList<Picture> Fitted = [.. HousePart.All.Select(part => Pen.Draw(pen => part.Draw(pen, byDay with { IsLit = true }, part.Width, part.Height)))];

    /// <summary>Parts that lie about, with their numbers.</summary>
    public static readonly IReadOnlyList<Picture> Loose = [.. HousePart.All.Select(part => Pen.Draw(pen =>
    {
        part.Draw(pen, byDay, part.Width, part.Height);
        DrawNumber(pen, part);
    }))];

    /// <summary>The places that wait for them: the builder's drawing on white paper.</summary>
    public static readonly IReadOnlyList<Picture> Holes = [.. HousePart.All.Select((part, i) => Pen.Draw(pen =>
    {
        DrawPlan(pen, Fitted[i]);
        DrawNumber(pen, part);
    }))];

    /// <summary>Stands with its doorstep at 0; lit, somebody is at home.</summary>
    public static readonly Picture Whole = Draw(byDay), Lit = Draw(byDay with { IsLit = true });

    static Picture Draw(HouseColours colours) => Pen.Draw(pen =>
    {
        foreach (HousePart part in HousePart.All) pen.At(part.X, -part.Y, 1, () => part.Draw(pen, colours, part.Width, part.Height));
    });

    /// <summary>A house that is only thought of.</summary>
    public static void DrawPlan(Pen pen, Picture built)
    {
        Ui.Silhouette(built, Mix(Milk, Sky, 0.2f)).Draw(pen.Canvas);
        Ui.Lines(built, Mix(Denim, Sky, 0.25f), below: 0.6f).Draw(pen.Canvas);
    }

    /// <summary>On a tag right in a corner, beside all that tells the parts apart.</summary>
    static void DrawNumber(Pen pen, HousePart part)
    {
        const float Radius = 23, Edge = 20;
        bool isRoof = part.Number > 8;
        float x = part.Number switch { 12 => 0, 9 => 3 * Edge - part.Width / 2, _ => Edge - part.Width / 2 };
        float y = part.Number == 12 ? 14 : isRoof ? 0 : Edge - part.Height / 2;      // on a roof not above the number of the wall below
        pen.Fill(Shape.Oval(x, y, Radius, Radius), Sun, 3);
        new TextBlock($"{part.Number}", new TextStyle(36, Cocoa, Weight.Bold)).Draw(pen.Canvas, x, y);
    }
}
