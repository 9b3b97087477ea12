namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>Who is led sees a hand run over a word that is still hidden. Else the cards of those words hop.</summary>
static class Help
{
    /// <summary>Seconds in which who looks for a word by himself finds it.</summary>
    const float Searching = 12;

    public static SceneObject Example(DCL_GameManager game) => new("Example")
    {
        new IdleHelp(() =>
        {
            IReadOnlyList<Letter> word = game.currentBoard!.Next!.Letters;
            return new PointingHand(word[0].WorldPosition, word[^1].WorldPosition) { Drags = true, IsSlow = true };
        }, first: 2.5f, patience: Searching) { Runs = () => game.IsPlaying && Led.Now },
    };

    public static SceneObject Wanted(DCL_GameManager game) => new("Wanted")
    {
        IdleHelp.HowToChoose(game.Cards.Where(card => !card.IsFound), () => game.IsPlaying && !Led.Now),
    };
}
