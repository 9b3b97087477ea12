namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A word in the wall, in its letters' order. It lies behind them, and lights up when it is found.</summary>
sealed class DCL_AnswerComponent(DCL_WordHuntBoard myFatherWordHuntBoard, int myID, IReadOnlyList<Letter> letters, float width) : Component
{
    const float Shines = 0.6f;

    readonly Line glow = new(width, Sun);

    /// <summary>Its place in the sentence, from 0 on.</summary>
    public int ID => myID;

    public IReadOnlyList<Letter> Letters => letters;

    /// <summary>Some of it gleams already: then a tap on a missing letter is enough.</summary>
    public bool IsBegun => letters.Any(letter => letter.imFound);

    /// <summary>Strokes add up: it is found with the last letter that was missing, whatever the order.</summary>
    public void CheckIfFoundAllMyLetters()
    {
        if (letters.All(letter => letter.imFound)) FoundThisWord();
    }

    protected override void OnCreated() => Object.Add(glow);

    void FoundThisWord()
    {
        glow.Add(letters[0].Position);
        glow.Add(letters[^1].Position);
        Object.Alpha = 0;
        Object.FadeTo(1, Shines);
        foreach (var (i, letter) in letters.Index()) letter.Later(i * 0.09f, letter.Touch);
        myFatherWordHuntBoard.Take(this);
    }
}
