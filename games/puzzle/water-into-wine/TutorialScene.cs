/*
 * Opens the help pages over the game and builds them. Show stores what is asked for and then opens
 * the scene, where Build reads it: turning and laying a pipe are shown in either case, the mission
 * only on demand and then in front. The pages share one PagesOverGame, which gets the finished
 * list at the end.
 */
namespace TransformaAguaEmVinho;

/// <summary>Pages over the game: what it is all about, how to turn a pipe, how to lay one. Any tap leads on.</summary>
public static class AV_GameTutorialController
{
    public const string SceneName = "AV_TutorialGame";

    /// <summary>
    /// The order of the values doesn't matter here; Build only asks whether it is
    /// MissionHowToCreate.
    /// </summary>
    public enum Tutorials { LearnToRotate, LearnToMove, MissionHowToCreate }

    static readonly PerRun<Tutorials> tutorialToPlay = new();

    internal static Tutorials m_tutorialToPlay => tutorialToPlay.Value;

    /// <param name="tutorial">The first page; the mission comes before the other two.</param>
    public static void Show(Tutorials tutorial, Action? onFinish)
    {
        tutorialToPlay.Value = tutorial;
        PagesOverGame.Show(SceneName, onFinish);
    }
}

static class TutorialScene
{
    const Sides Across = Sides.Left | Sides.Right;

    public static void Build(Scene scene)
    {
        var turner = new PagesOverGame();
        List<TutorialPage> pages = [Page("rotate", Rotate()), Page("move", Move())];
        if (AV_GameTutorialController.m_tutorialToPlay == AV_GameTutorialController.Tutorials.MissionHowToCreate)
        {
            // Put in before the loop, so that the mission page gets its way back to the level like
            // the other two.
            pages.Insert(0, Page("mission", Mission()));
            foreach (TutorialPage page in pages) page.LeadBack(turner.Close);      // somebody is in the middle of a level
        }
        turner.m_panels = [.. pages];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { turner, pages } });

        // Uses the turner from above, so it can be called only after that has been made.
        TutorialPage Page(string term, SceneObject[] pictures) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Bricks), .. pictures]));
    }

    /// <summary>A question brings pipes, pipes bring water.</summary>
    static SceneObject[] Mission() =>
    [
        new Prop(Pictures.QuestionCrate, at: (-270, -14), scale: 0.6f), TutorialPage.LeadsTo((-162, 0), 0.8f),
        Pipe(Across, -30, 0, 0, 0.8f), TutorialPage.LeadsTo((96, 0), 0.8f),
        new Prop(Pictures.Jar, at: (270, -112), scale: 1.6f), new Prop(Pictures.JarWater, at: (270, -112), scale: 1.6f),
    ];

    static SceneObject[] Rotate()
    {
        Pipe pipe = Pipe(Sides.Up | Sides.Right, 170, 0, 0, 1.2f);
        var hand = new PointingHand(new Vector2(-170, -20));
        // What the hand did one frame ago; it starts as up, so the first touch counts.
        bool wasDown = false;
        return
        [
            new Prop(RoundButton.Look(Icon.Turn, Apricot), at: (-170, 0), scale: 1.5f), new Prop(Pictures.Crate, at: (170, 0), scale: 1.6f), pipe,
            new SceneObject("Hand") { hand },
            new SceneObject("Turns")
            {
                new EachFrame(() =>
                {
                    // The hand stays down for several frames, but the pipe may turn only in the
                    // one where it comes down. Down, down, up, down makes two turns, not three.
                    if (hand.IsDown && !wasDown) pipe.Turn();
                    wasDown = hand.IsDown;
                }),
            },
        ];
    }

    /// <summary>Under the last pipe stands the jar.</summary>
    static SceneObject[] Move()
    {
        // Two steps along, under the third pipe, which is the one that opens downwards.
        Vector2 foot = new(2 * MissingPipe.Step, -140);
        return
        [
            new Prop(Pictures.Jar, at: (foot.X, foot.Y), scale: 1.15f),
            new MissingPipe(Pictures.Copper, Pictures.Place, [Across, Across, Sides.Left | Sides.Down], new Prop(Pictures.JarWater, at: (foot.X, foot.Y), scale: 1.15f)),
        ];
    }

    static Pipe Pipe(Sides open, float x, float y, float water, float scale) => new(open, Pictures.Copper, at: (x, y), scale: scale) { Water = water };
}
