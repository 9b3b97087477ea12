namespace Brotevo;

/// <summary>
/// Who touches whom. Here all things feel each other, also those that stand still: a star must not be collected by the star
/// beside it, and nobody calls a crate.
/// </summary>
static class Layers
{
    public const int Ground = 8, Still = 9, Player = 10;

    public static bool IsKiro(Collider it) => it.Object.Layer == Player;
}
