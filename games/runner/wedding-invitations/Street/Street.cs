namespace Kelmo.Games.Casamento1;

/// <summary>The sizes of the street. Speeds and heights are counted in units, of which twelve are the height of the screen.</summary>
static class Street
{
    public const float Unit = 60;

    /// <summary>Where the houses stand, where Kiro skates, and how far he is from the middle of the screen.</summary>
    public const float HouseFoot = -168, Road = -270, KiroX = -190;

    /// <summary>Layers of things that are asked for: windows take taps, Kiro is hit, a spring throws him up.</summary>
    public const int Windows = 5, Kiro = 6, Springs = 7;
}
