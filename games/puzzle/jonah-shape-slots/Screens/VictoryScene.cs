namespace Kelmo.Games.JonasFormas;

/// <summary>Back on land, and this time it is the right beach.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        string text = Texts.Get("end");
        var menu = new HJ2_Menu();
        LastPicture.Build(scene);
        scene.Add(new Canvas
        {
            menu, new SpokenText(text) { Delay = 0.6f },
            new PaperRoll(Place.Top(112), scale: 0.9f) { new SceneObject("Text") { new Label(text, Ui.Reading(640, 34)) } },
            new WayOn(menu.FinishGame, WayOn.Corner), TopRow.Home(),
        });
    }
}
