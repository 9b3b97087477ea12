namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>Knows how often a square must still be tapped: they only turn one way.</summary>
static class Solver
{
    public static int TapsFor(DD1_PieceBehaviour piece) => (4 - piece.turn.Turns) % 4;
}
