namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What comes between the levels: what is to be done, and how it went.</summary>
static class Panels
{
    const float Foot = -92, Below = -1250;

    static readonly Picture tower = Pictures.Tower(5), highTower = Pictures.Tower(20);

    /// <summary>The number of the level, and what is to be done.</summary>
    public static SceneObject Prepare(Label level, Action go)
    {
        const float Away = 1300;
        string task = Texts.Get("fill");
        TextStyle style = Ui.Reading(520, 32);
        return new SceneObject("Prepare", active: false)
        {
            new TweenPlayer("In", 0.5f, (it, t) => it.Y = Away * (1 - t), Ease.OutBack),
            new TweenPlayer("Out", 0.35f, (it, t) => it.Y = Away * t, Ease.InQuad) { OnComplete = () => Scenes.Find("Prepare")!.Active = false },
            new SpokenText(task),
            new Panel(620, 740),
            new SceneObject("Level", at: (0, 296)) { level },
            new SceneObject("Picture", at: (0, 84)) { new Lesson() },
            new SceneObject("Task", at: (0, -118)) { new Label(Ui.InEvenLines(task, style), style) },
            new WayOn(go, at: (0, -262), radius: 78, Icon.Play),
        };
    }

    public static EndPanel Won(string term, SceneWindow shows, Action leave, Action next)
    {
        var panel = new EndPanel(Texts.Get("won"), Texts.Get(term), leave: leave, next: next, shows: shows);
        panel.Add(new SceneObject("Party", order: -1) { new PaperRain(), new PlayWhenShown(Sounds.Effect("cheer")) });       // behind the panel
        return panel;
    }

    /// <summary>After a level: it has grown, and more bricks are on their way.</summary>
    public static SceneWindow Higher() => EndPanel.Window(
        new Prop(Scenery.Desert, scale: 0.46f), new Prop(tower, at: (-40, Foot), scale: 0.32f),
        new SceneObject("Donkey", at: (-200, Foot), scale: 0.62f) { new AnimalView(Animals.Donkey) },
        new Person(Cast.BrickCarrier, at: (130, Foot), scale: 0.62f));

    /// <summary>After the last one: the cloud looks at the tower, and the tower at the cloud.</summary>
    public static SceneWindow UpToTheCloud() => EndPanel.Window(
        new Prop(Scenery.Desert.In(Daylight.Evening), scale: 0.46f),
        new Prop(highTower, at: (-40, Foot), scale: 0.33f), new Prop(Pictures.Clouds, at: (30, 66), scale: 0.62f),
        new Person(Cast.MasterBuilder with { InRight = null }, at: (-190, Foot), scale: 0.6f, Gesture.Cheer),
        new Person(Cast.BrickMaker with { InRight = null }, at: (150, Foot), scale: 0.5f, Gesture.Cheer));

    /// <summary>All cheer at the end of a level. They come up from below, close in front of us.</summary>
    public static SceneObject Crowd() => new("Crowd", at: (0, Below))
    {
        new TweenPlayer("In", 0.6f, (it, t) => it.Y = float.Lerp(Below, -770, t), Ease.OutBack),
        Guest(Cast.RopePuller, -230), Guest(Cast.MasterBuilder, 0), Guest(Cast.BrickCarrier, 230),
    };

    static Person Guest(Figure figure, float x) => new(figure with { InRight = null }, at: (x, 0), scale: 1.6f, Gesture.Cheer);
}
