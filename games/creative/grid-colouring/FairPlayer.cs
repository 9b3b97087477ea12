/*
 * Makes at most one tap per call and works out the next one afresh from the garden's state.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Plants colour by colour what the drawing shows, and then presses the tick.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// False, not null, while no level is found.
    /// </summary>
    public bool? HasErred => Scenes.Find<SS1_LevelController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<SS1_LevelController>() is not { } garden || SS1_UIController.instance.IsComplete) return;
        string wanted = garden.currentDraw.ColorInfos;
        // Sorted by digit, so a colour is chosen once for all its beds. Flowers where '0' is
        // wanted go first.
        int[] missing = [.. Enumerable.Range(0, wanted.Length).Where(i => garden.Quads[i].colorInfo[0] != wanted[i]).OrderBy(i => wanted[i])];
        SceneObject next = missing.Length == 0 ? Scenes.Find("Confirm")!
            : garden.currentColor != wanted[missing[0]] - '0' ? garden.buttonColors[wanted[missing[0]] - '0']
            : garden.Quads[missing[0]].Object;
        if (hand.CanTap(next)) hand.Tap(next);
    }
}
