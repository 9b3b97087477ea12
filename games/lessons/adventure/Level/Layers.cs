namespace Brotevo;

/// <summary>
/// Who touches whom. Here all things feel each other, also those that stand still: what is collected must not be collected by
/// the water it lies in.
/// </summary>
static class Layers
{
    public const int Ground = 8, Still = 9, Player = 10;

    public static bool Moves(Collider it) => it.Object.Layer is not (Ground or Still);
}
