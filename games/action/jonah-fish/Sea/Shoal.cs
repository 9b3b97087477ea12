namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>The fish that can come: four colours, each small and big.</summary>
static class Shoal
{
    const float Small = 1.05f, Big = 1.85f;

    public static readonly SignedColour[] Colours = [SignedColour.Pink, SignedColour.Green, SignedColour.Red, SignedColour.Yellow];

    /// <summary>While colours don't matter.</summary>
    public static readonly Template[] Plain = [.. Colours.SelectMany(colour => BothSizes(colour, hasSign: false))];

    /// <summary>With the sign of their colour, for who can't tell red from green.</summary>
    public static readonly Template[] Signed = [.. Colours.SelectMany(colour => BothSizes(colour, hasSign: true))];

    public static IEnumerable<Template> Of(Kind colour) => Signed.Skip(2 * Array.IndexOf(Kind.Colours, colour)).Take(2);

    static Template[] BothSizes(SignedColour colour, bool hasSign) => [.. new[] { Small, Big }.Select(size => new Template(() =>
    {
        var fish = new HJ1_FishController { Colour = colour, imBig = size == Big };
        return new SceneObject("Fish")
        {
            fish,
            new SceneObject("Look", scale: size) { Pictures.Fish(colour, hasSign).Moving(seconds: size), new TapArea(156, 80), new Press(fish.Press) },
        };
    }))];
}
