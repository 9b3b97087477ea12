namespace Kelmo.Games.Generics;

/// <summary>
/// Over the last picture of a <see cref="PrefixedManager"/>, such as that of a <see cref="PairTable"/>: a few words, the house, and
/// the way on to the party, with which the game's music ends.
/// </summary>
public sealed class PairVictory : Canvas
{
    public PairVictory(PrefixedMenu menu, string words)
    {
        var sign = new SpokenSign();
        Add(menu);
        Add(new WhenShown(() => sign.Show(words)));
        Add([sign, TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(menu.FinishGame, at: default) }]);
    }
}
