namespace Kelmo.Games.JonasFormas;

/// <summary>Finds a piece that belongs somewhere, if the market has one.</summary>
static class Solver
{
    public static (SceneObject Piece, Slot Slot)? Next(HJ2_LevelController level, IEnumerable<Slot> slots)
    {
        foreach (Slot slot in slots)
            if (level.Market.FirstOrDefault(it => level.currentLevel.Fits(it.Get<HJ2_PiecesBehaviour>().Piece, slot.Number)) is SceneObject piece)
                return (piece, slot);
        return null;
    }
}
