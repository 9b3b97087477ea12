/*
 * Shows a grid of buttons, one for each shared screen, so that the screens can be tried out by
 * hand. Build makes one MenuScene and adds what All returns; the instance lives on in the button
 * actions that captured it. Screens pairs a text key with an action, and Buttons lays those pairs
 * out in rows. The server, the leaving panel and the language panel are single objects, both
 * placed in the scene and called from the actions.
 */
using Dravon.UI;
using Painting;

namespace Kelmo.Games.KitDemo;

/// <summary>A button for each shared screen, wide or upright.</summary>
sealed class MenuScene(Scene scene)
{
    const float ButtonWidth = 330, RowHeight = 80;

    /// <summary>
    /// This has to stand in the scene as a component too: its OnCreated puts a library of its own
    /// in LoadingManager.Library, and OnDestroyed puts the earlier one back.
    /// </summary>
    readonly PretendServer server = new();
    readonly LeavingPanel leaving = new(() => true) { GoOut = () => Scenes.Load(scene.Name) };
    /// <summary>
    /// The language is set before the scene is loaded again, because the labels fetch their texts
    /// while the scene is being built and would otherwise keep the old words.
    /// </summary>
    readonly LanguagePanel languages = new(language =>
    {
        LocalizationManager.Instance.SetLanguage(language);
        Scenes.Load(scene.Name);
    });

    public static void Build(Scene scene) => scene.Add(new MenuScene(scene).All());

    SceneObject[] All() =>
    [
        new SceneObject("Server") { server },
        new SceneObject("Ground") { new Curtain(Mint) },
        new Canvas
        {
            new SceneObject("Title", at: Place.Top(80)) { new Label(Texts.Get("title"), Ui.Title(44) with { Width = Camera.ScreenSize.X - 260 }) },
            TopRow.Home(WayOut.ToShelf),
            Buttons(columns: Camera.IsUpright ? 2 : 3),
            languages,
            new SceneObject("Leaving panel", scale: Camera.IsUpright ? 0.68f : 1) { leaving },
        },
    ];

    /// <summary>
    /// The columns are centred on x = 0: three give -350, 0 and 350, two give -175 and 175. The row
    /// comes from whole-number division, so with three columns number 4 lands in the middle of the
    /// second row, at (0, 90). The order of Screens is thus the order on the page.
    /// </summary>
    IEnumerable<SceneObject> Buttons(int columns) => Screens().Select((it, number) =>
        new SceneObject(it.Term, at: ((number % columns - (columns - 1) / 2f) * (ButtonWidth + 20), 170 - number / columns * RowHeight))
        {
            // The least and the most width are the same, so a long word in some language can't
            // break the grid.
            new PillButton(Texts.Get(it.Term), Denim, it.Show, height: 58, least: ButtonWidth, most: ButtonWidth),
        });

    (string Term, Action Show)[] Screens() =>
    [
        ("end", () => CongratulationsController.Show("Menu")),
        ("end-own", () => CongratulationsController.Show("Menu", last: LastPicture)),
        ("score", () => CongratulationsController.Show(12)),
        ("pause", () => PauseModalController.Show(scene.Name, TopRow.Menu, null)),
        ("lost", () => Kelmo.Games.Generics.GameOverModal.Show(scene.Name, "GameSelection")),
        ("lost-why", () => Kelmo.Games.Generics.GameOverModal.Show(scene.Name, "GameSelection", Why.Hearts)),
        ("gate", () => ParentalController.Show(passed => PopupModal.Show(Texts.Get(passed ? "passed" : "not-passed")))),
        ("message", () => PopupModal.Show(Texts.Get("long-message"))),
        ("question", () => PopupModal.Show(Texts.Get("question-text"), null, new(Texts.Get("yes"), null), new(Texts.Get("no"), null))),
        ("reminder", () => PopUpController.Show(Texts.Get("long-message"), "kit-demo-reminder", ScreenOrientation.AutoRotation, null)),
        ("share", () => ShareSheet.Show(Photo.Take(Area.Of(new Vector2(600))), "Kelmo", Texts.Get("title"))),
        ("wait", () => LoadingController.Show(ScreenOrientation.AutoRotation)),
        ("download", () => server.Fetch("picture-book")),
        ("no-download", () => server.Fetch("nothing-there")),
        ("pieces", () => LoadingManager.Scene.Load("Pieces")),
        ("pages", () => LoadingManager.Scene.Load("Story")),
        ("rounds", () => LoadingManager.Scene.Load("Rounds")),
        ("minigame", () => LoadingManager.Scene.Load("Minigame")),
        ("leaving", leaving.Ask),
        ("languages", () => languages.Active = true),
        ("turn", () => LoadingManager.Scene.Load(
            Camera.IsUpright ? "Menu" : "Upright", orientation: Camera.IsUpright ? ScreenOrientation.LandscapeLeft : ScreenOrientation.Portrait)),
    ];

    /// <summary>
    /// Handed over as the last argument of the "end-own" screen, so it fills the scene it is given
    /// and not the menu's own.
    /// </summary>
    static void LastPicture(Scene scene) => scene.Add(
        new Prop(Scenery.Farm),
        new Person(Cast.Kiro, at: (-120, -300), scale: 1.7f, Gesture.Cheer),
        new SceneObject("Lamb", at: (140, -300), scale: 1.7f) { Animals.Lamb.View(flip: true) });
}
