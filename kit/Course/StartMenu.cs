namespace Kelmo.Games.Generics;

/// <summary>
/// What every start menu has in front of its picture: the game's name, a way in and a way out. The way in beckons, and a hand
/// comes to who waits.
/// </summary>
public sealed class StartMenu : Canvas
{
    const float Patience = 4;

    public StartMenu(Action play, Action leave)
    {
        TextStyle title = Ui.Title(92) with { Width = Camera.IsUpright ? 540 : 1020, Lines = Camera.IsUpright ? 2 : 1 };
        string name = Texts.Get("title");
        Add(new SceneObject("Title", at: Place.Top(Camera.IsUpright ? 235 : 120)) { new Label(Camera.IsUpright ? Ui.InEvenLines(name, title) : name, title), new PopIn() });
        Add(new SceneObject("Play", at: (0, 90))
        {
            new Beckon(), new PillButton(Texts.Get("play"), Olive, play, Icon.Play, height: 92) { Key = Key.Enter, Once = true },
            new SceneObject("Help", order: 5) { new IdleHelp(() => new PointingHand(new Vector2(40, -20)), Patience) },
        });
        Add(new SceneObject("Told") { new WhenShown(Told.Forget), new WhenShown(Led.Forget) });
        Add(TopRow.Home(leave));
    }

    /// <summary>The usual menu, which leads to the next scene and back to the game selection.</summary>
    public StartMenu(MenuController menu) : this(menu.OnPlayClick, menu.OnCloseClick) => Add(menu);

    public StartMenu(PrefixedMenu menu) : this(menu.GoToGame, menu.QuitGame) => Add(menu);
}
