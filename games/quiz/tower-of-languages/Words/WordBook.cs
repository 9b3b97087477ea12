namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// Opens at the word that is asked for: on the left page as the child says it, with its picture, on the right page in another language. Arrows
/// turn the languages, a tap on the picture brings the next word.
/// </summary>
sealed class WordBook : SceneObject
{
    const int WordCount = 11;

    static readonly Picture tick = Pen.Draw(pen => pen.At(0, 0, 1.3f, () => Ui.Right.Draw(pen.Canvas)));

    readonly AudioClip translateAudio = Sounds.Effect("page");
    readonly Label word, language, wordTranslated;
    readonly Image meaning = new() { Touchable = true }, sign = new();
    readonly SpokenText voice = new();
    readonly Words words;
    readonly string[] others;
    readonly SceneObject beckons, found, foundLanguage;
    readonly Beckon beckon = new(every: 1.2f);
    int indexWord, indexLanguage;
    bool isFound;

    public WordBook(Words words, Place closedAt) : base("Word book")
    {
        this.words = words;
        others = Words.Own switch { "en" => ["pt", "es", "al", "cn", "jp", "ar"], "es" => ["en", "pt", "al", "cn", "jp", "ar"], _ => ["en", "es", "al", "cn", "jp", "ar"] };
        var style = new TextStyle(50, Cocoa, Weight.Bold) { Width = 230, Lines = 1 };
        (word, wordTranslated) = (new Label("", style), new Label("", style));
        language = new Label("", new TextStyle(27, Plum, Weight.SemiBold) { Width = 240, Lines = 1 });
        beckons = new SceneObject("Beckons") { beckon };
        (found, foundLanguage) = (new Prop(tick, at: (-244, 168), name: "Same word", active: false) { new PopIn(seconds: 0.3f) }, new Prop(tick, at: (262, 188), name: "Same language", active: false) { new PopIn(seconds: 0.3f) });
        SceneObject nextLanguage = Turn("Next language", 224, Icon.Right, nextlanguageTranslate),
            close = new("Close book", at: (300, 262)) { new RoundButton(Icon.Close, Pomegranate, CloseTranslate, radius: 46) { Key = Key.Escape, Sound = null } };
        Closed = new SceneObject("Closed book", closedAt) { beckons };
        beckons.Add(new SceneObject("Book") { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(OpenTranslate) });
        Open = new SceneObject("Open book", active: false)
        {
            Ui.Dimmed(0.5f), new PopIn(seconds: 0.3f), voice,
            new Prop(Pictures.OpenBook),
            new SceneObject("Word", at: (-160, -140), scale: 1.2f) { word },
            new SceneObject("Meaning", at: (-160, 50), scale: 2) { meaning, new Tap(nextWordTranslate) },
            new SceneObject("Sign", at: (160, 146), scale: 1.3f) { sign },
            new SceneObject("Language", at: (160, 44)) { language },
            new SceneObject("Translated", at: (160, -24), scale: 1.2f) { wordTranslated },
            Turn("Previous language", 96, Icon.Left, prevLanguageTranslate), nextLanguage,
            close, found, foundLanguage,
            new SceneObject("How to turn", order: 5) { new IdleHelp(() => new PointingHand((isFound ? close : nextLanguage).WorldPosition), patience: 4) },
        };
        TranslateWord();
    }

    /// <summary>The word that the child is asked for, and in which language.</summary>
    public required Func<(int Word, string Language)> Wanted { get; init; }

    /// <summary>Told true when it is opened, false when it is closed.</summary>
    public Action<bool>? OnOpened { get; init; }

    /// <summary>It swells until it is opened.</summary>
    public bool Invites => beckon.Enabled;

    /// <summary>As large as a balloon, since nobody guesses that one may look something up.</summary>
    public SceneObject Closed { get; }

    public SceneObject Open { get; }

    public void OpenTranslate()
    {
        beckon.Enabled = false;
        beckons.Scale = Vector2.One;
        translateAudio.Play();
        Open.Active = true;
        indexWord = Wanted().Word;
        TranslateWord();
        TickWhatIsWanted();
        OnOpened?.Invoke(true);
    }

    /// <summary>Somebody should look a word up.</summary>
    public void Invite() => beckon.Enabled = true;

    public void CloseTranslate()
    {
        translateAudio.Play();
        Open.Active = false;
        OnOpened?.Invoke(false);
    }

    public void nextWordTranslate()
    {
        indexWord = (indexWord + 1) % WordCount;
        TranslateWord();
        TickWhatIsWanted();
        voice.Text = word.Text.ToLowerInvariant();
    }

    public void nextlanguageTranslate() => TurnLanguage(1);

    public void prevLanguageTranslate() => TurnLanguage(-1);

    void TurnLanguage(int by)
    {
        indexLanguage = (indexLanguage + by + others.Length) % others.Length;
        TranslateWord();
        TickWhatIsWanted();
        voice.Text = Texts.Get(others[indexLanguage]);
    }

    /// <summary>The same picture as in the question, the same sign: with both, the word that is looked for stands there.</summary>
    void TickWhatIsWanted()
    {
        (int asked, string language) = Wanted();
        bool isOwn = language == Words.Own;                           // then it stands on the left page
        found.Active = indexWord == asked;
        foundLanguage.Active = others[indexLanguage] == language;
        isFound = found.Active && (isOwn || foundLanguage.Active);
        if (isFound) (isOwn ? word : wordTranslated).Object.PunchScale(new(0.3f), 0.8f, vibrato: 4);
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

    static SceneObject Turn(string name, float x, Icon icon, Action turn) => new(name, at: (x, -140)) { new RoundButton(icon, Denim, turn, radius: 52) };
}
