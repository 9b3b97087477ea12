namespace Kelmo.Games.Generics;

/// <summary>
/// Until the child's first move nothing hurts it or runs out: it may look on as long as it likes. From then on the game is honest.
/// <code>
/// var move = new FirstMove(() => rounds.IsPlaying);
/// new SceneObject("Clock") { move, new SecondClock(Tick) { Runs = () => move.IsMade &amp;&amp; rounds.IsPlaying } }
/// </code>
/// </summary>
/// <param name="isPlaying">What is pressed on the cards and pages before is no move yet.</param>
public sealed class FirstMove(Func<bool> isPlaying) : Component
{
    bool wasPlaying;

    /// <summary>Something has been pressed in play: a key, or the screen anywhere. Who goes on from an earlier screen has made it there.</summary>
    public bool IsMade { get; set; }

    protected override void OnFrame()
    {
        IsMade |= wasPlaying && Input.AnythingPressed;                // the key that closed the card began the play
        wasPlaying = isPlaying();
    }
}
