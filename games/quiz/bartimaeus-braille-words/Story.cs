namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>Small scenes of the story before Jericho: what each answer tells, and what helps to find it.</summary>
static class Story
{
    static readonly Figure begging = Cast.Bartimaeus with { InRight = null }, coatless = begging with { Cloak = null };

    /// <summary>For the panel after an answer.</summary>
    public static SceneWindow Told(int level) => EndPanel.Window([new Prop(Scenery.Jericho, at: (0, 60), scale: 0.5f), .. level switch
    {
        1 => new SceneObject[] { new Person(coatless, at: (-90, -92), scale: 0.95f, Gesture.Kneel), new Person(Cast.Jesus, at: (80, -92), scale: 0.95f, Gesture.Welcome, facesLeft: false) },
        2 => [new Person(coatless, at: (60, -92), scale: 0.95f, Gesture.Wave), new Prop(Pictures.Cloak, at: (-150, 20), scale: 0.75f) { new Sway(14) }],
        _ => [new Person(Cast.Jesus, at: (110, -92), scale: 0.95f, Gesture.Welcome), new Person(Cast.BartimaeusSeeing with { Cloak = null }, at: (-60, -92), scale: 0.95f, Gesture.Cheer)],
    }]);

    /// <summary>For the page of a hint: what he wanted, threw off, where it was.</summary>
    public static SceneObject[] Hint(int level) => level switch
    {
        1 =>
        [
            new Prop(Scenery.Jericho, at: (0, 60), scale: 0.62f), new Person(coatless, at: (-170, -112), scale: 1.1f, Gesture.Point),
            TutorialPage.LeadsTo((0, 0)), new Prop(Pictures.Sees, at: (190, 0)),
        ],
        2 =>
        [
            new Prop(Scenery.Jericho, at: (0, 60), scale: 0.62f), new Person(begging, at: (-170, -112), scale: 1.1f),
            TutorialPage.LeadsTo((-20, 0)), new Prop(Pictures.Cloak, at: (190, -10), scale: 1.1f) { new Sway(10) },
        ],
        _ =>
        [
            new Prop(Scenery.Jericho, at: (0, 60), scale: 0.62f),
            new Prop(falling, at: (-76, -104)),
            new Person(Cast.PriestWithHorn, at: (-328, -112), scale: 0.85f), new Person(Cast.PriestWithHorn, at: (-220, -116), scale: 0.85f),
            TutorialPage.LeadsTo((68, 0)), City(at: (242, 0)),
        ],
    };

    /// <summary>The walls of the horns' story.</summary>
    static readonly Picture falling = Pen.Draw(pen =>
    {
        pen.At(-26, 0, 0.6f, () => Things.Wall(pen), -14);
        pen.At(40, 4, 0.6f, () => Things.Wall(pen), 24);
        pen.At(4, 14, 0.55f, () => Things.Bricks(pen));
    });

    /// <summary>What is looked for is its name, of which one sees the first letter.</summary>
    static SceneObject City(Place at)
    {
        const float Step = 92, Small = 0.4f;
        string name = Texts.Get("word.3").ToUpperInvariant();
        return new("City", at)
        {
            new Prop(Ui.Centred(Pen.Draw(Things.CityGate), 130), at: (0, 36)),
            name.Select((_, i) => new Prop(Pictures.Hollow, at: ((i - (name.Length - 1) / 2f) * Step * Small, -76), Small)),
            new SceneObject("First", at: ((1 - name.Length) / 2f * Step * Small, -76)) { new Label(name[..1], new TextStyle(34, Sun, Weight.Bold)) },
        };
    }
}
