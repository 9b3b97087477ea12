/*
 * Builds the pages that teach the game by pictures and leads on to the "Game" scene when they have
 * been turned to the end. One made-up question runs through them: the key is asked about, the
 * padlock is its right answer and the grapes are the wrong one, so a change to one page has to fit
 * the others.
 */
using Kelmo.Films;

namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>A puff asks; what is right lets the wind blow it away; what is wrong, or too late, costs a heart.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        // Made before its pages, since each takes it as an argument; m_panels has to be filled
        // before the Canvas below reads it.
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        Picture key = Wardrobe.Picture("Key"), padlock = Wardrobe.Picture("Padlock"), grapes = Pen.Draw(pen => Things.Grapes(pen, Plum));
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("tap"), TutorialPage.Window(
                Land(), new Prop(Pictures.Puffs[5], at: (-245, 10), scale: 0.72f), TutorialPage.LeadsTo((-90, 0), 0.8f),
                new Prop(Pictures.Asking(key), at: (60, 10)), Card(padlock, 190), Card(grapes, 310),
                new SceneObject("Hand") { new PointingHand(new Vector2(-235, -10)) })),
            new TutorialPage(tutorial, Texts.Get("right"), TutorialPage.Window(
                Land(), new Prop(Pictures.Asking(key), at: (-300, 10)), Card(padlock, -165, isRight: true), TutorialPage.LeadsTo((-62, 0), 0.8f),
                new Prop(Pictures.Light, at: (110, 0)), new Person(Cast.JesusShining, at: (110, -122), scale: 1.25f, Gesture.Welcome),
                new SceneObject("Wind", at: (296, 40), scale: 0.55f) { new Prop(Pictures.Puffs[3]) { new Swing { Horizontal = 40, Frequency = 0.4f } } })),
            new TutorialPage(tutorial, Texts.Get("lose"), TutorialPage.Window(
                Land(), Card(grapes, -290, isRight: false), new Prop(Why.Time, at: (-120, 0), scale: 0.9f), TutorialPage.LeadsTo((30, 0), 0.8f),
                new Prop(Why.Heart, at: (220, 0), scale: 1.5f) { new Sway(6) })),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Pictures.Music) }, new Prop(Pictures.Summit), new Canvas { tutorial, tutorial.m_panels });
    }

    static Prop Land() => new(Pictures.Summit, at: (0, 40), scale: 0.62f);

    /// <summary>
    /// Without isRight the card is not judged yet: padlock and grapes come so on the first page,
    /// then the padlock with true and the grapes with false.
    /// </summary>
    static Prop Card(Picture shown, float x, bool? isRight = null) => new(Pictures.Card(shown, isRight), at: (x, 0));
}
