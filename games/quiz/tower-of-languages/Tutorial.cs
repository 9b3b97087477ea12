/*
 * Builds the three tutorial pages as inactive scene objects and returns them in reading order.
 * Each page gets the action to run when its reader goes on, so showing a page and moving to the
 * next lie with the caller. The scenes are still pictures and figures set out by hand, framed
 * alike by Page.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What has happened, how to look a word up, and what a right balloon brings.</summary>
static class Tutorial
{
    const float Ground = -118;

    /// <summary>
    /// Paired by index with the builders: greeting and builder share x = -270 + i * 180, so -270,
    /// -90, 90 and 270. The greetings pop in one after another at 0.4, 0.8, 1.2 and 1.6 seconds.
    /// The codes are for Ui.Language, not for Words, which is asked with codes such as al.
    /// </summary>
    static readonly string[] greetings = ["en", "ja", "ar", "de"];

    public static (SceneObject Intro, SceneObject Look, SceneObject Choose) Build(Action closeIntro, Action closeLook, Action closeChoose) =>
    (
        Page("story", closeIntro,
        [
            .. Pictures.Builders.Select((builder, i) => new Person(builder with { InRight = null }, at: (-270 + i * 180, Ground), scale: 0.78f, Gesture.Wave)),
            .. greetings.Select((greeting, i) => new Prop(Ui.Language(greeting), at: (-270 + i * 180, 84), scale: 0.8f) { new PopIn(0.4f + i * 0.4f), new Sway(4) }),
        ]),
        Page("look", closeLook,
        [
            new Prop(Pictures.ClosedBook, at: (-250, 0), scale: 0.95f), TutorialPage.LeadsTo(at: (-130, 0)),
            new Prop(Pictures.OpenBook, at: (150, 4), scale: 0.5f), new Prop(WordSigns.All[1], at: (72, 10), scale: 0.7f), new Prop(Words.Sign("al"), at: (230, 56), scale: 0.55f),
            new SceneObject("Heart in German", at: (230, -4)) { new Label("HERZ", new TextStyle(40, Cocoa, Weight.Bold)) },
            new SceneObject("Hand") { new PointingHand(new Vector2(-240, -20)) },
        ]),
        Page("choose", closeChoose,
        [
            new Prop(WordSigns.All[1], at: (-284, 54), scale: 0.8f), new Prop(Words.Sign("al"), at: (-284, -54)), TutorialPage.LeadsTo(at: (-192, 0), 0.7f),
            new Prop(Pictures.Balloons[0], at: (-60, 10), scale: 0.9f),
            new SceneObject("Word", at: (-60, 12)) { new Label("HERZ", new TextStyle(44, Pictures.WordColours[0], Weight.Bold)) },
            TutorialPage.LeadsTo(at: (88, 0), 0.7f),
            new Person(Pictures.Builders[0] with { InRight = null }, at: (210, Ground - 10), scale: 0.9f, Gesture.Cheer), new Prop(Pictures.Wishes[0], at: (210, 74), scale: 0.8f),
            new SceneObject("Hand") { new PointingHand(new Vector2(-50, -30)) },
        ])
    );

    /// <summary>
    /// The evening picture goes in first, so that the parts of the scene lie over it.
    /// </summary>
    static SceneObject Page(string term, Action next, SceneObject[] scene) => new("Page", active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.Evening), .. scene])),
    };
}
