namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Before the first maze: yellow and blue make green, and Kiro walks to the green door, again and again.</summary>
sealed class MazeLesson : Component
{
    static readonly CVV2_Questions question = new("", [], [], Dye.Green, "", "yellow + blue = ?", [Dye.Orange, Dye.Green, Dye.Purple], Dye.Green);

    static readonly (Vector2 Way, float Places)[] steps = [(Vector2.UnitY, 4), (Vector2.UnitX, 2), (Vector2.UnitY, 0.4f)];

    readonly Maze maze;
    readonly AskedSign sign = new(question, Texts.Get("walk"), width: 690);
    readonly SceneObject hand = new Prop(PointingHand.Look(pressing: true), name: "Hand");
    Vector2 way;

    MazeLesson() => maze = new Maze(CVV2_GameManager.Levels, question, () => way, _ => { });

    public static SceneObject[] Build(Action close)
    {
        var lesson = new MazeLesson();
        var arrows = new SceneObject("Arrows") { new SteerCross() };
        arrows.Deaf = true;
        return
        [
            new("Maze lesson") { lesson, lesson.maze },
            new Canvas("Lesson")
            {
                TopRow.Home(), lesson.sign,
                new SceneObject("Cross", at: SteerCross.Corner) { arrows, lesson.hand },
                new SceneObject("Start", WayOn.Corner) { new PopIn(0.25f), new WayOn(Leave, at: default) },
            },
        ];

        void Leave()
        {
            lesson.maze.Restart();                                    // his prints would lie across the next maze
            close();
        }
    }

    protected override void OnEnabled() => Run(Show());

    IEnumerator<Wait> Show()
    {
        while (true)
        {
            hand.Active = false;
            maze.Restart();
            sign.Ask();
            yield return Wait.Seconds(1);
            sign.Tell();
            yield return Wait.Seconds(1);
            hand.Active = true;
            foreach (var (to, places) in steps)
            {
                hand.Position = SteerCross.ArrowAt(to);
                way = to;
                yield return Wait.Seconds(places / Maze.Speed);
            }
            way = default;
            hand.Active = false;
            maze.Cheer();
            yield return Wait.Seconds(2.5f);
        }
    }
}
