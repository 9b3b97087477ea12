/*
 * Builds the pictures for the story and two explanations that tell their tale in a single view,
 * without a running clock. All returns the three story pictures; Catch shows the letter on its way
 * to the gap, and Beware sets cause and effect side by side with arrows between. Gorge scenes are
 * put together from wall, banks and ropes under one parent, whose shift brings the ground to the
 * feet.
 */
namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>The pictures of story and explanation.</summary>
static class StoryPictures
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -70;

    /// <summary>
    /// Made once and shared by the story and both explanations.
    /// </summary>
    static readonly Picture grey = Scenery.Jerusalem.In(Daylight.Storm);

    /// <summary>
    /// The parts of the river have to meet: the left bank starts at -720 and is 560 wide, so it
    /// ends at -160 where the gorge begins, and the ropes span 420 + 160 = 580. Change one edge and
    /// the widths must change with it.
    /// </summary>
    public static SceneObject[] All() =>
    [
        new("Grey") { new Prop(grey), new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (-60, -300), scale: 2f), new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (190, -310), scale: 2f) },
        new("Sunny") { new Prop(Scenery.EasterGarden), new Person(Cast.Jesus, at: (-60, -310), scale: 1.6f, Gesture.Welcome) },
        new("Gorge")
        {
            new Prop(grey),
            new SceneObject("River", at: (0, 10)) { Gorge.Between(-160, 420), new Prop(Gorge.Bank(0, 560), at: (-720, Valley.Ground)), new Prop(Gorge.Bank(2, 400), at: (420, Valley.Ground)), new Prop(Gorge.Ropes(580), at: (-160, Valley.Ground)) },
            new Person(Cast.Kiro, at: (-330, Valley.Ground + 10), scale: 1.4f, Gesture.Point),
            Falling("A", -80, 60), Falling("V", 160, 20),
        },
    ];

    /// <summary>The missing letter is carried to its place.</summary>
    public static SceneObject Catch() => TutorialPage.Window(
        new Prop(grey, at: (0, 40), scale: 0.65f),
        new SceneObject("River", at: (0, Ground - Valley.Ground)) { Gorge.Between(40, 420), new Prop(Gorge.Bank(0, 460), at: (-420, Valley.Ground)), new Prop(Gorge.Ropes(380), at: (40, Valley.Ground)) },
        new Prop(Pictures.Box("A"), at: (80, Ground - 40), scale: 0.9f), new Prop(Pictures.Missing("B"), at: (156, Ground - 40)), new Prop(Pictures.Missing("C"), at: (232, Ground - 40)),
        new SceneObject("Carrier", at: (-150, Ground)) { new Person(Cast.Kiro, scale: 0.85f, gesture: Poses.Hold), new Prop(Pictures.Box("B"), at: (0, 164), scale: 0.8f) });

    /// <summary>A red box, and what comes of it.</summary>
    public static SceneObject Beware() => TutorialPage.Window(
        new Prop(grey, at: (0, 40), scale: 0.65f),
        new SceneObject("Bank", at: (0, Ground - Valley.Ground)) { new Prop(Gorge.Bank(0, 860), at: (-430, Valley.Ground)) },
        new Prop(Pictures.RedBox, at: (-290, Ground + 46), scale: 1.1f) { new Sway(6, 0.5f) },
        TutorialPage.LeadsTo((-210, 0), 0.7f),
        new Prop(Pictures.Shocked[0], at: (10, Ground), scale: 0.8f) { new Sway(3, 0.3f) },
        TutorialPage.LeadsTo((120, 0), 0.7f),
        new Prop(Ui.LostHeart, at: (270, 0), scale: 2.2f) { new Sway(6) });

    /// <summary>
    /// Parachute and box hang under one parent, so they sway as one. The point given is where they
    /// stay; nothing here lowers them.
    /// </summary>
    static SceneObject Falling(string letter, float x, float y) => new("Box", at: (x, y)) { new Sway(4, 2), new Prop(Pictures.Parachute), new Prop(Pictures.Box(letter)) };
}
