using Kelmo.Games.Generics;

namespace Kelmo.App;

/// <summary>The screen of a theme: its games stand in its own land, in a row that a finger pushes, the story film first.</summary>
static class GameSelectionScene
{
    public const string Name = "GameSelection";

    const float RowHeight = 590;

    /// <summary>In a window that is nearly as high as wide, all is larger, but the film is always seen whole.</summary>
    const float MostGrown = 1.2f, Narrowest = 654;

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        scene.Add(new SceneObject("Window") { new Utils.SceneOrientation(), new FullWindow(always: true) });              // some games leave it upright
        bool canTidy = Services.Setting("content") is not null;       // the program's own games can't be removed
        float size = MathF.Min(MathF.Min(MostGrown, Camera.ScreenSize.Y / 720), Camera.ScreenSize.X / Narrowest);
        var cards = new SceneObject("Cards") { new ShelfRow() };
        var screen = new SceneObject("Screen");
        var selection = new GameSelection { m_screen = screen, m_contentRect = cards, m_classSlotsTemplate = SlotCards.Make };
        selection.m_scroll = new ScrollView(Camera.ScreenSize.X / size, RowHeight, cards) { Vertical = false, Margin = 26 };
        selection.BuildIfPossible();
        var loading = new LoadingScreen(leave: selection.BackButton, active: false);
        selection.m_loading = loading;

        SceneObject? tidying = null, corner = null;
        void Tidy(bool on)
        {
            selection.SetManageClick(on);
            (tidying!.Active, corner!.Active) = (on, !on);
        }
        selection.onExcludeConfirm = () => Tidy(false);
        tidying = new SceneObject("Tidying", at: Place.TopRight(110, 66), active: false)
        {
            new SceneObject("Remove", at: (-48, 0)) { new RoundButton(Icon.Trash, Pomegranate, selection.OnExcludeClick, radius: 40) },
            new SceneObject("Done", at: (48, 0)) { new RoundButton(Icon.Check, Olive, () => Tidy(false), radius: 40) },
        };
        corner = new SceneObject("Parents", at: Place.TopRight(62, 62), active: canTidy)
        {
            new RoundButton(Icon.Parent, Clay, () => Dravon.UI.ParentalController.Show(passed => Tidy(passed)), radius: 34),
        };
        screen.Add(new SceneObject("Title", at: Place.Top(66)) { new Label(Themes.Of(AppController.SELECTED_WEEK).Title.Now, Ui.Title(60) with { Width = MathF.Min(900, Camera.ScreenSize.X - 270), Lines = 1 }) });
        screen.Add(new SceneObject("Row", at: Place.Bottom(RowHeight / 2 * size + (Camera.ScreenSize.Y - 720) * 0.12f), scale: size) { selection.m_scroll, cards });
        screen.Add(new SceneObject("Back", at: Place.TopLeft(72, 68)) { new RoundButton(Icon.Map, Lake, selection.BackButton, radius: 50) { Key = Key.Escape, Once = true } });
        screen.Add(corner);
        screen.Add(tidying);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new Prop(ThemeLand.Of(AppController.SELECTED_WEEK), scale: MathF.Max(Camera.ScreenSize.X / 1280, Camera.ScreenSize.Y / 720)),
            new Canvas { screen, new SceneObject("Selection") { selection } },
            loading);
    }
}
