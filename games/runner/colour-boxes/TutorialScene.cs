/*
 * Builds the lesson in one go on a tutorial Stage: explanations, pointers and buttons are made
 * inactive and handed to a PSP2_TutorialManager, which switches them step by step. The yard is
 * added and its boxes are coloured before the canvas with the lesson joins the scene. Each corner
 * button calls the lesson's next step, and the last one also records in IsSeen that the
 * explanation was seen to its end.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The yard once more, with boxes laid for the explanation.</summary>
static class TutorialScene
{
    const float Width = 444, Height = 232;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 30, Milk, 7, gleam: false));

    static readonly PerRun<bool> isSeen = new(false);

    /// <summary>Who has seen it to its end isn't held up by it again.</summary>
    public static bool IsSeen => isSeen.Value;

    public static void Build(Scene scene)
    {
        var stage = new Stage(isTutorial: true);
        // Made ahead of the lesson because the same two images go to it and into the second
        // explanation; they start without a picture.
        Image right = new(), wrong = new();
        // Declared first so that the button lambdas below can capture it. They run on a tap, when
        // the real lesson has long replaced the null.
        PSP2_TutorialManager lesson = null!;
        lesson = new PSP2_TutorialManager
        {
            nuva = stage.Nuva, rightBox = right, wrongBox = wrong,
            firstSprite = Explain("learn.1", Box(new Image(Pictures.Box(SignedColour.Green)), 0)),
            secondSprite = Explain("learn.2", Box(right, -136), Sign(Ui.Right, -46), Box(wrong, 82), Sign(Ui.LostHeart, 176)),
            thirdSprite = Explain("learn.3",
                Thing(Pictures.Letter('J'), -168, 8, 1.05f), Seal(Ui.Right, -146), Thing(Pictures.TrashCan, -62, -30, 0.9f), Seal(Ui.Wrong, -36), Thing(Pictures.Hydrant, 46, -32, 0.78f), Seal(Ui.Wrong, 76),
                Thing(Pictures.BrokenBox, 156, 16, 0.56f), Seal(Ui.Wrong, 194)),
            fourthSprite = Explain("learn.4",
                new ProgressBar(at: (-142, 0), width: 116, height: 32, value: 0.15f), new Prop(Pictures.Hop, at: (0, -14), scale: 0.48f), new ProgressBar(at: (142, 0), width: 116, height: 32, value: 1)),
            firstHand = Hand(Board.At(Lane.Top, 0) + new Vector2(0, -40)), secondHand = Look(new(20, 216)), thirdHand = Look(new(212, 318), -90),
            shineImage = Look(new(70, 190)),
            firstButton = On(() => lesson.CallTutorial2()), secondButton = On(() => lesson.CallTutorial3()), thirdButton = On(() => lesson.CallTutorial4()),
            nextSceneButton = On(() =>
            {
                // Set by the last button, so going home in an earlier step leaves it false.
                isSeen.Value = true;
                lesson.GoToScene("Game");
            }),
        };
        lesson.secondSprite.IsFarOff = lesson.thirdSprite.IsFarOff = lesson.fourthSprite.IsFarOff = true;
        scene.Add(stage.Land);
        Lay(stage.Boxes);
        scene.Add(new Canvas
        {
            stage.Hud, TopRow.Home(), lesson.firstSprite, lesson.secondSprite, lesson.thirdSprite, lesson.fourthSprite,
            lesson.firstHand, lesson.secondHand, lesson.thirdHand, lesson.shineImage, lesson.firstButton, lesson.secondButton, lesson.thirdButton, lesson.nextSceneButton,
            new SceneObject("Lesson") { lesson },
        });
    }

    /// <summary>Green lies above, where she jumps rightly; then purple is called, and below lies green again.</summary>
    static void Lay(PSP2_BoxesManager boxes)
    {
        SignedColour green = SignedColour.Green, yellow = SignedColour.Yellow, blue = SignedColour.Blue, purple = SignedColour.Purple;
        // Rows are lanes from the top, columns the first and second box. The jump up lands on
        // green as called; of the second boxes, purple lies in the middle and green below, so with
        // purple called the jump down is the wrong one.
        SignedColour[][] colours = [[green, yellow], [blue, purple], [yellow, green]];
        foreach (Lane lane in Board.Lanes)
            for (int i = 0; i < 2; i++) boxes.Line(lane)[i].SetCurrentColor(colours[(int)lane][i]);
    }

    /// <summary>
    /// The same term gives the spoken and the written text. The label is 50 narrower than the
    /// paper, 444 - 50 = 394, and is set for two lines.
    /// </summary>
    static SceneObject Explain(string term, params SceneObject[] pictures) => new("Explanation", at: (412, 138), active: false)
    {
        new PopIn(), new Image(paper), new SpokenText(Texts.Get(term)), new SceneObject("Pictures", at: (0, 44)) { pictures },
        new SceneObject("Text", at: (0, -66)) { new Label(Texts.Get(term), Ui.Reading(Width - 50, 27) with { Lines = 2 }) },
    };

    /// <summary>
    /// Takes the image from outside, so that the caller can keep hold of the one that is shown.
    /// </summary>
    static SceneObject Box(Image look, float x) => new("Box", at: (x, 24), scale: 0.66f) { look };

    /// <summary>
    /// Placed apart from its box: the box at -136 has its sign at -46, the one at 82 at 176.
    /// Whoever moves one must move the other.
    /// </summary>
    static Prop Sign(Picture sign, float x) => new(sign, at: (x, 0));

    /// <summary>
    /// Its seal is placed separately as well, a little to the right: the letter at -168 has its
    /// seal at -146, the hydrant at 46 at 76.
    /// </summary>
    static Prop Thing(Picture thing, float x, float y, float scale) => new(thing, at: (x, y), scale);

    /// <summary>At the foot of a thing.</summary>
    static Prop Seal(Picture sign, float x) => new(sign, at: (x, -26), scale: 0.62f);

    /// <summary>Up there is something to see, not to tap.</summary>
    static SceneObject Look(Vector2 at, float degrees = 180) => new("Look", at: at, active: false) { new PointingArrow(degrees) };

    static SceneObject Hand(Vector2 at) => new("Hand", active: false) { new PointingHand(at) };

    /// <summary>
    /// The action is kept for the tap and not run here, which lets Build pass lambdas that use the
    /// lesson before it is assigned.
    /// </summary>
    static SceneObject On(Action next) => new("On", WayOn.Corner, active: false) { new WayOn(next, at: default) };
}
