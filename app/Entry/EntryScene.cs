using Dravon.Loading;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>
/// The first screen: friends wave, and one large button leads in without any reading. A smaller one opens what parents need.
/// </summary>
sealed class EntryScene
{
    public const string Name = "MenuAndroid";

    /// <summary>A family that came in once finds its way by itself the next time.</summary>
    public const string EnteredKey = "entered";

    const float GreetingSeconds = 2.5f;

    static readonly PerRun<EntryForm> next = new();

    static readonly Picture ring = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 168, 150, 26), Clear(Plum, 0.25f));
        pen.Mark(Shape.Oval(0, 8, 188, 188), Milk);
        pen.Mark(Shape.Oval(0, 8, 177, 177), Sun);
    });

    readonly FullWindow window;
    readonly SceneObject panels = new("Panels");
    readonly EntryForms forms;
    readonly LoginView login;

    EntryScene()
    {
        window = FullWindow();
        forms = new(panels, next.Value);
        login = EntryPaper.Fill(forms);
        forms.Add(EntryForm.Languages, new LanguagePanel(Speak));
    }

    /// <summary>Nobody has gone on yet, or is writing something.</summary>
    public static bool IsWaiting => Scenes.Active.Name == Name && Scenes.Find<EntryForms>() is { Open: EntryForm.None };

    public static void Open(EntryForm form = EntryForm.None)
    {
        next.Value = form;
        LoadingManager.Scene.Load(Name, null, showLoading: true, orientation: ScreenOrientation.Portrait);
    }

    public static void Build(Scene scene)
    {
        scene.Add(new EntryScene().All());
        next.Value = EntryForm.None;
    }

    SceneObject[] All() =>
    [
        new("Window") { window, new KeyFocus(Sun, Cocoa) },
        new("Music") { new BackgroundMusic(Sounds.Music("home")) },
        new("App manager") { new AppManager { onAppInitialized = GoOnIfKnown } },
        new("Login") { login },
        .. Camera.IsUpright ? Upright() : Wide(),
        new Canvas { panels, new SceneObject("Forms") { forms } },
    ];

    FullWindow FullWindow() => new() { IsBusy = () => forms.IsBegun, Reopen = () => Open(forms.Open) };

    /// <summary>The friends hold the button out to the child, and the land reaches from edge to edge.</summary>
    SceneObject[] Wide()
    {
        PillButton parents = ParentsButton(height: 56);
        Vector2 size = Camera.ScreenSize;
        float scale = WelcomeLand.Scale, side = size.X / 2;
        return
        [
            new Prop(WelcomeLand.Of(size)),
            new Canvas
            {
                Neighbours.Ark((204 - side, size.Y * 0.5f - size.Y * 0.56f), 1.2f * scale),
                Neighbours.Whale((side - 160, size.Y * (0.5f - 0.72f)), 1.12f * scale),
                Neighbours.Tortoises((110 - side, size.Y * (0.5f - 0.74f)), 0.66f * scale),
                new SceneObject("Title", at: Place.Top(70 * scale)) { new Label("Kelmo", Ui.Title(116 * scale)) },
                Middle(scale),
                new SceneObject("Language", at: Place.TopRight(66, 66)) { LanguageButton() },
                new SceneObject("Parents", at: Place.BottomLeft(parents.Bounds.Width / 2 + 16, 46)) { parents },
            },
        ];
    }

    static SceneObject Middle(float scale)
    {
        SceneObject rim = new("Ring") { new Image(ring), new Beckon() }, enter = new("Enter") { EnterButton(radius: 146), new Beckon() };
        return new("Middle", at: Place.Bottom(196 * scale), scale) { Friends.AroundButton(rim, enter), Help(new(34, -40)) };
    }

    SceneObject[] Upright() =>
    [
        new Prop(Scenery.TallHills),
        new Canvas
        {
            new SceneObject("Title", at: Place.Top(220)) { new Label("Kelmo", Ui.Title(150)) },
            Friends.AboveButton(),
            new SceneObject("Enter", at: Place.Bottom(330)) { EnterButton(radius: 132), new Beckon() },
            new SceneObject("HelpPlace", at: Place.Bottom(330)) { Help(new(24, -30)) },
            new SceneObject("Language", at: Place.TopRight(76, 76)) { LanguageButton() },
            new SceneObject("Parents", at: Place.Bottom(92)) { ParentsButton(height: 84) },
        },
    ];

    static RoundButton EnterButton(float radius) => new(Icon.Play, Olive, LoginView.GoOn, radius) { Once = true, Key = Key.Enter };

    RoundButton LanguageButton() => new(Icon.Globe, Clay, () => forms.Show(EntryForm.Languages), radius: 46);

    PillButton ParentsButton(float height) => new(Texts.Get("for-parents"), Clay, () => forms.Show(EntryForm.Choices), Icon.Parent, height);

    /// <summary>A hand and a voice show the button, unless the screen goes on by itself.</summary>
    /// <param name="tip">Where its finger taps, from the button's middle.</param>
    static SceneObject Help(Vector2 tip)
    {
        var help = new SceneObject("Help", order: 5) { new IdleHelp(() => IsWaiting ? new PointingHand(tip) : null, first: GreetingSeconds, patience: 4) };
        if (!Preferences.Has(EnteredKey)) help.Add(new SpokenText(Texts.Get("tap-green")) { Delay = GreetingSeconds });
        return help;
    }

    static void GoOnIfKnown()
    {
        if (IsWaiting && Preferences.Has(EnteredKey)) LoginView.GoOn();
    }

    void Speak(LocalizationLanguage language)
    {
        if (language == LocalizationManager.Instance.CurrentLanguage)
        {
            forms.Back();
            return;
        }
        LocalizationManager.Instance.SetLanguage(language);
        Open();
    }
}
