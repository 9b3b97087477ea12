namespace Kelmo.Games.Casamento1;

/// <summary>Who looks out of a window, before and after the invitation has come.</summary>
/// <param name="Correct">Somebody who comes to the feast.</param>
/// <param name="Guest">How they look when they come out of the door.</param>
/// <param name="Empty">The window when they have left it.</param>
public sealed record PBC1_Window(bool Correct, Picture Normal, Picture AfterHit, Figure? Guest = null, Picture? Empty = null) : IPictureHolder
{
    /// <summary>What the street needs when it opens.</summary>
    public IEnumerable<Picture> Pictures => [Normal];
}
