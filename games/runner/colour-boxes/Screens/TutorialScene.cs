namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The yard once more, with only the boxes that the next jump can reach: where the others lie in play, a large picture explains.</summary>
static class TutorialScene
{
    const float Width = 640, Height = 384, WindowWidth = 592, WindowHeight = 248;

    /// <summary>In the window: the lid of a box that stands on its ground.</summary>
    const float Lid = -12;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 30, Milk, 7, gleam: false));

    static readonly TextStyle words = Ui.Reading(424, 32) with { Lines = 2 };

    static readonly PerRun<bool> isSeen = new(false);

    /// <summary>Who has seen it to its end isn't held up by it again.</summary>
    public static bool IsSeen => isSeen.Value;

    public static void Build(Scene scene)
    {
        var stage = new Stage(isTutorial: true);
        PSP2_TutorialManager lesson = null!;
        lesson = new PSP2_TutorialManager
        {
            nuva = stage.Nuva, name = stage.Name,
            firstSprite = Explain("learn.1", Called(SignedColour.Green, 0, 1.2f)),
            secondSprite = Explain("learn.2", Called(SignedColour.Green, -160, 0.86f), TutorialPage.LeadsTo((4, 0)), Nuva(146, Gesture.Cheer), Mark(Ui.Right, 250)),
            mistakeSprite = Explain("mistake", Called(SignedColour.Purple, -160, 0.86f), TutorialPage.LeadsTo((4, 0)), Nuva(146, Gesture.Sad), Mark(Ui.LostHeart, 250)),
            thirdSprite = Explain("learn.3",
                new Prop(Pictures.Box(SignedColour.Yellow), at: (0, Lid - 34), scale: 1.1f), new Prop(Pictures.Halo, at: (0, 26), scale: 1.2f),
                new Prop(Pictures.Letter(Texts.Get("name")[0]), at: (0, 26), scale: 1.3f) { new Sway(6) }, Mark(Ui.Right, 124)),
            inTheWaySprite = Explain("in.the.way", InTheWay(Item.TrashCan, SignedColour.Green, -192), InTheWay(Item.Hydrant, SignedColour.Blue, 0), InTheWay(Item.Hole, SignedColour.Yellow, 192)),
            fourthSprite = Explain("learn.4", Bar(-200, 0.12f), Nuva(0, Gesture.Cheer), Bar(200, 1)),
            firstHand = Hand(Board.At(Lane.Top, 0) + new Vector2(0, -40)), secondHand = Look(new(40, 216)), thirdHand = Look(new(404, 268)),
            shineImage = Look(new(70, 190)),
            firstButton = On(() => lesson.CallTutorial2()), secondButton = On(() => lesson.CallTutorial3()), thirdButton = On(() => lesson.CallTutorial4()),
            nextSceneButton = On(() =>
            {
                isSeen.Value = true;
                lesson.GoToScene("Game");
            }),
        };
        SceneObject[] later = [lesson.secondSprite, lesson.mistakeSprite, lesson.thirdSprite, lesson.inTheWaySprite, lesson.fourthSprite];
        foreach (SceneObject page in later) page.IsFarOff = true;
        scene.Add(stage.Land);
        Lay(stage.Boxes);
        scene.Add(new Canvas
        {
            stage.Hud, TopRow.Home(), lesson.firstSprite, later,
            lesson.firstHand, lesson.secondHand, lesson.thirdHand, lesson.shineImage, lesson.firstButton, lesson.secondButton, lesson.thirdButton, lesson.nextSceneButton,
            new SceneObject("Lesson") { lesson },
        });
    }

    /// <summary>Green lies above, where she jumps rightly; then purple is called, and below lies green again.</summary>
    static void Lay(PSP2_BoxesManager boxes)
    {
        SignedColour green = SignedColour.Green, yellow = SignedColour.Yellow, blue = SignedColour.Blue, purple = SignedColour.Purple;
        SignedColour[][] colours = [[green, yellow], [blue, purple], [yellow, green]];
        foreach (Lane lane in Board.Lanes)
        {
            for (int i = 0; i < 2; i++) boxes.Line(lane)[i].SetCurrentColor(colours[(int)lane][i]);
            foreach (PSP2_BoxBehaviour far in boxes.Line(lane).Skip(1)) far.Object.Active = false;
        }
    }

    static SceneObject Explain(string term, params SceneObject[] scene) => new("Explanation", at: (294, -124), active: false)
    {
        new PopIn(), new Image(paper), new SpokenText(Texts.Get(term)),
        new SceneObject("Picture", at: (0, 44)) { new SceneWindow(WindowWidth, WindowHeight, [new Prop(Pictures.Flood, at: (0, 96)), .. scene]) },
        new SceneObject("Text", at: (-84, -136)) { new Label(Ui.InEvenLines(Texts.Get(term), words), words) },
    };

    /// <summary>The sign along the upper edge, from close by.</summary>
    static SceneObject Called(SignedColour colour, float x, float scale) => new("Sign", at: (x, 0), scale) { new Image(Pictures.Sign), new Prop(Pictures.Box(colour), at: (0, 32)) };

    /// <summary>She has landed on a green box.</summary>
    static SceneObject Nuva(float x, Gesture gesture) => new("Landed", at: (x, -24), scale: 0.9f)
    {
        new Prop(Pictures.Box(SignedColour.Green)), new Person(Cast.Nuva, at: (0, 0), scale: 0.95f, gesture),
    };

    static SceneObject InTheWay(Item item, SignedColour colour, float x) => new($"{item}", at: (x, -16), scale: 0.88f)
    {
        new Prop(Pictures.Box(colour)), new Prop(Pictures.Of(item)), new Prop(Ui.LostHeart, at: (70, 96)),
    };

    static Prop Mark(Picture sign, float x) => new(sign, at: (x, 80), scale: 1.1f);

    static ProgressBar Bar(float x, float value) => new(at: (x, 0), width: 160, height: 40, value: value);

    /// <summary>Up there is something to see, not to tap.</summary>
    static SceneObject Look(Vector2 at) => new("Look", at: at, active: false) { new PointingArrow(180) };

    static SceneObject Hand(Vector2 at) => new("Hand", active: false) { new PointingHand(at) };

    static SceneObject On(Action next) => new("On", WayOn.Corner, active: false) { new WayOn(next, at: default) };
}
