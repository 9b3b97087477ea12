/*
 * Builds the closing feast in two forms. Build shows it with the wine already in the jars, while
 * BeforeParty starts with water and hands the hidden wine, sparkle and sentences to an
 * AV_EndController, whose GoOn runs at each press of the next button. Both share Feast for the
 * people and Jars for the row in front.
 */
namespace TransformaAguaEmVinho;

/// <summary>How the game ends: the master of the feast holds his cup against the light, and it is red. Before him stand six full jars.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add([.. Feast([.. Jars(isWine: true)])]);

    /// <summary>The feast before the party: the water in the jars turns into wine, a sentence at a time.</summary>
    public static void BeforeParty(Scene scene)
    {
        // Kept as an array because the jars are used twice, for their wine and for the scene;
        // walking the lazy sequence again would create other jars.
        SceneObject[] jars = [.. Jars(isWine: false)];
        SceneObject bring = Words("bring"), miracle = Words("miracle");
        SceneObject sparkle = new("Sparkle", at: (0, -270), active: false) { Particles.Sparkle(new Vector2(1000, 130), 12, Bursts.Star) };
        // The wine is found by the child name "Wine", which must match the name given in Jars.
        var end = new AV_EndController
        {
            m_bringSomeWine = bring, m_miracleOfJesu = miracle, m_particles = [sparkle], Wine = [.. jars.Select(jar => jar.Child("Wine")!)],
        };
        scene.Add([.. Feast([.. jars, sparkle])]);
        scene.Add(
            new SceneObject("End") { end, new BackgroundMusic(Sounds.Music("praise", new Dress(Shift: -4, Lead: "oud"))) },
            new Canvas { bring, miracle, TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(4), Next(end.GoOn) } });
    }

    /// <summary>One press for each sentence.</summary>
    static SceneObject Next(Action goOn)
    {
        SceneObject next = new("Next") { new Beckon(), new RoundButton(Icon.Next, Olive, goOn, radius: 70) { Key = Key.Right, OtherKey = Key.Enter } };
        next.Add(WayOn.HandFor(next));
        return next;
    }

    /// <summary>
    /// Subtracting 2.5 centres a row of six: x runs from -385 to 385 in steps of 154.
    /// </summary>
    static IEnumerable<SceneObject> Jars(bool isWine) => Enumerable.Range(0, AV_Manager.ALL_LEVELS).Select(i =>
        new SceneObject("Jar", at: ((i - 2.5f) * 154, -352), scale: 1.2f)
        {
            new Prop(Pictures.Jar), new Prop(Pictures.JarWater), new Prop(Pictures.JarWine, name: "Wine", active: isWine) { new PopIn() },
        });

    static IEnumerable<SceneObject> Feast(SceneObject[] jars) =>
    [
        new Prop(Pictures.Courtyard), new Prop(Pictures.Beam, at: (-36, 250)),
        new Person(Cast.Jesus, at: (344, -300), scale: 1.75f, Gesture.Welcome),
        new Person(Cast.ServantWithJug with { Mood = Mood.Laugh }, at: (-344, -300), scale: 1.6f),
        new Person(Cast.MasterOfTheFeast with { Mood = Mood.Laugh, InRight = pen => pen.At(0, 8, 1.1f, () => Pictures.RedCup.Draw(pen.Canvas)) },
            at: (0, -300), scale: 1.95f, Gesture.Wave),
        .. jars,
    ];

    /// <summary>
    /// The term serves as object name and as text key, for the label and the voice alike. It starts
    /// inactive, so whoever holds it must switch it on.
    /// </summary>
    static SceneObject Words(string term) => new(term, at: (0, 158), active: false)
    {
        new PopIn(), new Panel(900, 110), new SpokenText(Texts.Get(term)),
        new SceneObject("Text") { new Label(Texts.Get(term), Ui.Reading(820, 36) with { Lines = 1 }) },
    };
}
