namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A word in the wall, in its letters' order. When it is found they vanish, and lions sleep in the gap.</summary>
sealed class DCL_AnswerComponent(DCL_WordHuntBoard myFatherWordHuntBoard, int myID, IReadOnlyList<Letter> letters) : Component
{
    const float Shines = 0.35f, Vanishes = 0.4f;

    /// <summary>Its place in the sentence, from 0 on.</summary>
    public int ID => myID;

    public IReadOnlyList<Letter> Letters => letters;

    /// <summary>They are its two ends.</summary>
    public bool IsBetween(Letter? one, Letter other) => (one == letters[0] && other == letters[^1]) || (one == letters[^1] && other == letters[0]);

    /// <summary>Strokes add up: it is found with the last letter that was missing, whatever the order.</summary>
    public void CheckIfFoundAllMyLetters()
    {
        if (letters.All(letter => letter.imFound)) FoundThisWord();
    }

    /// <summary>The lions are seen one after the other.</summary>
    void FoundThisWord()
    {
        Object.Add(Lions.Behind(letters));
        foreach (var (i, letter) in letters.Index())
        {
            letter.Later(i * 0.09f, letter.Touch);
            letter.FadeTo(0, Vanishes).After(Shines + i * 0.09f);
        }
        myFatherWordHuntBoard.Take(this);
    }
}
