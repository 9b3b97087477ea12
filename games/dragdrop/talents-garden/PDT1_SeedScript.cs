namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>A jar of seeds of one colour. A seed counts as planted only when a vase has taken it.</summary>
sealed class PDT1_SeedScript(Template seed, int count, SceneObject hand) : PieceStock(seed, count, hand)
{
    public int Planted { get; set; }

    /// <summary>Nothing is left in the jar, in the hand, or on its way back.</summary>
    public bool IsDone => Planted == Count;
}
