/*
 * Makes at most one gesture per Play call, chosen from what the scene shows at that moment, so no
 * plan is kept between calls. The animals come first; the tower has its turn only when no
 * clickable animals are found and all its discs rest.
 */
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
            if (animals.Next is SS2_CharacterBehaviour next)
            {
                if (hand.CanTap(next.Object)) hand.Tap(next.Object);
            }
            else if (hand.CanTap("Again")) hand.Tap("Again");
        }
        else if (Scenes.Find<SS2_HanoiManager>() is { IsPlaying: true } tower && tower.discs.All(disc => disc.IsResting))
        {
            string discs = tower.Discs;
            // A null way and an empty one both fail this pattern, so a finished tower is left
            // alone.
            if (Tower.Way(discs) is not [string after, ..]) return;
            // One move changes one digit: from 000 to 100 it is disc 0, and '1' - '0' gives peg 1.
            int disc = Enumerable.Range(0, discs.Length).First(i => discs[i] != after[i]);
            if (hand.CanTap(tower.discs[disc].Object)) hand.Drag(tower.discs[disc].Object, tower.pegs[after[disc] - '0'].Object);
        }
    }
}
