namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Twelve baskets were left over: to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var buttons = new PMP_Buttons();
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Fanfare") { new PlayAtStart(Sounds.Effect("fanfare")) },
            new Canvas
            {
                buttons, TopRow.Home(),
                new SceneObject("Text", at: Place.Top(84)) { new Label(Texts.Get("final"), Ui.Title(60) with { Width = 980 }), new PopIn(), new SpokenText(Texts.Get("final")) { Delay = 3 } },
                new WayOn(buttons.FinishGame, WayOn.Corner),
            });
    }
}
