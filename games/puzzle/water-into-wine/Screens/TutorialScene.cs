/*
 * Stores which help page comes first and builds the scene that shows it and the ones after it.
 * Show stores the chosen page and then opens the scene over the game; Build reads it back, since a
 * scene builder is given nothing but the scene. One PagesOverGame is shared by the pages, while
 * Mission, Rotate and Move supply the pictures that Page puts into a window.
 */
namespace TransformaAguaEmVinho;

/// <summary>Pages over the game: what it is all about, how to turn a pipe, how to lay one. Any tap leads on.</summary>
public static class AV_GameTutorialController
{
    public const string SceneName = "AV_TutorialGame";

    /// <summary>
    /// The order of the values is the order of the pages: Build takes the chosen one and those
    /// declared after it. MissionHowToCreate gives three pages, LearnToRotate two, LearnToMove one.
    /// </summary>
    public enum Tutorials { MissionHowToCreate, LearnToRotate, LearnToMove }

    static readonly PerRun<Tutorials> tutorialToPlay = new();

    internal static Tutorials m_tutorialToPlay => tutorialToPlay.Value;

    /// <param name="tutorial">The first page; the others follow.</param>
    public static void Show(Tutorials tutorial, Action? onFinish)
    {
        // Has to be set before the scene opens, because Build decides by it which pages there are.
        tutorialToPlay.Value = tutorial;
        PagesOverGame.Show(SceneName, onFinish);
    }
}

static class TutorialScene
{
    const Sides Across = Sides.Left | Sides.Right;

    public static void Build(Scene scene)
    {
        // Made before the pages, as their constructor takes it; its panels are set further down,
        // once the pages exist.
        var turner = new PagesOverGame();
        AV_GameTutorialController.Tutorials first = AV_GameTutorialController.m_tutorialToPlay;
        TutorialPage[] pages = [.. Enum.GetValues<AV_GameTutorialController.Tutorials>().Where(it => it >= first).Select(it => Page(turner, it))];
        if (first == AV_GameTutorialController.Tutorials.MissionHowToCreate)
            foreach (TutorialPage page in pages) page.LeadBack(turner.Close);      // somebody is in the middle of a level
        turner.m_panels = [.. pages];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { turner, pages } });
    }

    static TutorialPage Page(PagesOverGame turner, AV_GameTutorialController.Tutorials tutorial)
    {
        // The last arm catches whatever isn't named above it, so a new tutorial without its own
        // arm would show the move page.
        var (term, pictures) = tutorial switch
        {
            AV_GameTutorialController.Tutorials.MissionHowToCreate => ("mission", Mission()),
            AV_GameTutorialController.Tutorials.LearnToRotate => ("rotate", Rotate()),
            _ => ("move", Move()),
        };
        return new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Bricks), .. pictures]));
    }

    /// <summary>A question brings pipes, pipes bring water.</summary>
    static SceneObject[] Mission() =>
    [
        new Prop(Pictures.QuestionCrate, at: (-270, -14), scale: 0.6f), TutorialPage.LeadsTo((-162, 0), 0.8f),
        Pipe(Across, -30, 0, 0, 0.8f), TutorialPage.LeadsTo((96, 0), 0.8f),
        new Prop(Pictures.Jar, at: (270, -112), scale: 1.6f), new Prop(Pictures.JarWater, at: (270, -112), scale: 1.6f),
    ];

    /// <summary>Over the jar a bend is missing; the one in the crate is turned until it looks the same.</summary>
    static SceneObject[] Rotate()
    {
        const Sides Needed = Sides.Left | Sides.Down;
        const float Size = 0.66f, Row = 50, Gap = 236, Crate = -262, Seen = 1.4f;
        // Up and right is the opposite of left and down, so two quarter turns make the pipe look
        // like the ghost.
        Pipe pipe = Pipe(Sides.Up | Sides.Right, Crate, 50, 0, 0.6f), ghost = Pipe(Needed, Gap, Row, 0, Size);
        ghost.Alpha = 0.35f;
        SceneObject button = new Prop(RoundButton.Look(Icon.Turn, Apricot), at: (Crate, -44), scale: 0.8f);
        SceneObject fits = new Prop(Ui.Right, at: (Crate + 66, 84), scale: 1.2f, active: false);
        return
        [
            new Prop(Pictures.Jar, at: (Gap, -134)), new Prop(Pictures.Wish, at: (Gap, -134)),
            new Prop(Pictures.Place, at: (Gap, Row), scale: Size), ghost,
            .. new[] { 1, 2, 3 }.Select(i => Pipe(Across, Gap - i * Things.PipeLength * Size, Row, 1, Size)),
            new Prop(Pictures.Crate, at: (Crate, 50), scale: 0.82f), pipe, button, fits,
            new GuidedHand(Show),
        ];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            // Tick and pipe are put back first: with a pipe that fits already, the loop would end
            // before the hand has tapped once.
            fits.Active = false;
            pipe.Open = Sides.Up | Sides.Right;
            while (pipe.Open != Needed) yield return hand.Tap(button, () => pipe.Turn());
            fits.Active = true;
            yield return Wait.RealSeconds(Seen);
        }
    }

    /// <summary>Under the last pipe stands the jar.</summary>
    static SceneObject[] Move()
    {
        Vector2 foot = new(2 * MissingPipe.Step, -140);
        // It isn't in the list beside its jar, but handed to MissingPipe as the last argument.
        var water = new Prop(Pictures.JarWater, at: (foot.X, foot.Y), scale: 1.15f);
        return
        [
            new Prop(Pictures.Jar, at: (foot.X, foot.Y), scale: 1.15f),
            new MissingPipe(Pictures.Copper, Pictures.Place, [Across, Across, Sides.Left | Sides.Down], water),
        ];
    }

    static Pipe Pipe(Sides open, float x, float y, float water, float scale) => new(open, Pictures.Copper, at: (x, y), scale: scale) { Water = water };
}
