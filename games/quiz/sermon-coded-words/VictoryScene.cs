namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The whole town shines down on the lake, and a boat comes home.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Sky), new Town(at: (0, -130), isLit: _ => true), new Prop(Pictures.Water, at: (0, -150)),
        LastPicture.ComesHome(from: new(-260, -500), to: new(-70, -440), scale: 0.85f),
        new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
        new Canvas { new PartyAfter(seconds: 9, words: Texts.Get("victory")) });
}
