/*
 * Builds the round and ties its parts to one JPP_UIController. The constructor makes torch, panels
 * and pages first, with functions that look up the controller only when called, then creates the
 * controller and hands them to it. All puts everything into the scene. After the first two levels
 * a win leads to the page of a new card, and that page starts the next level; after the third the
 * panel does so itself.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Cards over the roofs, a torch on the left, and on the right the rooster before the sun.</summary>
sealed class GameScene
{
    /// <summary>
    /// The time at which the torch is at its full height: 2:30 on the clock gives 1, and 1:15 gives
    /// 0.5.
    /// </summary>
    const float AllSeconds = 150;

    readonly SceneObject grid = new("Cards"), play = new("Round", active: false), tutorial, grumo, wind;
    readonly Label timer = new("", Plate.Style);
    readonly Torch torch;
    readonly EndPanel[] won;
    readonly JPP_UIController ui;

    GameScene()
    {
        // The controller doesn't exist yet, and it needs this torch in turn. The function reads
        // the field when it is called, which must not happen before the constructor has set it.
        torch = new(() => (ui!.min * 60 + ui.sec) / AllSeconds);
        tutorial = Tutorial.Build(() => ui!.StartPlay());
        grumo = Panels.New("won.1", () => ui!.goNextLevel(), Panels.Grumo());
        wind = Panels.New("won.2", () => ui!.goNextLevel(), Panels.Wind());
        // In the order of the levels; Dawn takes the number of levels won, from 1 to 3.
        won =
        [
            Panels.Won("won.text", () => Tell(grumo), Panels.Dawn(1)),
            Panels.Won("won.text", () => Tell(wind), Panels.Dawn(2)),
            Panels.Won("won.3", () => ui!.goNextLevel(), Panels.Dawn(3)),
        ];
        ui = new()
        {
            grid = grid, gameplay = play, tutorial = tutorial, timer = timer, torch = torch,
            descriptionBox = new(), rooster = new(at: Rooftop.Rooster, scale: 2.15f), sun = new(() => ui!.Progress),
            victory = won,
            defeat = new(
                Texts.Get("lost"), Texts.Get("lost.text"),
                again: () => ui!.restartLevel(), leave: JPP_GameManager.Instance.GoToMenu, why: LastPicture.Out()),
        };
        play.Add(TopRow.Pause(ui.PauseGame));
        play.Add(TopRow.Clock(timer));
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Rooftop.View(() => ui.Progress), ui.sun, Rooftop.Sleepers(), Rooftop.Place(torch),
        grid, ui.rooster, Help(),
        new Canvas { ui, play, tutorial, new SceneObject("Panels", order: 2) { ui.descriptionBox, grumo, wind, ui.MakePausePanel() } },
    ];

    /// <summary>The page of a new card takes the panel's place.</summary>
    void Tell(SceneObject page)
    {
        // Turns off all of them, so the page needn't know which panel led to it.
        foreach (EndPanel panel in won) panel.Active = false;
        page.Active = true;
    }

    /// <summary>
    /// The grid is still empty here. Where is evaluated each time it is gone through, so later
    /// cards and their state count. Whatever is put into the grid needs a JPP_Cards, as each child
    /// is asked for it.
    /// </summary>
    SceneObject Help() => new("Help", order: 5)
    {
        IdleHelp.HowToChoose(grid.Children.Where(card => !card.Get<JPP_Cards>().IsUp), runs: () => ui.Waits, first: 1.5f, most: 1, right: () => ui.Twin),
    };
}
