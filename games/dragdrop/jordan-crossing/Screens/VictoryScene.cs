namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Nobody forgets: the stones are piled up, and the grandfather tells about them.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var manager = new TRJ1_VictoryManager { finalMusic = Sounds.Music("praise") };
        string text = Texts.Get("end");
        LastPicture.Build(scene);
        scene.Add(new Canvas
        {
            manager, new SpokenText(text) { Delay = 0.6f },
            new PaperRoll(Place.Top(112), scale: 0.9f) { new SceneObject("Text") { new Label(text, Ui.Reading(640, 34)) } },
            new WayOn(manager.ClickFinalButton, WayOn.Corner),
            TopRow.Home(),
        });
    }
}
