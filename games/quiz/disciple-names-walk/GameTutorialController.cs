namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Three pages: Jesus comes to a friend, his name is spelled, and who doesn't know it asks him.</summary>
static class GameTutorialController
{
    public const string SceneName = "GameTutorialScene";

    const float Ground = -104;

    public static void Build(Scene scene)
    {
        var tutorial = new PagesOverGame();
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("walk"), Walk()), new TutorialPage(tutorial, Texts.Get("spell"), Spell()), new TutorialPage(tutorial, Texts.Get("ask"), Ask())];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { tutorial }, tutorial.m_panels });
    }

    /// <summary>Two walk with Jesus already, and the next one waits for them.</summary>
    static SceneObject Walk()
    {
        var row = new SceneObject("Row", at: (-60, 0));
        foreach (var (who, x) in new[] { (Cast.Peter, -250f), (Cast.Andrew, -160), (Cast.Jesus, -50) }) row.Add(new Person(who, at: (x, Ground), scale: 1.05f, Gesture.Walk, facesLeft: false));
        row.Add(new WhenShown(() => row.SlideTo(new Vector2(100, 0), 3.5f, Ease.Linear).Again()));
        return TutorialPage.Window(Land(), new Person(Cast.John, at: (230, Ground), scale: 1.05f, Gesture.Wave, facesLeft: true), row);
    }

    /// <summary>Kiro isn't one of the twelve: his name gives nothing away.</summary>
    static SceneObject Spell()
    {
        const string Name = "KIRO";
        const int Missing = 2;
        const float Step = 92, Left = -120, Row = 62, Below = -70;
        var boxes = new SceneObject("Boxes", at: (0, Row)) { new Prop(Pictures.Bubble(410, 104, -170), at: (Left + 1.5f * Step, 0)) };
        for (int i = 0; i < Name.Length; i++) boxes.Add(new Prop(i == Missing ? Tiles.Place() : Pictures.Stone(Name[i]), at: (Left + i * Step, 0), scale: 0.92f));
        boxes.Add(new SceneObject("Wanted", at: (Left + Missing * Step, 0)) { new Label(Name[Missing..(Missing + 1)], LetterRow.Faint) });
        return TutorialPage.Window(Land(), new Person(Cast.Kiro, at: (-285, Ground - 20), scale: 0.95f, DiscipuloBehaviour.Asks, facesLeft: false), boxes,
            new Prop(Pictures.Stone('A'), at: (Left + 3 * Step, Below)), TutorialPage.Carry(new Prop(Pictures.Stone(Name[Missing]), at: (Left + Step, Below)), new(Left + Missing * Step, Row)));
    }

    /// <summary>Who is asked tells what he has done: this one walked on the water.</summary>
    static SceneObject Ask() => TutorialPage.Window(Land(),
        new Prop(RoundButton.Look(Icon.Bulb, Plum), at: (-250, 10), scale: 1.3f),
        TutorialPage.LeadsTo((-150, 10)),
        new Person(Cast.Peter, at: (10, Ground), scale: 1.05f, DiscipuloBehaviour.Asks, facesLeft: false),
        new Prop(Pictures.Bubble(230, 168, -90), at: (196, 24)), new Prop(Pictures.OnTheWater, at: (196, 24)),
        new SceneObject("Hand") { new PointingHand(new Vector2(-212, -42)) });

    static Prop Land() => new(Shore.Still, at: (0, 50), scale: 0.7f);
}
