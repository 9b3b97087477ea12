/*
 * Puts the lesson together on a tutorial Stage. Build runs the constructor, which makes the
 * PSP2_TutorialManager along with the inactive explanations, hand, arrows and buttons that it
 * switches; All then colours the boxes and gathers yard and canvas into one array. From its first
 * frame the lesson drives the steps itself, and the corner buttons call back into its GoOn. An
 * object given to the lesson must also be listed in the canvas in All, or it would be switched on
 * without being in the scene.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The yard once more, with only the boxes that the next jump can reach: where the others lie in play, a large picture explains.</summary>
sealed class TutorialScene
{
    /// <summary>
    /// The window is 48 narrower than the paper, which leaves 24 at either side. Explain sets it at
    /// y 44, so its upper edge at 44 + 124 = 168 is also 24 short of the paper's at 192.
    /// </summary>
    const float Width = 640, Height = 384, WindowWidth = 592, WindowHeight = 248;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 30, Milk, 7, gleam: false));

    /// <summary>
    /// Explain both breaks the text and draws it with this one style, so that the line breaks fit
    /// the label.
    /// </summary>
    static readonly TextStyle words = Ui.Reading(424, 32) with { Lines = 2 };

    readonly Stage stage = new(isTutorial: true);
    readonly PSP2_TutorialManager lesson;

    TutorialScene()
    {
        lesson = new()
        {
            nuva = stage.Nuva,
            firstSprite = Explain("learn.1", Called(SignedColour.Green, 0, 1.2f)),
            secondSprite = Explain("learn.2", Jumped(SignedColour.Green, Gesture.Cheer, Ui.Right)),
            mistakeSprite = Explain("mistake", Jumped(SignedColour.Purple, Gesture.Sad, Ui.LostHeart)),
            thirdSprite = Explain("learn.3",
                InTheWay(Item.TrashCan, SignedColour.Green, -194), InTheWay(Item.Hydrant, SignedColour.Blue, 0), InTheWay(Item.Hole, SignedColour.Yellow, 194)),
            fourthSprite = Explain("learn.4",
                Nuva(-170, Gesture.Idle), Bar(-170, 0.12f), TutorialPage.LeadsTo((-40, 0)), Nuva(170, Gesture.Cheer), Bar(170, 1)),
            firstHand = Hand(Board.At(Lane.Top, 0) + new Vector2(0, -40)),
            secondHand = Look(new(40, 216)), thirdHand = Look(new(-290, 306), degrees: 90), shineImage = Look(new(70, 190)),
            firstButton = On(), secondButton = On(), thirdButton = On(), nextSceneButton = On(),
        };
        // The first explanation is left out: the lesson shows it after one second, the others not
        // before their own steps.
        foreach (SceneObject page in new[] { lesson.secondSprite, lesson.mistakeSprite, lesson.thirdSprite, lesson.fourthSprite }) page.IsFarOff = true;
    }

    public static void Build(Scene scene) => scene.Add(new TutorialScene().All());

    SceneObject[] All()
    {
        // The lanes were built in the Stage constructor, so their boxes are there to be coloured.
        Lay(stage.Boxes);
        return
        [
            .. stage.Land,
            new Canvas
            {
                stage.Hud, TopRow.Home(),
                lesson.firstSprite, lesson.secondSprite, lesson.mistakeSprite, lesson.thirdSprite, lesson.fourthSprite,
                lesson.firstHand, lesson.secondHand, lesson.thirdHand, lesson.shineImage,
                lesson.firstButton, lesson.secondButton, lesson.thirdButton, lesson.nextSceneButton,
                new SceneObject("Lesson") { lesson },
            },
        ];
    }

    /// <summary>Green lies above, where she jumps rightly; then purple is called, and she jumps onto green again, behind it.</summary>
    static void Lay(PSP2_BoxesManager boxes)
    {
        SignedColour green = SignedColour.Green, yellow = SignedColour.Yellow, blue = SignedColour.Blue, purple = SignedColour.Purple;
        // A row is a lane, found by its index, and a column is the first or second box in it.
        // Green, blue and yellow come first, then yellow, green and purple: once purple is called,
        // the middle lane holds the wrong green and the lowest the right box.
        SignedColour[][] colours = [[green, yellow], [blue, green], [yellow, purple]];
        foreach (Lane lane in Board.Lanes)
        {
            // Needs at least two boxes in a lane; those after the second keep the colour they
            // have.
            for (int i = 0; i < 2; i++) boxes.Line(lane)[i].SetCurrentColor(colours[(int)lane][i]);
            // Skip(1) hides the second box too, though it has just been coloured, and leaves the
            // first one visible.
            foreach (PSP2_BoxBehaviour far in boxes.Line(lane).Skip(1)) far.Object.Active = false;
        }
    }

    /// <summary>
    /// Voice and label look up the same term, so they can't drift apart. The scene's parts follow
    /// the flood inside the window and count x from its middle, so about 296 to either side is the
    /// limit.
    /// </summary>
    static SceneObject Explain(string term, params SceneObject[] scene) => new("Explanation", at: (294, -124), active: false)
    {
        new PopIn(), new Image(paper), new SpokenText(Texts.Get(term)),
        new SceneObject("Picture", at: (0, 44)) { new SceneWindow(WindowWidth, WindowHeight, [new Prop(Pictures.Flood, at: (0, 96)), .. scene]) },
        new SceneObject("Text", at: (-84, -136)) { new Label(Ui.InEvenLines(Texts.Get(term), words), words) },
    };

    /// <summary>The sign along the upper edge, from close by.</summary>
    static SceneObject Called(SignedColour colour, float x, float scale) => new("Sign", at: (x, 0), scale)
    {
        new Image(Pictures.Sign), new Prop(Pictures.Box(colour), at: (0, 32)),
    };

    /// <summary>What comes of it that she has landed on green.</summary>
    static SceneObject[] Jumped(SignedColour called, Gesture feels, Picture sign) =>
        [Called(called, -160, 0.86f), TutorialPage.LeadsTo((4, 0)), Nuva(146, feels), new Prop(sign, at: (250, 80), scale: 1.1f)];

    /// <summary>She has landed on a green box.</summary>
    static SceneObject Nuva(float x, Gesture gesture) => new("Landed", at: (x, -24), scale: 0.9f)
    {
        new Prop(Pictures.Box(SignedColour.Green)), new Person(Cast.Nuva, at: (0, 0), scale: 0.95f, gesture),
    };

    static SceneObject InTheWay(Item item, SignedColour colour, float x) => new($"{item}", at: (x, -22), scale: 0.92f)
    {
        new Prop(Pictures.Box(colour)), new Prop(Pictures.Of(item)), new Prop(Ui.LostHeart, at: (66, 104), scale: 1.5f),
    };

    /// <summary>On the box that she stands on.</summary>
    static ProgressBar Bar(float x, float value) => new(at: (x, -74), width: 170, height: 40, value: value);

    /// <summary>Up there is something to see, not to tap.</summary>
    static SceneObject Look(Vector2 at, float degrees = 180) => new("Look", at: at, active: false) { new PointingArrow(degrees) };

    /// <summary>
    /// The place goes to the hand inside, not to the object that the lesson switches.
    /// </summary>
    static SceneObject Hand(Vector2 at) => new("Hand", active: false) { new PointingHand(at) };

    /// <summary>
    /// The lambda reads the lesson field when it is tapped. The constructor calls this while that
    /// field is still null, so passing lesson.GoOn directly would fail there.
    /// </summary>
    SceneObject On() => new("On", WayOn.Corner, active: false) { new WayOn(() => lesson.GoOn(), at: default) };
}
