namespace Kelmo.Games.Videira2;

/// <summary>Lays the tubes from the spring to the vine, one after the other, and turns each until it fits.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>Something lies where no water has to pass.</summary>
    public bool? HasErred => Scenes.Find<V2_GridManager>()?.m_currentLevel is V2_LevelGrid grid
        && grid.Slots.Any(slot => slot is { Fixed: null, Tube: not null } && grid.Needs(slot) == Sides.None);

    public void Play(IHand hand)
    {
        if (Scenes.Find<V2_GridManager>() is not { IsPlaying: true, m_currentLevel: V2_LevelGrid grid } || !hand.CanTap("Turn")) return;
        foreach (V2_Slot slot in grid.Way)
        {
            Sides needs = grid.Needs(slot);
            if (slot.Tube?.Pipe.Open == needs) continue;
            bool isStraight = V2_Tube.IsStraight(needs);
            if (slot.Tube is not V2_Tube tube || tube is V2_StraightTube != isStraight)
                Lay(hand, Scenes.Find(isStraight ? "Straight tubes" : "Curved tubes")!, slot);
            else if (hand.Find<V2_TubeManager>().m_selectedTube == tube) hand.Press(Key.Space);
            else hand.Tap(tube.Object);
            return;
        }
    }

    /// <summary>Where the tubes lie elsewhere on the board, they have to come back first.</summary>
    static void Lay(IHand hand, SceneObject crate, V2_Slot slot)
    {
        if (crate.Find<PieceStock>() is { IsEmpty: true })
        {
            if (hand.CanTap("Begin again")) hand.Tap("Begin again");
        }
        else if (hand.CanTap(crate)) hand.Drag(crate, slot.Object);
    }
}
