namespace Kelmo.Games.GraoMostarda1;

/// <summary>Ten units are the height of the screen. Five branches go up side by side.</summary>
static class Tree
{
    public const float Pixel = 1 / 72f, Distance = 2.5f;

    public const int Branches = 5;

    /// <summary>The middle of a branch, counted from 0.</summary>
    public static float X(int branch) => (branch - Branches / 2) * Distance;
}
