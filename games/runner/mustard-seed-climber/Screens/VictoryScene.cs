namespace Kelmo.Games.GraoMostarda1;

/// <summary>Nuva is at the top, and the night is quiet.</summary>
static class VictoryScene
{
    static readonly AudioClip lullaby = Sounds.Music("lullaby");

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var sign = new SpokenSign();
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(lullaby) },
            new Canvas { new GM1_VictoryBehavior(), TopRow.Home(), sign, new WhenShown(() => sign.Show(Texts.Get("top"))) });
    }
}
