namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>The child lies in the basket itself, and looks up.</summary>
static class VictoryScene
{
    static readonly AudioClip finalAudio = Sounds.Music("praise", new Dress(Shift: -2, Lead: "oud"));

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(finalAudio) }, new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("found")) });
    }
}
