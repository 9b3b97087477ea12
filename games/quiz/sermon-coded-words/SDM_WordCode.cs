namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>A word of the board: its clue, its hints, and what other words have told of it.</summary>
sealed class SDM_WordCode(Clue clue)
{
    /// <summary>Letters that a solved word has in common with this one.</summary>
    readonly HashSet<int> mutualLetters = [];

    public Clue Clue => clue;

    /// <summary>Each hint lays one right letter.</summary>
    public int RemainingHints { get; set; } = 3;

    public bool Finished { get; private set; }

    /// <summary>Those that no other word has told.</summary>
    public int[] OwnLetters => [.. Enumerable.Range(0, clue.Sentence.Word.Length).Except(mutualLetters)];

    /// <summary>Where a letter is shared, here and in the other word.</summary>
    public List<(int Own, SDM_WordCode Other, int Theirs)> Shared { get; } = [];

    public static SDM_WordCode[] Of(Clue[] clues)
    {
        SDM_WordCode[] words = [.. clues.Select(clue => new SDM_WordCode(clue))];
        foreach (SDM_WordCode word in words)
        {
            if (word.Clue.Shares is null) continue;
            SDM_WordCode other = words.Single(it => it.Clue.Sentence.Word == word.Clue.Shares);
            string own = word.Clue.Sentence.Word, theirs = other.Clue.Sentence.Word;
            int at = own.IndexOfAny([.. theirs]);
            word.Shared.Add((at, other, theirs.IndexOf(own[at])));
            other.Shared.Add((theirs.IndexOf(own[at]), word, at));
        }
        return words;
    }

    /// <summary>What is known of it lies in the row: all letters, or those that a solved word has in common with it.</summary>
    public void Lay(LetterRow row)
    {
        for (int i = 0; i < row.Boxes.Count; i++)
            if (Finished || mutualLetters.Contains(i)) row.Reveal(i, stays: true);
    }

    public void Finish()
    {
        Finished = true;
        foreach (var (_, other, theirs) in Shared) other.mutualLetters.Add(theirs);
    }
}
