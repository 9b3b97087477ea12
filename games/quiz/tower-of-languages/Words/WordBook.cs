namespace Kelmo.Games.TorreDeBabel2;

/// <summary>On the left page a word in the child's own language, on the right one the same in another. Each page has arrows of its own, and it opens where it was left.</summary>
sealed class WordBook : SceneObject
{
    readonly AudioClip translateAudio = Sounds.Effect("page");
    readonly Label word = new("", Written(44)), language = new("", Written(24)), wordTranslated = new("", Written(38));
    readonly Image meaning = new() { Touchable = true }, face = new() { Touchable = true }, balloon = new();
    readonly Words words;
    readonly SpokenText voice;
    readonly SceneObject closed, translate;
    int indexWord, indexLanguage;

    /// <summary>The page that helps now: a hand shows which arrows lead there. One's own language is on every page.</summary>
    public (int Word, string Language) Sought { get; set; }

    /// <param name="voice">Says what the child's own language has for it. The other words are read.</param>
    public WordBook(Words words, SpokenText voice, Place at) : base("Word book", at)
    {
        (this.words, this.voice) = (words, voice);
        Add(closed = new SceneObject("Closed book", at: (176, -14), scale: 0.8f) { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(OpenTranslate) });
        SceneObject nextWord = Turn("Next word", -72, Icon.Right, nextWordTranslate), nextLanguage = Turn("Next language", 168, Icon.Right, nextlanguageTranslate);
        Add(translate = new SceneObject("Open book", at: (-54, 16), scale: 1.16f, active: false)
        {
            new PopIn(seconds: 0.25f), new Prop(Pictures.OpenBook),
            new SceneObject("Meaning", at: (-120, 64)) { meaning, new Tap(SayWord) }, new SceneObject("Word", at: (-120, -10)) { word },
            Turn("Previous word", -168, Icon.Left, prevWordTranslate), nextWord,
            new SceneObject("Face", at: (120, 84), scale: 0.74f) { face, new Tap(SayLanguage) }, new SceneObject("Language", at: (120, 36)) { language },
            new SceneObject("Balloon", at: (120, -8)) { balloon }, new SceneObject("Translated", at: (120, -8)) { wordTranslated },
            Turn("Previous language", 72, Icon.Left, prevLanguageTranslate), nextLanguage,
            new SceneObject("Help", order: 2) { new PressHere { { nextWord, () => indexWord != Sought.Word }, { nextLanguage, () => Language != Sought.Language && Sought.Language != Words.Own } } },
            new SceneObject("Close book", at: (236, 130)) { new RoundButton(Icon.Close, Pomegranate, CloseTranslate, radius: 32) { Sound = null } },
        });
        TranslateWord();
    }

    string Language => Words.Others[indexLanguage];

    public void OpenTranslate() => Show(isOpen: true);

    public void CloseTranslate() => Show(isOpen: false);

    public void nextWordTranslate() => TurnWord(1);

    public void prevWordTranslate() => TurnWord(-1);

    public void nextlanguageTranslate() => TurnLanguage(1);

    public void prevLanguageTranslate() => TurnLanguage(-1);

    /// <summary>Lies there, closed, for the next word.</summary>
    public void PutBack() => (Active, closed.Active, translate.Active) = (true, true, false);

    void Show(bool isOpen)
    {
        (closed.Active, translate.Active) = (!isOpen, isOpen);
        translateAudio.Play();
    }

    void TurnWord(int by)
    {
        indexWord = (indexWord + by + Words.Count) % Words.Count;
        TranslateWord();
        SayWord();
    }

    void TurnLanguage(int by)
    {
        indexLanguage = (indexLanguage + by + Words.Others.Length) % Words.Others.Length;
        TranslateWord();
        SayLanguage();
    }

    void TranslateWord()
    {
        meaning.Picture = WordSigns.All[indexWord];
        word.Text = words[Words.Own][indexWord];
        face.Picture = Words.Face(Language);
        balloon.Picture = Pictures.Written[Language];
        language.Text = Texts.Get(Language).ToUpperInvariant();
        wordTranslated.Text = words[Language][indexWord];
    }

    void SayWord() => voice.Text = word.Text;

    void SayLanguage() => voice.Text = Texts.Get(Language);

    static TextStyle Written(float size) => new(size, Cocoa, Weight.Bold) { Width = 196, Lines = 1 };

    static SceneObject Turn(string name, float x, Icon icon, Action turn) => new(name, at: (x, -78)) { new RoundButton(icon, Denim, turn, radius: 40) };
}
