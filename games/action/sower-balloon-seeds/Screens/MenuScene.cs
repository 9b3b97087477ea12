namespace Kelmo.Games.Semeador1;

/// <summary>Nuva has just taken off from the field.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: 5, Pace: 1.05, Lead: "whistle"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Fields.Still),
        Flyer.Hanging(at: (-430, -130), scale: 1.15f),
        new SceneObject("Bird", at: (440, -60), scale: 1.1f) { new Sway(5), Pictures.Raven.Moving(flip: true) },
        new Prop(Pictures.Flower, at: (170, -330), scale: 1.5f), new Prop(Pictures.Flower, at: (350, -350), scale: 2),
        new Prop(Pictures.Flower, at: (530, -340), scale: 1.6f),
        new StartMenu(new OS1_MenuController { m_nextScene = "OS1_Tutorial", m_soundTrack = Music }));
}
