using SkiaSharp;

namespace Engine;

/// <summary>How a text looks: <c>new TextStyle(34, Pal.Milk, Weight.Bold) { Edge = 3, EdgeColour = Pal.Cocoa }</c></summary>
public sealed record TextStyle(float Size, SKColor Colour, Weight Weight = Weight.Medium)
{
    /// <summary>Wider texts go on in the next line; a word that is too wide for it makes the text smaller.</summary>
    public float Width { get; init; } = float.MaxValue;

    /// <summary>Higher texts are written smaller, until they fit.</summary>
    public float Height { get; init; } = float.MaxValue;

    /// <summary>Texts that need more lines are written smaller: with 1, a word on a button never breaks, in any language.</summary>
    public int Lines { get; init; } = int.MaxValue;

    /// <summary>Width of an outline around the letters.</summary>
    public float Edge { get; init; }

    public SKColor EdgeColour { get; init; }

    public SKTextAlign Align { get; init; } = SKTextAlign.Center;

    /// <summary>Hangs down from its place instead of lying around it: for texts that grow while they are typed.</summary>
    public bool Hanging { get; init; }

    /// <summary>The whole text, as long as only its beginning has been typed: each word stands at once where it will stay.</summary>
    public string? BeginningOf { get; init; }

    /// <summary>Tags are letters like others: for what somebody has typed, or what comes from outside.</summary>
    public bool Plain { get; init; }
}
