/*
 * Makes the card shown before a level: a dimmed background and a page with text, picture and two
 * actions, which begin the level and say its text again through the controller.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>What is new in a level, and what happens in the story meanwhile.</summary>
static class LevelCard
{
    /// <summary>
    /// The controller must exist already, since ui.ClosePopup and ui.SayLevel are bound here and
    /// not at the press.
    /// </summary>
    public static SceneObject Make(int level, string text, DG1_UIController ui) =>
        new($"Card {level}") { Ui.Dimmed(0.35f), new TutorialPage(text, ui.ClosePopup, ui.SayLevel, PictureOf(level)) };

    /// <summary>
    /// Levels 0 to 2 have their own picture; 3, and any other number, gets Goliath.
    /// </summary>
    static SceneObject PictureOf(int level) => level switch
    {
        0 => new SceneObject("Sheep and David")
        {
            new SceneObject("Sheep", at: (-170, -100)) { Animals.Sheep.View(), new Sway(1.5f) },
            Standing(Cast.David, 0),
            new SceneObject("Sheep", at: (170, -100)) { Animals.Sheep.View(flip: true), new Sway(1.5f) },
        },
        1 => new SceneObject("Two rings")
        {
            new Prop(Pictures.Jar, at: (-130, 0), scale: 1.2f), new Prop(Pictures.Jar, at: (130, 0), scale: 1.2f),
            new Prop(JarScenery.LeftRing, at: (-130, 0), scale: 1.2f), new Prop(JarScenery.RightRing, at: (130, 0), scale: 1.2f),
        },
        2 => new SceneObject("Water")
        {
            new Prop(Pictures.Jar, at: (-230, 0), scale: 1.2f), new Prop(Ui.Right, at: (-170, -50)),
            new Prop(Pictures.WaterJar, scale: 1.2f), new Prop(Ui.Wrong, at: (60, -50)),
            Standing(Cast.FrightenedSoldier, 220),
        },
        _ => new SceneObject("Goliath") { Standing(Cast.Goliath, 130), Standing(Cast.David, -130) },
    };

    /// <summary>
    /// One shared height and scale, so that figures on the cards stand on the same line and only x
    /// differs.
    /// </summary>
    static Person Standing(Figure figure, float x) => new(figure, at: (x, -120), scale: 0.98f);
}
