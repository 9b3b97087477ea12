namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>For who has closed every page: once a hand runs over a whole word. Later the cards hop of the words that are still hidden.</summary>
static class Help
{
    public static SceneObject Example(DCL_GameManager game)
    {
        bool isSeen = false;
        return new SceneObject("Example")
        {
            new IdleHelp(() =>
            {
                IReadOnlyList<Letter> word = game.currentBoard!.Words[0].Letters;
                return new PointingHand(word[0].WorldPosition, word[^1].WorldPosition) { Drags = true, IsSlow = true, OnShown = () => isSeen = true };
            }, first: 4) { Runs = () => game is { IsPlaying: true, currentLevel: 1, currentBoard.numberOfWordsFound: 0 } && !isSeen },
        };
    }

    public static SceneObject Wanted(DCL_GameManager game) => new("Wanted") { IdleHelp.HowToChoose(game.Cards.Where(card => !card.IsFound), () => game.IsPlaying, first: 16) };
}
