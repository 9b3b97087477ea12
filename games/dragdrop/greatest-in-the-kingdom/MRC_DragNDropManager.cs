namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Judges each card that was let go.</summary>
sealed class MRC_DragNDropManager(MRC_GameManager game) : Component
{
    const int Parts = 3;

    int m_count;

    /// <summary>Cards in a wrong slot, or of another person.</summary>
    public int Mistakes { get; private set; }

    public void OnTaken(MRC_SlotController slot, MRC_Item card)
    {
        if (!card.IsCorrect)
        {
            Mistakes++;
            return;
        }
        game.AddSlot(slot);
        game.OnCorrectSlotFigurineSound();
        if (++m_count < Parts) return;
        m_count = 0;
        game.Complete();
    }

    public void OnRefused(MRC_SlotController slot)
    {
        if (slot.HasItem) return;                                     // a full slot says nothing
        Mistakes++;
        game.OnWrongFigurineDrop();
    }

    public void OnMissed() => game.OnWrongFigurineDrop();
}
