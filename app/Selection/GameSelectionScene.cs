using Dravon.UI;

namespace Kelmo.App;

/// <summary>The screen of a theme: its games stand in its own land, in a row that a finger pushes, the story film first.</summary>
sealed class GameSelectionScene
{
    public const string Name = "GameSelection";

    const float RowHeight = 590;

    /// <summary>In a window that is nearly as high as wide, all is larger, but the film is always seen whole.</summary>
    const float MostGrown = 1.2f, Narrowest = 654;

    readonly Utils.SceneOrientation orientation = new();              // some games leave it upright
    readonly FullWindow window;
    readonly float size;
    readonly SceneObject screen = new("Screen"), cards = new("Cards") { new ShelfRow() }, parents, tidying;
    readonly GameSelection selection;

    GameSelectionScene()
    {
        window = FullWindow();
        size = MathF.Min(MathF.Min(MostGrown, Camera.ScreenSize.Y / 720), Camera.ScreenSize.X / Narrowest);
        selection = new()
        {
            m_screen = screen, m_contentRect = cards, m_classSlotsTemplate = SlotCards.Make,
            m_scroll = new ScrollView(Camera.ScreenSize.X / size, RowHeight, cards) { Vertical = false, Margin = 26 },
            onExcludeConfirm = () => Tidy(false),
        };
        selection.m_loading = new LoadingScreen(leave: selection.BackButton, active: false);
        (parents, tidying) = (Parents(), Tidying());
        selection.BuildIfPossible();
        screen.Add([Title(), Row(), Back(), parents, tidying]);
    }

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        scene.Add(new GameSelectionScene().All());
    }

    SceneObject[] All() =>
    [
        new("Window") { orientation, window, new KeyFocus(Sun, Cocoa) },
        new("Music") { new BackgroundMusic(Sounds.Music("home")) },
        new Prop(ThemeLand.Of(AppController.SELECTED_WEEK), scale: MathF.Max(Camera.ScreenSize.X / 1280, Camera.ScreenSize.Y / 720)),
        new Canvas { screen, new SceneObject("Selection") { selection } },
        selection.m_loading!,
    ];

    FullWindow FullWindow() => new(always: true) { IsBusy = () => tidying.Active, Reopen = () => selection.ReopenHere() };

    static SceneObject Title()
    {
        TextStyle style = Ui.Title(60) with { Width = MathF.Min(900, Camera.ScreenSize.X - 270), Lines = 1 };
        return new("Title", at: Place.Top(66)) { new Label(Themes.Of(AppController.SELECTED_WEEK).Title.Now, style) };
    }

    SceneObject Row() => new("Row", at: Place.Bottom(RowHeight / 2 * size + (Camera.ScreenSize.Y - 720) * 0.12f), scale: size)
    {
        selection.m_scroll!, cards, new SceneObject("Arrows") { new ShelfArrows(selection.m_scroll!, Camera.ScreenSize.X / size) },
    };

    SceneObject Back() => new("Back", at: Place.TopLeft(72, 68))
    {
        new RoundButton(Icon.Map, Lake, selection.BackButton, radius: 50) { Key = Key.Escape, Once = true },
    };

    /// <summary>Only where games are fetched: the program's own can't be removed.</summary>
    SceneObject Parents() => new("Parents", at: Place.TopRight(62, 62), active: Services.Setting("content") is not null)
    {
        new RoundButton(Icon.Parent, Clay, () => ParentalController.Show(passed => Tidy(passed)), radius: 34),
    };

    SceneObject Tidying() => new("Tidying", at: Place.TopRight(110, 66), active: false)
    {
        new SceneObject("Remove", at: (-48, 0)) { new RoundButton(Icon.Trash, Pomegranate, selection.OnExcludeClick, radius: 40) },
        new SceneObject("Done", at: (48, 0)) { new RoundButton(Icon.Check, Olive, () => Tidy(false), radius: 40) },
    };

    void Tidy(bool on)
    {
        selection.SetManageClick(on);
        (tidying.Active, parents.Active) = (on, !on);
    }
}
