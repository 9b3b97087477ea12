namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Thinks to the end before it touches anything.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>The animals have got stuck, or will; or the tower takes more moves than it must.</summary>
    public bool? HasErred =>
        Scenes.Find<SS2_CharacterManager>() is { CanClick: true } animals ? Hops.Way(animals.Row, Hops.Goal) is null
        : Scenes.Find<SS2_HanoiManager>() is SS2_HanoiManager tower
            && tower.numberOfMoves + Tower.Way(tower.Discs).Length > Tower.Way(SS2_HanoiManager.Start).Length;

    public void Play(IHand hand)
    {
        if (Scenes.Find<SS2_CharacterManager>() is { CanClick: true } animals)
        {
            string row = animals.Row;
            if (Hops.Way(row, Hops.Goal) is [string next, ..]) hand.Tap(animals.allCharacters.Single(it => it.Sign == Hops.Mover(row, next)).Object);
            else if (hand.CanTap("Again")) hand.Tap("Again");
        }
        else if (Scenes.Find<SS2_HanoiManager>() is { IsPlaying: true } tower && tower.discs.All(disc => disc.IsResting))
        {
            string discs = tower.Discs;
            if (Tower.Way(discs) is not [string next, ..]) return;
            int disc = Enumerable.Range(0, discs.Length).First(i => discs[i] != next[i]);
            hand.Drag(tower.discs[disc].Object, tower.pegs[next[disc] - '0'].Object);
        }
    }
}
