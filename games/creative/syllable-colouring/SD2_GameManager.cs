namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Knows which colours suit which words, and when all words of a board are right.</summary>
sealed class SD2_GameManager : Component
{
    const float PanelAfter = 2;

    static readonly IReadOnlyDictionary<string, string> answers = new Dictionary<string, string>
    {
        ["monossilaba"] = "neutra", ["dissilaba"] = "primaria", ["trissilaba"] = "secundaria", ["polissilaba"] = "terciaria",
    };

    public readonly AudioClip clickSound = Sounds.Effect("tap"), wrongSound = Sounds.Effect("wrong"), rightSound = Sounds.Effect("right");

    /// <summary>Of the colour picked last; empty until then.</summary>
    public string currentColorClassification = "";

    /// <summary>Of the piece that was tapped last.</summary>
    public string currentSyllableClassification = "";

    /// <summary>How many words must be right.</summary>
    public required int totalNumberOfWords;

    /// <summary>Comes after this board; nothing after the last one.</summary>
    public required string? sceneToGo;

    public readonly List<bool> allWordsCorrect = [];
    public required SceneObject youWinLevelPanel;

    readonly FirstOnly won = new();

    /// <summary>Something was given a colour that doesn't suit it.</summary>
    public bool HasErred { get; private set; }

    /// <summary>Where a wrong colour drips.</summary>
    public required Action<Dye, Vector2> Drip { get; init; }

    public required Action WordDone { get; init; }

    public static bool Suits(string syllableClass, string colorClass) => answers.GetValueOrDefault(syllableClass) == colorClass;

    public bool CheckIfAwnserIsCorrect() => Suits(currentSyllableClassification, currentColorClassification);

    public void Spill(Dye dye, Vector2 from)
    {
        HasErred = true;
        Drip(dye, from);
    }

    public void AddRightWord()
    {
        rightSound.Play();
        WordDone();
        allWordsCorrect.Add(true);
        Run(CheckInGameManagerIfLevelIsOver());
    }

    public void GoToNextLevel()
    {
        if (sceneToGo is null) CongratulationsController.Show("GameSelection");
        else Scenes.Load(sceneToGo);
    }

    IEnumerator<Wait> CheckInGameManagerIfLevelIsOver()
    {
        yield return Wait.Seconds(PanelAfter);
        if (allWordsCorrect.Count == totalNumberOfWords && won.Take()) YouWinLevel();
    }

    void YouWinLevel()
    {
        rightSound.Play();
        youWinLevelPanel.Active = true;
    }
}
