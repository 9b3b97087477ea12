namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>All kneel around Jesus in front of the risen sun, and it shines around them. The whole prayer is heard.</summary>
static class LastPicture
{
    const float Ground = -160;

    /// <summary>Before the first verse.</summary>
    const float Silence = 1;

    /// <summary>The farthest first.</summary>
    static readonly (Figure Who, float X, float Y, float Scale)[] kneeling =
    [
        (Cast.James, -330, 56, 0.95f), (Cast.Andrew, 330, 56, 0.95f), (Cast.Philip, -180, 66, 0.95f), (Cast.Thomas, 180, 66, 0.95f),
        (Cast.Jesus, 0, 10, 1.6f), (Cast.Peter, -450, -40, 1.3f), (Cast.John, 450, -40, 1.3f), (Cast.Kiro, -235, -70, 1.35f), (Cast.Nuva, 235, -70, 1.35f),
    ];

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Pictures.FullSun));
        foreach (var (who, x, y, scale) in kneeling) scene.Add(new Prop(Pictures.Shadow(who), at: (x * 1.06f, Ground + y), scale));
        foreach (var (who, x, y, scale) in kneeling) scene.Add(new Person(who, at: (x, Ground + y), scale, who == Cast.Jesus ? Gesture.Kneel : Garden.Praying));
        foreach (var (x, y, scale) in new[] { (-470, 120, 1), (-290, 150, 0.7f), (400, 170, 0.85f) })
            scene.Add(new SceneObject("Dove", at: (x, y), scale)
            {
                new FloatBehavior { m_floatSpeed = 0.5f, m_offset = 12 }, Animals.DoveWithTwig.Moving(flip: x > 0),
            });
        foreach (int side in new[] { -1, 1 })
            scene.Add(new SceneObject("Lamb", at: (side * 80, Ground - 120), scale: 1.05f) { new AnimalView(Animals.Lamb) { FacesLeft = side > 0 } });
    }

    public static void WithPrayer(Scene scene)
    {
        Build(scene);
        string[] verses = [.. Verse.All.Select(verse => verse.Written)];
        var sign = new SpokenSign();
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new SceneObject("Prayer") { new Prayer(sign, verses) },
            new Canvas { sign, new PartyAfter(seconds: Silence + verses.Sum(verse => Texts.Speech(verse).Seconds) + 3) });
    }

    /// <summary>Verse by verse, written and said.</summary>
    sealed class Prayer(SpokenSign sign, string[] verses) : Component
    {
        protected override void OnFirstFrame() => Run(Pray());

        IEnumerator<Wait> Pray()
        {
            yield return Wait.Seconds(Silence);
            foreach (string verse in verses)
            {
                sign.Show(verse);
                yield return Wait.Until(() => !sign.IsSpeaking);
            }
        }
    }
}
