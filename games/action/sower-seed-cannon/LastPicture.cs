namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The harvest comes home.</summary>
static class LastPicture
{
    const float Looks = 15;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Afternoon), new Prop(Pictures.Yard),
        new SceneObject("Tractor", at: (300, -290), scale: 1.5f) { Machine.Tractor() });

    public static void WithTheWayOn(Scene scene)
    {
        Build(scene);
        var sign = new SpokenSign();
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
            new Canvas { sign, new PartyAfter(Looks, byItself: false), new WhenShown(() => sign.Show(Texts.Get("end"))) });
    }
}
