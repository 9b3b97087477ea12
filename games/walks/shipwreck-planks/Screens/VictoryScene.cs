namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>All of them reached the beach: the end of the film, and the name on the water once more.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("praise", new Dress(Shift: -2, Lead: "oud"))) });
        ClosingStory.Build(scene, AppConstants.Theme.paulo, LastPicture.FromAbove());
    }
}
