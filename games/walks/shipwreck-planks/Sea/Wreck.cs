namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>
/// Where each plank floats. Five letters lie side by side; the way goes through them in the order of these lists, and turns at
/// nearly every plank. One length is a little less than a sixth of the screen's height.
/// </summary>
static class Wreck
{
    /// <summary>The world's units in one length.</summary>
    public const float Unit = 110;

    /// <summary>The beach begins here.</summary>
    public const float Shore = 29.1f;

    /// <summary>How a plank lies; hatches and pieces of deck lie between the letters.</summary>
    public enum Lies { Flat, Upright, Hatch, Deck }

    public static readonly (string Letter, float X, float Y, Lies Lies)[] Way =
    [
        ("J", 0, 2.4f, Lies.Upright), ("J", 0.6f, 0, Lies.Flat), ("J", 3, 0.6f, Lies.Upright), ("J", 3, 3.6f, Lies.Upright), ("J", 2.4f, 6, Lies.Flat),
        ("E", 4.9f, 6, Lies.Hatch), ("E", 7.4f, 6, Lies.Flat), ("E", 6.8f, 3.6f, Lies.Upright), ("E", 6.8f, 0.6f, Lies.Upright), ("E", 9.2f, 0, Lies.Flat),
        ("S1", 11.7f, 0, Lies.Hatch), ("S1", 14.2f, 0, Lies.Flat), ("S1", 16.6f, 0.6f, Lies.Upright), ("S1", 16, 3, Lies.Flat), ("S1", 13.6f, 3.6f, Lies.Upright), ("S1", 14.2f, 6, Lies.Flat),
        ("U", 17, 6, Lies.Deck), ("U", 19.2f, 5.4f, Lies.Upright), ("U", 19.2f, 2.4f, Lies.Upright), ("U", 19.8f, 0, Lies.Flat), ("U", 22.2f, 0.6f, Lies.Upright), ("U", 22.2f, 3.6f, Lies.Upright),
        ("S2", 22.6f, 6.1f, Lies.Deck), ("S2", 25.4f, 6, Lies.Flat), ("S2", 24.8f, 3.6f, Lies.Upright), ("S2", 27.2f, 3, Lies.Flat), ("S2", 27.8f, 0.6f, Lies.Upright),
    ];

    /// <summary>They belong to their letters, but lead nowhere.</summary>
    public static readonly (string Letter, float X, float Y, Lies Lies)[] Aside = [("E", 9.2f, 3, Lies.Flat), ("S2", 25, 0, Lies.Flat)];

    public static readonly string[] Letters = ["J", "E", "S1", "U", "S2"];

    /// <summary>All letters from above, and how much of the sea belongs to the picture.</summary>
    public static readonly Vector2 Middle = At(14.2f, 3);

    public static Vector2 At(float x, float y) => new Vector2(x, y) * Unit;

    /// <summary>In lengths.</summary>
    public static Vector2 SizeOf(Lies lies) => lies switch
    {
        Lies.Flat => new(2.2f, 1),
        Lies.Upright => new(1, 2.2f),
        Lies.Deck => new(1.8f, 1.2f),
        _ => new(1.2f, 1.2f),
    };
}
