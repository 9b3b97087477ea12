namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Remembers what was right and wrong in a word: it is done when all its pieces are right, and begins anew when all were wrong.</summary>
sealed class SD2_WordBehaviour(SD2_GameManager gameManager) : Component
{
    /// <summary>Light enough to be read on every cloth.</summary>
    static readonly SKColor green = Mix(Meadow, Mint, 0.45f);

    public required int numberOfSyllables;

    /// <summary>True for each piece that was painted right, false for the first wrong colour of a fresh one.</summary>
    public readonly List<bool> allSyllablesRight = [];

    /// <summary>Whose records those are: a piece that was wrong at first and then right stands here twice.</summary>
    public readonly List<SceneObject> mySyllables = [];

    public bool IsDone => allSyllablesRight.Count(it => it) >= numberOfSyllables;

    public void Add(SceneObject syllable, bool isRight)
    {
        mySyllables.Add(syllable);
        allSyllablesRight.Add(isRight);
        if (isRight) CheckIfAllSyllablesAreRight();
        else CheckListForFinishFalse();
    }

    void CheckIfAllSyllablesAreRight()
    {
        if (!IsDone) return;
        World.Current.Log.Write($"{allSyllablesRight.Count(it => it)}");
        foreach (SceneObject syllable in mySyllables.Distinct())
        {
            syllable.PunchScale(new Vector2(0.2f), 0.6f, vibrato: 4);
            syllable.Tree().Select(it => it.Find<Label>()).First(it => it is not null)!.Style = Pictures.Letters(green, numberOfSyllables);
        }
        gameManager.AddRightWord();
    }

    void CheckListForFinishFalse()
    {
        if (allSyllablesRight.Count(it => !it) < numberOfSyllables) return;
        gameManager.wrongSound.Play();
        ClearAllMySyllables();
    }

    /// <summary>What is right by now stays, with its record: it can't be painted again.</summary>
    void ClearAllMySyllables()
    {
        for (int i = mySyllables.Count - 1; i >= 0; i--)
        {
            if (allSyllablesRight[i]) continue;
            mySyllables[i].Find<SD2_SyllableBehaviour>()?.ClearPiece();
            mySyllables.RemoveAt(i);
            allSyllablesRight.RemoveAt(i);
        }
    }
}
