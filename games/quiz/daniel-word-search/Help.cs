namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A hand runs over the very first word, and over all that are still hidden for who has lost. Else the cards of those words hop.</summary>
static class Help
{
    public static SceneObject Example(DCL_GameManager game) => new("Example")
    {
        new IdleHelp(() =>
        {
            IReadOnlyList<Letter> word = game.currentBoard!.Next!.Letters;
            return new PointingHand(word[0].WorldPosition, word[^1].WorldPosition) { Drags = true, IsSlow = true };
        }, first: 2.5f, patience: 4) { Runs = () => game.IsPlaying && Leads(game) },
    };

    public static SceneObject Wanted(DCL_GameManager game) => new("Wanted")
    {
        IdleHelp.HowToChoose(game.Cards.Where(card => !card.IsFound), () => game.IsPlaying && !Leads(game)),
    };

    static bool Leads(DCL_GameManager game) => Led.HasLost || game is { currentLevel: 1, currentBoard.numberOfWordsFound: 0 };
}
