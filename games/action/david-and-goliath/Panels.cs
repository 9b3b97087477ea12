/*
 * Lays out the pages a child reads before playing: a shared base class places curtain, panel,
 * picture, text and buttons, and two small classes give it their text, their picture and the
 * controller's methods. LessonPage says the objective and closes the tutorial; LevelCard says the
 * level's text and closes the card, which begins the level.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>A panel with a picture that explains itself, a text that is also said, and ways on and out.</summary>
class TalkingPanel : SceneObject
{
    /// <summary>
    /// The picture comes in ready made, and say and next are bound to the controller before this
    /// runs, so the controller must exist before any of these panels.
    /// </summary>
    protected TalkingPanel(string name, string text, DG1_UIController ui, Action say, Action next, SceneObject picture) : base(name)
    {
        // Added first, so that the panel and its buttons lie over it; being touchable, it takes
        // the touches that miss them.
        Add(new Curtain(Clear(Cocoa, 0.35f)) { Touchable = true });
        Add(new SceneObject("Panel") { new Panel(860, 540, Texts.Get("title")) });
        Add(new SceneObject("Picture", at: (0, 60)) { picture });
        Add(new SceneObject("Text", at: (30, -150)) { new Label(text, Ui.Reading(560, 34)) });
        // The button has no sound of its own, so nothing mixes with the speech that say starts.
        Add(new SceneObject("Read aloud", at: (-340, -150)) { new RoundButton(Icon.Sound, Plum, say, radius: 40) { Sound = null } });
        Add(TopRow.Home(ui.QuitGame));
        Add(new WayOn(next, at: (380, -230), radius: 64, Icon.Play));
    }
}

/// <summary>How to hit a jar.</summary>
sealed class LessonPage(string text, DG1_UIController ui, SceneObject lesson) : TalkingPanel("Tutorial", text, ui, ui.SayObjective, ui.CloseTutorial, lesson);

/// <summary>What is new in a level, and what happens in the story meanwhile.</summary>
sealed class LevelCard(int level, string text, DG1_UIController ui) : TalkingPanel($"Card {level}", text, ui, ui.SayLevel, ui.ClosePopup, PictureOf(level))
{
    /// <summary>
    /// Must be static: it is called for the argument of the base constructor, when there is no
    /// instance yet.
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

    static Person Standing(Figure figure, float x) => new(figure, at: (x, -110), scale: 1.05f);
}
