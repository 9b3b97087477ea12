namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The white opens on the last picture; after a while the party comes.</summary>
static class FinalScene
{
    const float WaitForCongratulations = 10;

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var white = new Cover(isClosed: true);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("happy-walk", new Dress(Shift: 5, Lead: "kalimba"))) },
            new Canvas { new PartyAfter(WaitForCongratulations, words: Texts.Get("found")), white, new WhenShown(() => white.FadeTo(0, 1)) });
    }
}
