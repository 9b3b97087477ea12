/*
 * Keeps two positions, one among the words and one among the languages, and fills both pages from
 * them. The turn buttons lead to TurnWord or TurnLanguage, which move one position, have
 * TranslateWord refill the pages and then give the voice its text. Closed and Open are separate
 * objects that the constructor does not add to the book itself, so the caller places them. Closing
 * only switches Open off, so the book reopens where it was left.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>On the left page a word as the child says it, with its picture, on the right page the same word in another language. Both can be turned by themselves.</summary>
sealed class WordBook : SceneObject
{
    /// <summary>
    /// Each word list and WordSigns.All need an entry for every index from 0 to 10.
    /// </summary>
    const int WordCount = 11;

    readonly AudioClip translateAudio = Sounds.Effect("page");
    readonly Label word, language, wordTranslated;
    readonly Image meaning = new(), sign = new();
    readonly SpokenText voice = new();
    readonly Words words;
    readonly string[] others;
    readonly SceneObject beckons;
    int indexWord, indexLanguage;

    public WordBook(Words words, Place closedAt) : base("Word book")
    {
        this.words = words;
        // Leaves out the player's own language, so each list has six; any code other than en and
        // es gets the list without Portuguese.
        others = Words.Own switch { "en" => ["pt", "es", "al", "cn", "jp", "ar"], "es" => ["en", "pt", "al", "cn", "jp", "ar"], _ => ["en", "es", "al", "cn", "jp", "ar"] };
        var style = new TextStyle(50, Cocoa, Weight.Bold) { Width = 246, Lines = 1 };
        (word, wordTranslated) = (new Label("", style), new Label("", style));
        language = new Label("", new TextStyle(27, Plum, Weight.SemiBold) { Width = 240, Lines = 1 });
        beckons = new SceneObject("Beckons") { new Beckon(every: 1.2f) };
        Closed = new SceneObject("Closed book", closedAt) { beckons };
        beckons.Add(new SceneObject("Book") { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(OpenTranslate) });
        Open = new SceneObject("Open book", at: (0, 20), active: false)
        {
            Ui.Dimmed(0.5f), new PopIn(seconds: 0.3f), voice,
            new Prop(Pictures.OpenBook),
            new SceneObject("Word", at: (-160, -8)) { word },
            new SceneObject("Meaning", at: (-160, 112), scale: 1.3f) { meaning },
            new SceneObject("Sign", at: (160, 142), scale: 1.15f) { sign },
            new SceneObject("Language", at: (160, 56)) { language },
            new SceneObject("Translated", at: (160, -8)) { wordTranslated },
            Turn("Previous word", -224, Icon.Left, prevWordTranslate), Turn("Next word", -96, Icon.Right, nextWordTranslate),
            Turn("Previous language", 96, Icon.Left, prevLanguageTranslate), Turn("Next language", 224, Icon.Right, nextlanguageTranslate),
            new SceneObject("Close book", at: (300, 262)) { new RoundButton(Icon.Close, Pomegranate, CloseTranslate, radius: 46) { Key = Key.Escape, Sound = null } },
        };
        // Fills the pages for word 0 and the first other language; the voice gets no text yet, as
        // only turning sets it.
        TranslateWord();
    }

    /// <summary>As large as a balloon, since nobody guesses that one may look something up.</summary>
    public SceneObject Closed { get; }

    public SceneObject Open { get; }

    public void OpenTranslate()
    {
        beckons.Find<Beckon>()?.Enabled = false;
        // The beckoning may have been stopped in mid-movement, so the size is put back.
        beckons.Scale = Vector2.One;
        translateAudio.Play();
        Open.Active = true;
    }

    public void CloseTranslate()
    {
        translateAudio.Play();
        Open.Active = false;
    }

    public void nextWordTranslate() => TurnWord(1);

    public void prevWordTranslate() => TurnWord(-1);

    public void nextlanguageTranslate() => TurnLanguage(1);

    public void prevLanguageTranslate() => TurnLanguage(-1);

    void TurnWord(int by)
    {
        // Adding WordCount keeps the remainder from going negative: back from 0 gives (0 - 1 + 11)
        // % 11 = 10, on from 10 gives 22 % 11 = 0.
        indexWord = (indexWord + by + WordCount) % WordCount;
        TranslateWord();
        voice.Text = word.Text.ToLowerInvariant();
    }

    void TurnLanguage(int by)
    {
        indexLanguage = (indexLanguage + by + others.Length) % others.Length;
        TranslateWord();
        // Says the name of the language, not the translated word.
        voice.Text = Texts.Get(others[indexLanguage]);
    }

    void TranslateWord()
    {
        string other = others[indexLanguage];
        meaning.Picture = WordSigns.All[indexWord];
        word.Text = words[Words.Own][indexWord];
        wordTranslated.Text = words[other][indexWord];
        language.Text = Texts.Get(other).ToUpperInvariant();
        sign.Picture = Words.Sign(other);
    }

    /// <summary>
    /// Each pair of buttons sits 64 to either side of the middle of its page, which is at x = -160
    /// or 160.
    /// </summary>
    static SceneObject Turn(string name, float x, Icon icon, Action turn) => new(name, at: (x, -140)) { new RoundButton(icon, Denim, turn, radius: 46) };
}
