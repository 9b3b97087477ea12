namespace Kelmo.Games.DaviEGolias;

/// <summary>A panel with a picture that explains itself, a text that is also said, and ways on and out.</summary>
class TalkingPanel : SceneObject
{
    protected TalkingPanel(string name, string text, DG1_UIController ui, Action say, Action next, SceneObject picture) : base(name)
    {
        Add(new Curtain(Clear(Cocoa, 0.35f)) { Touchable = true });
        Add(new Panel(860, 540, Texts.Get("title")));
        Add(new SceneObject("Picture", at: (0, 60)) { picture });
        Add(new SceneObject("Text", at: (30, -150)) { new Label(text, Ui.Reading(560, 34)) });
        Add(new SceneObject("Read aloud", at: (-340, -150)) { new RoundButton(Icon.Sound, Plum, say, radius: 40) { Sound = null } });
        Add(new SceneObject("Leave", at: (-400, 240)) { new RoundButton(Icon.Home, Lake, ui.QuitGame, radius: 42) { Key = Key.Escape, Once = true } });
        Add(new SceneObject("Next", at: (390, -200)) { new Beckon(), new RoundButton(Icon.Play, Olive, next, radius: 64) { Key = Key.Enter, Once = true } });
    }
}

/// <summary>How to hit a jar.</summary>
sealed class LessonPage(string text, DG1_UIController ui, SceneObject lesson) : TalkingPanel("Tutorial", text, ui, ui.SayObjective, ui.CloseTutorial, lesson);

/// <summary>What is new in a level, and what happens in the story meanwhile.</summary>
sealed class LevelCard(int level, string text, DG1_UIController ui) : TalkingPanel($"Card {level}", text, ui, ui.SayLevel, ui.ClosePopup, PictureOf(level))
{
    static SceneObject PictureOf(int level) => level switch
    {
        0 => new SceneObject("Sheep and David")
        {
            new SceneObject("Sheep", at: (-170, -100)) { Animals.Sheep.View(), new Sway(1.5f) },
            Person(Cast.David, 0),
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
            Person(Cast.FrightenedSoldier, 220),
        },
        _ => new SceneObject("Goliath") { Person(Cast.Goliath, 130), Person(Cast.David, -130) },
    };

    static SceneObject Person(Figure figure, float x) => new("Person", at: (x, -110), scale: 1.05f) { new FigureView(figure) { FacesLeft = x > 50 } };
}

/// <summary>Shows what to do, again and again: a ring comes to a jar and shines, a hand presses, a stone flies.</summary>
sealed class Lesson : SceneObject
{
    const float Comes = 1.6f, Presses = 1.75f, Hits = 2.15f, Whole = 3;

    readonly SceneObject ring = new Prop(JarScenery.LeftRing), shine = new Prop(JarScenery.LeftRingShining, active: false),
        jar = new Prop(Pictures.Jar, at: (110, 40), scale: 1.3f), stone = new Prop(Pictures.Stone, active: false),
        button = new SceneObject("Button", at: (-230, 0)) { new RoundButton(Icon.Throw, Coral, () => { }, radius: 64) { Touchable = false } },
        hand;

    float now;

    public Lesson() : base("Lesson")
    {
        hand = new SceneObject("Hand") { new PointingHand(new Vector2(-222, -14)) { PressesWhile = () => now is > Presses and < Hits } };
        Add([jar, ring, shine, button, stone, hand]);
        Add(new Animator("show") { { "show", new Motion(Whole, (_, t) => Show(t * Whole)).Again() } });
    }

    void Show(float time)
    {
        now = time;
        float way = Math.Clamp(time / Comes, 0, 1), flight = Math.Clamp((time - Presses) / (Hits - Presses), 0, 1);
        ring.Position = shine.Position = Vector2.Lerp(new(340, 40), jar.Position, way);
        ring.Active = way < 1;
        shine.Active = way == 1 && time < Hits;
        stone.Active = flight is > 0 and < 1;
        stone.Position = Vector2.Lerp(button.Position, jar.Position, flight) + new Vector2(0, 300 * flight * (1 - flight));
        jar.Active = time < Hits;
    }
}
