namespace Kelmo.Games.DaveDozeza2;

/// <summary>The small one looks into the brook, the large one waits.</summary>
static class MenuScene
{
    static readonly AudioClip
        first = Sounds.Music("desert", new Dress(Shift: -1, Pace: 1.15f, Lead: "horn")),
        second = Sounds.Music("desert", new Dress(Shift: 2, Pace: 1.08f, Lead: "oud"));

    static readonly (float X, float Y, float Size)[] stones = [(-250, -200, 1.15f), (-60, -250, 1.3f), (130, -190, 1.1f), (-150, -90, 0.9f), (60, -70, 0.85f)];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new DG2_BackgroundAudio { backgroundAudio1 = first, backgroundAudio2 = second } },
        Brook.View(),
        new GiantsShadow(),
        new SceneObject("Stones") { stones.Select((it, i) => new Prop(i % 2 == 0 ? Pictures.Back : Pictures.Good[i / 2], at: (it.X, it.Y), scale: it.Size)) },
        new Person(Cast.Goliath, at: (470, -345), scale: 1.95f),
        new Prop(Pictures.LargeShield, at: (440, -262)),
        new Person(Cast.David, at: (-500, -290), scale: 1.9f),
        Brook.Reeds(),
        new StartMenu(() => Scenes.Load("Game"), () => LoadingManager.Scene.Load("GameSelection")));
}
