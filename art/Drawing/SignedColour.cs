namespace Art;

/// <summary>
/// A colour that can be told by its sign too, in every game by the same one: whoever can't tell red from green finds the
/// heart. <code>pen.Fill(stone, red.Colour); pen.Draw(red.Sign, 0, 0, 12, red.Ink);</code>
/// </summary>
/// <param name="Name">"Red"; its word in the child's language is the text "Colors/Red".</param>
public sealed record SignedColour(string Name, SKColor Colour, Badge Sign)
{
    public static readonly SignedColour
        Red = new(nameof(Red), Pomegranate, Badge.Heart), Blue = new(nameof(Blue), Denim, Badge.Drop), Yellow = new(nameof(Yellow), Sun, Badge.Star),
        Green = new(nameof(Green), Mix(Cypress, Meadow, 0.45f), Badge.Leaf), Purple = new(nameof(Purple), Plum, Badge.Moon), Pink = new(nameof(Pink), Rose, Badge.Flower),
        Orange = new(nameof(Orange), Apricot, Badge.Fish), White = new(nameof(White), Milk, Badge.Cloud), Black = new(nameof(Black), Mix(Night, Cocoa, 0.65f), Badge.Paw);

    public static readonly IReadOnlyList<SignedColour> All = [Red, Blue, Yellow, Green, Purple, Pink, Orange, White, Black];

    public static SignedColour Of(string name) => All.First(it => it.Name == name);

    public string Term => "Colors/" + Name;

    /// <summary>For its sign, on its own ground.</summary>
    public SKColor Ink => On(Colour);

    /// <summary>A round spot of it with its sign.</summary>
    public Picture Spot(float radius = 30) => Pen.Draw(pen =>
    {
        pen.Line = MathF.Max(3.5f, radius * 0.1f);
        pen.Fill(Shape.Oval(0, 0, radius, radius), Colour, radius * 0.14f);
        pen.Draw(Sign, 0, 0, radius * 0.46f, Ink);
    });
}
