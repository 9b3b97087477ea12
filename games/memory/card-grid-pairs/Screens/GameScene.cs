namespace Kelmo.Games.CardGridPairs;

/// <summary>Cards over the roofs, a torch on the left, and on the right the rooster before the sun.</summary>
sealed class GameScene
{
    const float AllSeconds = 150;

    readonly SceneObject grid = new("Cards"), play = new("Round", active: false), tutorial, grumo, wind;
    readonly Label timer = new("", Plate.Style);
    readonly Torch torch;
    readonly JPP_UIController ui;

    GameScene()
    {
        torch = new(() => (ui!.min * 60 + ui.sec) / AllSeconds);
        tutorial = Tutorial.Build(() => ui!.StartPlay());
        grumo = Panels.New("won.1", () => ui!.goNextLevel(), Panels.Grumo());
        wind = Panels.New("won.2", () => ui!.goNextLevel(), Panels.Wind());
        ui = new()
        {
            grid = grid, gameplay = play, tutorial = tutorial, timer = timer, torch = torch,
            descriptionBox = new(), rooster = new(at: Rooftop.Rooster, scale: 2.15f), sun = new(() => ui!.Progress),
            victories = Won,
            defeats = it => new(Texts.Get("lost"), Texts.Get("lost.text"), again: it.restartLevel, leave: JPP_GameManager.Instance.GoToMenu, why: LastPicture.Out()),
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

    EndPanel[] Won(JPP_UIController game) =>
    [
        Panels.Won("won.text", () => grumo.Active = true, Panels.Dawn(1)),
        Panels.Won("won.text", () => wind.Active = true, Panels.Dawn(2)),
        Panels.Won("won.3", game.goNextLevel, Panels.Dawn(3)),
    ];

    SceneObject Help() => new("Help", order: 5)
    {
        IdleHelp.HowToChoose(grid.Children.Where(card => !card.Get<JPP_Cards>().IsUp), runs: () => ui.Waits && ui.OpenId is null, first: 1.5f, most: 1),
    };
}
