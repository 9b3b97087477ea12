namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Cock-crow: the farmer stands in golden wheat, and the sowers sleep among their own weeds. Or Grumo has the field to himself.</summary>
static class LastPicture
{
    const float SecondsUntilParty = 15;

    public static void Build(Scene scene) => scene.Add(
        Field.Dawn(),
        new SceneObject("Wheat") { Enumerable.Range(0, 7).Select(i => Field.Grown(Pictures.Wheat, i * 104 - 560, -120 - i % 2 * 24, 1.05f)) },
        new Person(Cast.Farmer with { Mood = Mood.Laugh }, at: (-350, -270), scale: 1.7f, Gesture.Cheer),
        new SceneObject("Rooster", at: (-150, -290), scale: 1.5f) { Animals.Rooster.View(flip: true) },
        Sleeper(1, 210, -130), Sleeper(4, 440, -160), Sleeper(0, 70, -262), Sleeper(5, 310, -300),
        new SceneObject("Wheat") { Enumerable.Range(0, 3).Select(i => Field.Grown(Pictures.Wheat, i * 110 - 580, -346 - i % 2 * 14, 1.1f)) },
        Field.Front(Daylight.Noon));

    /// <summary>The closing words are typed over it; then comes the party.</summary>
    public static void WithPhrase(Scene scene)
    {
        Build(scene);
        string words = Texts.Get("phrase");
        scene.Add(
            new SceneObject("Voice") { new SpokenText(words), new PlayAtStart(Sounds.Effect("bird")), new BackgroundMusic(Songs.OfLevels[0]) },
            new Canvas
            {
                new SceneObject("Phrase", at: Place.Top(76))
                {
                    new Label(words, Ui.Title(50) with { Width = 1040, Lines = 1 }), new AutoType { m_letterPause = 0.07f },
                },
                new PartyAfter(SecondsUntilParty, arrow: 5),
            });
    }

    /// <summary>Grumo lies between two weeds and chews a stalk.</summary>
    public static Why Hammock() => new(Pictures.MoreWeeds,
        new Prop(Field.AtNight, at: (0, -70), scale: 0.6f),
        new Prop(Pictures.Weeds, at: (36, Why.Ground), scale: 1.1f), new Prop(Pictures.Weeds, at: (262, Why.Ground), scale: 1.1f),
        new SceneObject("Hammock", at: (149, Why.Ground + 30)) { new Sway(5, 2.4f), new Prop(Pictures.Hammock) });

    static SceneObject Sleeper(int number, float x, float y) => new("Grumo", at: (x, y))
    {
        new Prop(Pictures.Weeds, at: (-70, 10)), new Prop(Pictures.Weeds, at: (66, 12)),
        new SceneObject("Asleep", scale: 1.15f) { (Animals.Grumos[number] with { Mischief = Mischief.Lie, Temper = Temper.Asleep }).View() },
    };
}
