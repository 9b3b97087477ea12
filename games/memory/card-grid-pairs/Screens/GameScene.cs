namespace Kelmo.Games.CardGridPairs;

/// <summary>Cards over the roofs, a torch on the left, and on the right the rooster before the sun.</summary>
static class GameScene
{
    const float AllSeconds = 150;

    public static void Build(Scene scene)
    {
        JPP_GameManager game = JPP_GameManager.Instance;
        JPP_UIController ui = null!;
        var timer = new Label("", Plate.Style);
        var torch = new Torch(() => (ui.min * 60 + ui.sec) / AllSeconds);
        SceneObject grid = new("Cards"), play = new("Round", active: false), tutorial = Tutorial.Build(() => ui.StartPlay()),
            grumo = Panels.New("won.1", () => ui.goNextLevel(), Panels.Grumo()), wind = Panels.New("won.2", () => ui.goNextLevel(), Panels.Wind());
        ui = new JPP_UIController
        {
            grid = grid, gameplay = play, tutorial = tutorial, timer = timer, torch = torch,
            descriptionBox = new DescriptionBox(), rooster = new Rooster(at: Rooftop.Rooster, scale: 2.15f), sun = new Sunrise(() => ui.Progress),
            victories = it => [Panels.Won("won.text", () => grumo.Active = true, Panels.Dawn(1)), Panels.Won("won.text", () => wind.Active = true, Panels.Dawn(2)), Panels.Won("won.3", it.goNextLevel, Panels.Dawn(3))],
            defeats = it => new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: it.restartLevel, leave: game.GoToMenu, why: LastPicture.Out()),
        };
        scene.Add(
            Rooftop.View(() => ui.Progress),
            ui.sun,
            Rooftop.Sleepers(),
            Rooftop.Place(torch),
            grid,
            ui.rooster,
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(grid.Children.Where(card => !card.Get<JPP_Cards>().IsUp), runs: () => ui.Waits && ui.OpenId is null, first: 1.5f, most: 1) },
            new Canvas { ui, play, tutorial, new SceneObject("Panels", order: 2) { ui.descriptionBox, grumo, wind, ui.MakePausePanel() } });
        play.Add(TopRow.Pause(ui.PauseGame));
        play.Add(TopRow.Clock(timer));
    }
}
