namespace Kelmo.Games.VIdazera3;

/// <summary>The rain is over: a last picture to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("final")) });
    }
}
