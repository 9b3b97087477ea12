namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// A tap opens it at the word that is asked for: on the right page it stands in the language of the child on the left one, who says
/// it. Arrows bring the next child, a tap on the picture the next word.
/// </summary>
sealed class WordBook : SceneObject
{
    const int WordCount = 11;

    readonly AudioClip translateAudio = Sounds.Effect("page");
    readonly Label wordTranslated = new("", new TextStyle(50, Cocoa, Weight.Bold) { Width = 196, Lines = 1 });
    readonly Image meaning = new() { Touchable = true }, face = new() { Touchable = true }, sign = new();
    readonly Words words;
    readonly SceneObject closed, translate;
    int indexWord, indexLanguage;

    public WordBook(Words words, Place at) : base("Word book", at)
    {
        this.words = words;
        Add(closed = new SceneObject("Closed book", at: (150, -14), scale: 0.8f) { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(OpenTranslate) });
        Add(translate = new SceneObject("Open book", active: false)
        {
            new PopIn(seconds: 0.25f), new Prop(Pictures.OpenBook),
            new SceneObject("Face", at: (-112, 80)) { face, new Tap(Say) }, new SceneObject("Sign", at: (-112, 12), scale: 0.56f) { sign },
            Turn("Previous language", -166, Icon.Left, prevLanguageTranslate), Turn("Next language", -58, Icon.Right, nextlanguageTranslate),
            new SceneObject("Meaning", at: (112, 48)) { meaning, new Tap(nextWordTranslate) },
            new SceneObject("Translated", at: (112, -62)) { wordTranslated },
            new SceneObject("Close book", at: (214, 130)) { new RoundButton(Icon.Close, Pomegranate, CloseTranslate, radius: 34) { Sound = null } },
        });
    }

    /// <summary>The word that the child is asked for.</summary>
    public required Func<int> Wanted { get; init; }

    string Language => Words.All[indexLanguage];

    public void OpenTranslate()
    {
        indexWord = Wanted();
        Show(isOpen: true);
        TranslateWord();
    }

    public void CloseTranslate() => Show(isOpen: false);

    public void nextWordTranslate()
    {
        indexWord = (indexWord + 1) % WordCount;
        TranslateWord();
    }

    public void nextlanguageTranslate() => TurnLanguage(1);

    public void prevLanguageTranslate() => TurnLanguage(-1);

    /// <summary>Lies there, closed, for the next word.</summary>
    public void PutBack() => (Active, closed.Active, translate.Active) = (true, true, false);

    void Show(bool isOpen)
    {
        (closed.Active, translate.Active) = (!isOpen, isOpen);
        translateAudio.Play();
    }

    void TurnLanguage(int by)
    {
        indexLanguage = (indexLanguage + by + Words.All.Length) % Words.All.Length;
        translateAudio.Play();
        TranslateWord();
    }

    void TranslateWord()
    {
        meaning.Picture = WordSigns.All[indexWord];
        wordTranslated.Text = words[Language][indexWord];
        face.Picture = Words.Face(Language);
        sign.Picture = Words.Sign(Language);
        Say();
    }

    void Say() => World.Current.Mixer.Play(words.Said(Language, indexWord));

    static SceneObject Turn(string name, float x, Icon icon, Action turn) => new(name, at: (x, -76)) { new RoundButton(icon, Denim, turn, radius: 45) };
}
