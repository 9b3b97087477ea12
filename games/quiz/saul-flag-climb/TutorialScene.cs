/*
 * Builds three tutorial pages: choosing a card, what a right card brings and what a wrong one
 * costs. Build makes the PageTurner first, since each page is given it, and then hands it the
 * finished pages as its panels. When the turner reaches its end, SelectLevel loads.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Listen and choose; what is right brings a flag; what is wrong costs a heart.</summary>
static class TutorialScene
{
    const float Ground = -112;

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("SelectLevel") };
        // Drawn once and shared, so the card chosen on the first page comes back as the right one,
        // with the same picture on its flag.
        Picture saul = Cast.Paul.Portrait(), grapes = Pen.Draw(pen => Things.Grapes(pen, Plum));
        // A function and not a variable, because each page needs a Prop of its own; the picture in
        // it is shared.
        Prop Land() => new(Wall.Lands[0], at: (-240, 110));
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("choose"), TutorialPage.Window(
                Land(),
                new Person(Cast.Nuva, at: (-300, Ground - 20), scale: 1.45f),
                new Prop(RoundButton.Look(Icon.Sound, Plum, radius: 50), at: (-185, 60)) { new Sway(6) },
                Card(saul, 0, 20), Card(grapes, 200, 20),
                new Prop(RoundButton.Look(Icon.Check, Olive, radius: 46), at: (325, 56)),
                new SceneObject("Hand") { new PointingHand(new(20, -10), new(332, 6)) })),
            new TutorialPage(tutorial, Texts.Get("right"), TutorialPage.Window(
                Land(), Card(saul, -250, 10, isRight: true), TutorialPage.LeadsTo((-110, 0)),
                new Prop(Pictures.Vine, at: (120, Ground - 30)), new Person(Cast.Kiro, at: (120, Ground + 20), scale: 1.2f, Gesture.Climb),
                new Prop(Pictures.Flag(0, saul), at: (225, Ground), scale: 1.1f) { new Sway(3) })),
            new TutorialPage(tutorial, Texts.Get("wrong"), TutorialPage.Window(
                Land(), Card(grapes, -250, 10, isRight: false), TutorialPage.LeadsTo((-110, 0)),
                new Prop(Why.Heart, at: (40, 10), scale: 1.3f) { new Sway(6) },
                new Prop(Pictures.Vine, at: (290, Ground - 30)), new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (195, Ground), scale: 1.2f))),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Wall.Music, volume: 0.5f) }, Wall.LandOnScreen(), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>
    /// Null leaves the card unjudged, as on the first page; true and false are for the two pages
    /// that show what follows.
    /// </summary>
    static Prop Card(Picture shown, float x, float y, bool? isRight = null) => new(Pictures.Card(shown, isRight), at: (x, y));
}
