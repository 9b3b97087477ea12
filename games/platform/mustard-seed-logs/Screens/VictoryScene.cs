namespace Kelmo.Games.GraoMostarda2;

/// <summary>All nine sing their song, each its own note; then the party.</summary>
static class VictoryScene
{
    const float Looks = 15;

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(GameScene.Music) }, new Canvas { new PartyAfter(seconds: Looks, words: Texts.Get("song")) });
    }
}
