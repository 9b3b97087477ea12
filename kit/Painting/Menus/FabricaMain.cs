using Events;
using Kelmo;
using Kelmo.Games.Generics;
using Settings;

namespace Painting;

/// <summary>
/// The menu of both drawing games: two doors, one for each of them, and behind the door for colouring the week's three drawings.
/// Where a child is offered only one of the games, there are no doors.
/// </summary>
public sealed class FabricaMain
{
    public const string Name = "FabricaMain", FreeDrawing = "Advanced Drawing Scene";

    const string Easy = "drawing-easy", Free = "drawing-advanced";

    static readonly GameEvents drawingChosen = new();

    readonly LoadingBar bar = new(at: (0, 0));
    readonly SceneObject cover;
    readonly SignSwitch heard;
    readonly global::Settings.MainMenu menu;

    FabricaMain()
    {
        cover = new("Fade", active: false)
        {
            new Curtain(Milk),
            new TweenPlayer("Fade In", 1, (it, t) => it.Alpha = t),
            new TweenPlayer("Fade Out", 1, (it, t) => it.Alpha = 1 - t),
            bar,
        };
        heard = new(Icon.Sound, Icon.SoundOff, Plum, _ => menu!.MuteToggle(), radius: 40);
        menu = new() { fadeInAnimator = cover, difficultyPanel = Doors(), themesPanel = Drawings(), m_toggle = heard };
    }

    /// <param name="status">What the game's scenes have in common, with its tunes.</param>
    /// <param name="place">Where this game is at home: the doors and drawings lie before it.</param>
    public static void Build(Scene scene, SceneObject status, SceneObject[] place)
    {
        scene.Add(status);
        scene.Add(place);
        scene.Add(new FabricaMain().All());
    }

    SceneObject[] All() =>
    [
        new Canvas
        {
            new SceneObject("Title", at: Place.Top(92)) { new Label(Texts.Get("title"), Ui.Title(80) with { Width = 960, Lines = 1 }), new PopIn() },
            menu.themesPanel,
            menu.difficultyPanel is SceneObject doors ? [doors] : Array.Empty<SceneObject>(),
            new SceneObject("Leave", TopRow.Corner) { new RoundButton(Icon.Home, Lake, menu.GoBack, radius: 44) { Key = Key.Escape } },
            new SceneObject("Sound", at: Place.TopRight(60, 56)) { heard },
        },
        new SceneObject("Menu") { menu, bar.Loader, new GameEventListener { Event = drawingChosen, Response = menu.FadeIn } },
        new Canvas("Cover", order: 2000) { cover },
    ];

    SceneObject? Doors()
    {
        GameCard[] games = [.. new[] { Easy, Free }.Select(GameShelf.Find).OfType<GameCard>().Where(IsOffered)];
        if (games.Length < 2) return null;
        return new SceneObject("Doors", at: (0, -50))
        {
            Door(games[0], -215, Meadow, () => menu.SelectEasyDifficulty()),
            Door(games[1], 215, Sky, () => menu.SelectAdvancedDifficulty()),
        };
    }

    static SceneObject Door(GameCard game, float x, SKColor colour, Action open)
    {
        bool isOwn = game.Key == World.Current.Scenes.Game!.Owner;
        var door = new SceneObject("Door")
        {
            new CardButton(game.Icon, game.Title, colour, open, width: 380, height: 400, wordSize: 36) { Once = true, Key = isOwn ? Key.Enter : Key.None },
        };
        if (isOwn) door.Add(new Beckon());
        if (isOwn) door.Add(WayOn.HandFor(door));
        return new SceneObject(game.Key, at: (x, 0)) { new PopIn(seconds: 0.4f), door };
    }

    /// <summary>The one that was opened is there in any case, also if a parent has opened it for a younger child.</summary>
    static bool IsOffered(GameCard game) =>
        game.Key == World.Current.Scenes.Game!.Owner || (game.IsReadyFor(AppController.SELECTED_WEEK) && game.IsFor(AppController.CURRENT_AGE));

    static SceneObject Drawings()
    {
        var row = new SwipeMenu { Spacing = 440, swipeOptions = SwipeMenu.SwipeOptions.MainMenu, selectedPencilId = GameStatus.instance?.SelectedTheme ?? 1 };
        ThemeButton[] buttons = [.. ThemeBook.Now.Drawings.Select((drawing, i) => new ThemeButton(i, drawing.NewPage().Picture) { fadeEvent = drawingChosen })];
        var organizer = new SceneObject("Drawings", at: (0, -14)) { row };
        foreach (ThemeButton button in buttons)
        {
            row.AddThemeButton(button);
            int number = row.themeButtons.Count - 1;
            organizer.Add(new SceneObject("Drawing") { button, new Tap(() => row.Take(number)) });
        }
        return new SceneObject("Week's drawings", active: false)
        {
            new TapArea(1280, 420), organizer, new SceneObject("Help", order: 5) { new IdleHelp(() => new PointingHand(organizer.Position), first: 3) },
        };
    }
}
