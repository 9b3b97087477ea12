namespace Kelmo.Games.OBomSamaritano;

/// <summary>All six are safe: a word about it, then the party.</summary>
static class GameEndScene
{
    const float Looks = 7, ThanksAfter = 3.5f;

    static readonly AudioClip howl = Sounds.Effect("wolf");

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var party = new PartyAfter(Looks, words: Texts.Get("end"));
        scene.Add(new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new Canvas { party });
        party.Later(ThanksAfter, () => howl.Play());                   // the wolves say thank you
    }
}
