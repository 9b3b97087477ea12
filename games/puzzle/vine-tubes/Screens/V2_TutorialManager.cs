namespace Kelmo.Games.Videira2;

/// <summary>A page over the vineyard: what is new in the scene that begins.</summary>
static class V2_TutorialManager
{
    public const string SceneName = "Tutorial";

    const Sides Across = Sides.Left | Sides.Right;

    /// <summary>Three tubes fill the picture's width.</summary>
    const float Near = 0.86f, Floor = -290;

    static readonly PerRun<int> currentLevel = new();

    public static void Show(int levelIndex, Action onClose)
    {
        currentLevel.Value = levelIndex;
        PagesOverGame.Show(SceneName, onClose);
    }

    public static void Build(Scene scene)
    {
        var pages = new PagesOverGame();
        var (says, picture) = currentLevel.Value == 0 ? ("lay", Lay()) : ("all", All());
        pages.m_panels = [new TutorialPage(pages, Texts.Get(says), picture)];
        scene.Add(new Canvas { Ui.Dimmed(0.25f), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }

    /// <summary>A tube goes into the gap that shines, the grapes below it drink, and the mole has its bath.</summary>
    static SceneWindow Lay()
    {
        return TutorialPage.Window(Ground(), new SceneObject("Tubes", at: (MissingPipe.Step * Near, 66), scale: Near)
        {
            Tub(), Bunch(Pictures.DryGrapes),
            new MissingPipe(V2_TubeManager.Clay, Pictures.Next, [Sides.Left | Sides.Down], Tub(isWet: true), Bunch(Pictures.Grapes)),
        });

        static SceneObject Tub(bool isWet = false) => new("Tub", at: (-8, Floor), scale: 1.25f) { Moles.InTub(isWet) };

        static Prop Bunch(Picture grapes) => new(grapes, at: (-1.2f * MissingPipe.Step, Floor + 70), scale: 1.6f);
    }

    /// <summary>The short way leaves a bunch thirsty, and its last tube stays shut; the long one below goes past all.</summary>
    static SceneWindow All() => TutorialPage.Window(Ground(), new Prop(Pictures.Between),
        Way(100, isRight: false, [Across, Across, Across]),
        Way(-100, isRight: true,
            [Sides.Left | Sides.Down, Sides.None, Sides.Right | Sides.Down],
            [Sides.Up | Sides.Right, Across, Sides.Up | Sides.Left]));

    static SceneObject Way(float y, bool isRight, params Sides[][] rows)
    {
        const float Length = Things.PipeLength;
        var way = new SceneObject("Way", at: (0, y), scale: 0.74f);
        foreach (var (row, tubes) in rows.Index())
            foreach (var (i, open) in tubes.Index())
            {
                if (open == Sides.None) continue;
                way.Add(new Pipe(open, V2_TubeManager.Clay, at: ((i - 1) * Length, (0.5f - row) * Length)) { Water = isRight || i < 2 ? 1 : 0 });
            }
        SceneObject grapes = isRight ? new Prop(Pictures.Grapes) : Thirst.Grapes(() => null, () => true);
        way.Add(new SceneObject("Bunch", at: (0, -Length / 2), scale: 1.2f) { grapes });
        way.Add(new Prop(isRight ? Ui.Right : Ui.Wrong, at: isRight ? (0, Length * 0.4f) : (Length, -Length * 0.4f), scale: 1.6f));
        return way;
    }

    static SceneObject Ground() => new Prop(Pictures.Boards);
}
