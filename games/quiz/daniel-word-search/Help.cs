namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A hand runs over the first word until that, or another, is found. Later the cards hop of the words that are still hidden.</summary>
static class Help
{
    public static SceneObject Example(DCL_GameManager game) => new("Example")
    {
        new IdleHelp(() =>
        {
            IReadOnlyList<Letter> word = game.currentBoard!.Words[0].Letters;
            return new PointingHand(word[0].WorldPosition, word[^1].WorldPosition) { Drags = true, IsSlow = true };
        }, first: 2.5f) { Runs = () => game.IsPlaying && IsNew(game) },
    };

    public static SceneObject Wanted(DCL_GameManager game) => new("Wanted")
    {
        IdleHelp.HowToChoose(game.Cards.Where(card => !card.IsFound), () => game.IsPlaying && !IsNew(game), first: 16),
    };

    /// <summary>No word has been found yet.</summary>
    static bool IsNew(DCL_GameManager game) => game is { currentLevel: 1, currentBoard.numberOfWordsFound: 0 };
}
