namespace Kelmo.Games.DaveDozeza2;

/// <summary>Goliath has had enough: a last picture to look at, then the party.</summary>
static class EndScene
{
    static readonly AudioClip finalMusic = Sounds.Music("victory", new Dress(Shift: -1, Lead: "horn"));

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(finalMusic) },
            new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("final")) });
    }
}
