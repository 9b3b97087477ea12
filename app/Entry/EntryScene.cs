using Dravon.Loading;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>
/// The first screen: friends wave, and one large button leads in without any reading. A smaller one opens what parents need.
/// </summary>
static class EntryScene
{
    public const string Name = "MenuAndroid";

    /// <summary>A family that came in once finds its way by itself the next time.</summary>
    public const string EnteredKey = "entered";

    const float GreetingSeconds = 2.5f;

    static readonly PerRun<EntryForm> next = new();

    /// <summary>Nobody has gone on yet, or is writing something.</summary>
    public static bool IsWaiting => Scenes.Active.Name == Name && Scenes.Find<EntryForms>() is { Open: EntryForm.None };

    public static void Open(EntryForm form = EntryForm.None)
    {
        next.Value = form;
        LoadingManager.Scene.Load(Name, null, showLoading: true, orientation: ScreenOrientation.Portrait);
    }

    public static void Build(Scene scene)
    {
        var panels = new SceneObject("Panels");
        var forms = new EntryForms(panels, next.Value);
        next.Value = EntryForm.None;
        LoginView login = EntryPaper.Fill(forms);
        forms.Add(EntryForm.Languages, new LanguagePanel(Speak));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new SceneObject("App manager") { new AppManager { onAppInitialized = GoOnIfKnown } },
            new SceneObject("Login") { login },
            new Prop(Scenery.TallHills),
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(220)) { new Label("Kelmo", Ui.Title(150)) },
                Friends(),
                new SceneObject("Enter", at: Place.Bottom(330)) { new RoundButton(Icon.Play, Olive, LoginView.GoOn, radius: 132) { Once = true, Key = Key.Enter }, new Beckon() },
                Help(),
                new SceneObject("Language", at: Place.TopRight(76, 76)) { new RoundButton(Icon.Globe, Clay, () => forms.Show(EntryForm.Languages), radius: 50) },
                new SceneObject("Parents", at: Place.Bottom(92)) { new PillButton(Texts.Get("for-parents"), Clay, () => forms.Show(EntryForm.Choices), Icon.Parent, height: 84) },
            },
            new Canvas { panels, new SceneObject("Forms") { forms } });
    }

    static SceneObject Friends() => new("Friends")
    {
        new SceneObject("Kiro", at: (0, -150), scale: 2.6f) { new FigureView(Cast.Kiro, Gesture.Wave) },
        new SceneObject("Nuva", at: (-238, -400), scale: 1.8f) { new FigureView(Cast.Nuva, Gesture.Wave) },
        new SceneObject("Miriam", at: (238, -400), scale: 1.8f) { new FigureView(Cast.Miriam, Gesture.Glad) },
    };

    /// <summary>A hand and a voice show the button, unless the screen goes on by itself.</summary>
    static SceneObject Help()
    {
        var help = new SceneObject("Help", at: Place.Bottom(330), order: 5) { new IdleHelp(() => IsWaiting ? new PointingHand(new Vector2(24, -30)) : null, first: GreetingSeconds) };
        if (!Preferences.Has(EnteredKey)) help.Add(new SpokenText(Texts.Get("tap-green")) { Delay = GreetingSeconds });
        return help;
    }

    static void GoOnIfKnown()
    {
        if (IsWaiting && Preferences.Has(EnteredKey)) LoginView.GoOn();
    }

    static void Speak(LocalizationLanguage language)
    {
        LocalizationManager.Instance.SetLanguage(language);
        Open();
    }
}
