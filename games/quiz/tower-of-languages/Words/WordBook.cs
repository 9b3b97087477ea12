namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// Lies open at the word that is asked for: on the right page it stands in the language of the child on the left one. Arrows bring
/// the next child, a tap on the picture the next word.
/// </summary>
sealed class WordBook : SceneObject
{
    const int WordCount = 11;

    readonly AudioClip translateAudio = Sounds.Effect("page");
    readonly Label wordTranslated = new("", new TextStyle(50, Cocoa, Weight.Bold) { Width = 196, Lines = 1 });
    readonly Image meaning = new() { Touchable = true }, face = new(), sign = new();
    readonly SpokenText voice = new();
    readonly Words words;
    readonly SceneObject found;
    int indexWord, indexLanguage;

    public WordBook(Words words, Place at) : base("Word book", at)
    {
        this.words = words;
        found = new Prop(Ui.Right, at: (-36, 92), name: "Same language", active: false) { new PopIn(seconds: 0.3f) };
        NextLanguage = Turn("Next language", -58, Icon.Right, nextlanguageTranslate);
        Add(voice);
        Add([
            new Prop(Pictures.OpenBook),
            new SceneObject("Face", at: (-112, 80)) { face }, new SceneObject("Sign", at: (-112, 12), scale: 0.56f) { sign },
            Turn("Previous language", -166, Icon.Left, prevLanguageTranslate), NextLanguage,
            new SceneObject("Meaning", at: (112, 48)) { meaning, new Tap(nextWordTranslate) },
            new SceneObject("Translated", at: (112, -62)) { wordTranslated }, found,
        ]);
    }

    /// <summary>The word that the child is asked for, and in which language.</summary>
    public required Func<(int Word, string Language)> Wanted { get; init; }

    public SceneObject NextLanguage { get; }

    /// <summary>The word that is looked for stands there: the same picture, the same child.</summary>
    public bool IsFound => found.Active && indexWord == Wanted().Word;

    string Language => Words.All[indexLanguage];

    /// <summary>At the word that is asked for now; the language stays, and has to be found.</summary>
    public void Open()
    {
        Active = true;
        indexWord = Wanted().Word;
        TranslateWord();
    }

    public void nextWordTranslate()
    {
        indexWord = (indexWord + 1) % WordCount;
        TranslateWord();
        voice.Text = words[Words.Own][indexWord].ToLowerInvariant();
    }

    public void nextlanguageTranslate() => TurnLanguage(1);

    public void prevLanguageTranslate() => TurnLanguage(-1);

    void TurnLanguage(int by)
    {
        indexLanguage = (indexLanguage + by + Words.All.Length) % Words.All.Length;
        translateAudio.Play();
        TranslateWord();
        voice.Text = Texts.Get(Language);
    }

    void TranslateWord()
    {
        meaning.Picture = WordSigns.All[indexWord];
        wordTranslated.Text = words[Language][indexWord];
        face.Picture = Words.Face(Language);
        sign.Picture = Words.Sign(Language);
        found.Active = Language == Wanted().Language;
        if (IsFound) wordTranslated.Object.PunchScale(new(0.3f), 0.8f, vibrato: 4);
    }

    static SceneObject Turn(string name, float x, Icon icon, Action turn) => new(name, at: (x, -76)) { new RoundButton(icon, Denim, turn, radius: 45) };
}
