/*
 * Takes the dry branch off the vine once it is cut, turning and dropping it before hiding it.
 */
namespace Kelmo.Games.Videira1.Game2;

/// <summary>A dry branch: cut, it falls.</summary>
sealed class VR1_Branch(EventDispatcher events) : VR1_Item(events, "Dry branch", Pictures.DryBranch)
{
    public void OnCutBranch()
    {
        // Must come first, or falling below the catch line would report it as left behind.
        Spoil();
        Object.TurnTo(Chance.Between(15, 45), 0.5f);
        Object.MoveTo(Object.Position - new Vector2(0, 20), 2, Ease.InQuad).Then(() => Object.Active = false);
    }
}
