namespace Kelmo.Games.Semeador1;

/// <summary>What became of the seeds, and what the story means.</summary>
static class ConclusionScene
{
    const float Looks = 15;

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new Canvas { new PartyAfter(Looks, words: Texts.Get("end")) });
    }
}
