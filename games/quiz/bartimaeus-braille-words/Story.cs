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
        1 => [new Prop(Scenery.Jericho, at: (0, 60), scale: 0.62f), new Person(coatless, at: (-170, -112), scale: 1.1f, Gesture.Point), TutorialPage.LeadsTo((0, 0)), new Prop(Pictures.Sees, at: (190, 0))],
        2 => [new Prop(Scenery.Jericho, at: (0, 60), scale: 0.62f), new Person(begging, at: (-170, -112), scale: 1.1f), TutorialPage.LeadsTo((-20, 0)), new Prop(Pictures.Cloak, at: (190, -10), scale: 1.1f) { new Sway(10) }],
        _ => [new Prop(Scenery.Jericho, at: (0, 20), scale: 0.62f), new Person(Cast.PriestWithHorn, at: (-250, -112)), new Person(Cast.PriestWithHorn, at: (250, -112), facesLeft: true)],
    };
}
