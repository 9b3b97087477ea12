namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>All kneel before the risen sun, seen from behind, and their shadows reach to us. The whole prayer is heard.</summary>
static class LastPicture
{
    const float Ground = -160;

    static readonly (Figure Who, float X, float Y, float Scale)[] kneeling =
    [
        (Cast.James, -300, 46, 0.95f), (Cast.Andrew, 300, 46, 0.95f), (Cast.Philip, -160, 56, 0.95f), (Cast.Thomas, 160, 56, 0.95f),
        (Cast.Peter, -430, 0, 1.25f), (Cast.John, 430, 0, 1.25f), (Cast.Jesus, 0, 10, 1.5f), (Cast.Kiro, -215, -10, 1.25f), (Cast.Nuva, 215, -10, 1.25f),
    ];

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Pictures.FullSun));
        foreach (var (who, x, y, scale) in kneeling) scene.Add(new Prop(Pictures.Shadow(who), at: (x * 1.12f, Ground + y), scale));
        foreach (var (who, x, y, scale) in kneeling) scene.Add(new Prop(Pictures.Kneeling(who), at: (x, Ground + y), scale));
    }

    public static void WithPrayer(Scene scene)
    {
        Build(scene);
        var prayer = new SpokenText(string.Join(" ", Verse.All.Select(verse => verse.Whole))) { Delay = 1 };
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) }, new SceneObject("Prayer") { prayer }, new Canvas { new PartyAfter(seconds: prayer.Seconds + 3) });
    }
}
