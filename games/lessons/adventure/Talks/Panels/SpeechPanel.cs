namespace Brotevo;

/// <summary>A paper at the upper edge with a face and words, or the virtue that the next question is about, as a picture and its name.</summary>
sealed class SpeechPanel
{
    /// <summary>So much lower the panel lies while somebody speaks.</summary>
    const float Lowered = 111;

    /// <summary>The paper lies so far right of the middle: the pause needs room.</summary>
    internal const float BesidePause = 46;

    /// <summary>A question lies higher than other words, and on less paper: the answers need the room.</summary>
    const float AskedHigh = 128, AskedAt = 32;

    /// <summary>Where a face, or what takes its place, and the button that reads aloud lie on each paper.</summary>
    const float Left = -462, Right = 382;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, 1100, 190, 36, Milk, 9, gleam: false)),
        shining = Pen.Draw(pen => Wood.Box(pen, 1100, 190, 36, Mix(Sun, Milk, 0.62f), 9, gleam: false)),
        ribbon = Pen.Draw(pen => Wood.Box(pen, 330, 56, 28, Lake, 6)),
        sheet = Pen.Draw(pen => Wood.Box(pen, 1100, AskedHigh, 36, Milk, 9, gleam: false)),
        banner = Pen.Draw(pen => Wood.Box(pen, 420, 88, 36, Plum, 8)),
        discovery = Ui.Seal(Icon.Star, Sun, 64);

    readonly SpokenText voice = new();
    readonly SceneObject next;

    // Somebody speaks.
    readonly Label name = new("", new TextStyle(28, Milk, Weight.Bold) { Width = 290, Lines = 1 }),
        words = new("", Ui.Reading(700, 32) with { Align = SkiaSharp.SKTextAlign.Left, Height = 140 });
    readonly Image face = new();
    readonly SceneObject background = new("Paper", active: false) { new Image(paper) { Touchable = true } },
        found = new("Discovery", active: false) { new Image(shining) { Touchable = true }, new SceneObject("Star", at: (Left, 0)) { new Image(discovery) } };

    // He asks.
    readonly Label question = new("", Ui.Reading(640, 42) with
    {
        Weight = Weight.SemiBold,
        Align = SkiaSharp.SKTextAlign.Left,
        Height = PanelIntroductionBehaviour.AskedRoom,
    });
    readonly Image topic = new(), asker = new();

    // The virtue that it is about.
    readonly Label virtue = new("", Ui.Title(42) with { Width = 330, Lines = 1 });
    readonly Image scene = new();

    SpeechPanel(SceneObject next) => this.next = next;

    /// <param name="next">The green arrow.</param>
    public static SceneObject Make(SceneObject next) => new SpeechPanel(next).All();

    SceneObject All()
    {
        SceneObject[] speech = Speech(), talk = [background, .. speech, next];
        SceneObject asked = Asked(), theme = Theme();
        return new SceneObject("Speech")
        {
            new PanelIntroductionBehaviour
            {
                m_introductionText = name, m_conversationText = words, m_quizTheme = virtue, Asked = question, About = topic, Asker = asker,
                m_virtueImage = scene, m_npcDialogImage = face, m_introBG = background, m_introDiscoveryImage = found,
                voice = voice, m_textTyping = TextWriter.Ticks,
                m_introductionMode = [.. talk, found], m_conversationMode = talk,
                m_quizQuestionMode = [asked, next], m_quizMode = [asked], m_quizThemeMode = [theme, next], m_messageMode = [theme],
            },
            new SceneObject("Box", at: Place.Top(134 - Lowered, BesidePause)) { voice, background, found, speech, asked, theme, next },
        };
    }

    SceneObject[] Speech() =>
    [
        new("Face", at: (Left, 0), active: false) { face },
        new("Name", at: (-300, 96), active: false) { new Image(ribbon), new SceneObject("Word") { name } },
        new("Words", at: (-12, -6), active: false) { words },
        new("Read aloud", at: (Right, 0), active: false) { voice.Button(32) },
    ];

    SceneObject Asked() => new("Asked", at: (0, AskedAt), active: false)
    {
        new Image(sheet) { Touchable = true },
        new SceneObject("Asker", at: (-490, 0)) { asker },
        new SceneObject("About", at: (-384, 2)) { topic },
        new SceneObject("Question", at: (6, 0)) { question },
        new SceneObject("Read aloud", at: (Right, 0)) { voice.Button(32) },
    };

    SceneObject Theme() => new("Virtue", at: (0, -40), active: false)
    {
        new SceneObject("Sign") { new SceneObject("Banner") { new Image(banner) { Touchable = true } }, new SceneObject("Word") { virtue } },
        new SceneObject("Meaning", at: (-190, 0)) { scene, new PopIn() },
    };
}
