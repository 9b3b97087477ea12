namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The yard once more, with boxes laid for the explanation.</summary>
static class TutorialScene
{
    const float Width = 700, Height = 150;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 30, Milk, 7, gleam: false));

    public static void Build(Scene scene)
    {
        var stage = new Stage(isTutorial: true);
        PSP2_TutorialManager lesson = null!;
        lesson = new PSP2_TutorialManager
        {
            nuva = stage.Nuva,
            firstSprite = Explain("learn.1", Box(SignedColour.Green, 0)),
            secondSprite = Explain("learn.2", Box(SignedColour.Green, -200), Sign(Ui.Right, -100), Box(SignedColour.Blue, 100), Sign(Ui.LostHeart, 200)),
            thirdSprite = Explain("learn.3", Thing(Pictures.Letter('J'), -260, 0), Sign(Ui.Right, -190), Thing(Pictures.TrashCan, -60, -42), Thing(Pictures.Hydrant, 50, -42), Thing(Pictures.Hole, 160, -10), Sign(Ui.Wrong, 260)),
            fourthSprite = Explain("learn.4", new ProgressBar(at: (0, 30), width: 300, value: 0.2f)),
            firstHand = Hand(Board.At(Lane.Top, 0) + new Vector2(0, -40)), secondHand = Hand(new(0, 270)), thirdHand = Hand(new(404, 290)),
            shineImage = Hand(new(-214, 300)),
            firstButton = On(() => lesson.CallTutorial2()), secondButton = On(() => lesson.CallTutorial3()), thirdButton = On(() => lesson.CallTutorial4()),
            nextSceneButton = On(() => lesson.GoToScene("Game")),
        };
        scene.Add(stage.Land);
        scene.Add(new Canvas
        {
            stage.Hud, TopRow.Home(), lesson.firstSprite, lesson.secondSprite, lesson.thirdSprite, lesson.fourthSprite,
            lesson.firstHand, lesson.secondHand, lesson.thirdHand, lesson.shineImage, lesson.firstButton, lesson.secondButton, lesson.thirdButton, lesson.nextSceneButton,
            new SceneObject("Lesson") { lesson },
        });
    }

    static SceneObject Explain(string term, params SceneObject[] pictures) => new("Explanation", at: (270, 168), active: false)
    {
        new PopIn(), new Image(paper), new SpokenText(Texts.Get(term)), new SceneObject("Pictures", at: (0, 26)) { pictures },
        new SceneObject("Text", at: (0, -42)) { new Label(Texts.Get(term), Ui.Reading(Width - 60, 28) with { Lines = 1 }) },
    };

    static Prop Box(SignedColour colour, float x) => new(Pictures.Box(colour), at: (x, 20), scale: 0.6f);

    static Prop Sign(Picture sign, float x) => new(sign, at: (x, 0));

    static Prop Thing(Picture thing, float x, float y) => new(thing, at: (x, y), scale: 0.8f);

    static SceneObject Hand(Vector2 at) => new("Hand", active: false) { new PointingHand(at) };

    static SceneObject On(Action next) => new("On", WayOn.Corner, active: false) { new WayOn(next, at: default) };
}
