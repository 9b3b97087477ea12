namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The two pages: here that of the maze.</summary>
static partial class CVV2_Tutorial
{
    public static SceneObject[] MazePage(Action close)
    {
        var lesson = new MazeLesson();
        var arrows = new SceneObject("Arrows") { new SteerCross() };
        arrows.Deaf = true;
        return
        [
            new("Maze lesson") { lesson, lesson.Maze },
            new Canvas("Lesson")
            {
                TopRow.Home(), lesson.Sign,
                new SceneObject("Cross", at: SteerCross.Corner) { arrows, lesson.Hand },
                new SceneObject("Start", WayOn.Corner) { new PopIn(0.25f), new WayOn(Leave, at: default) },
            },
        ];

        void Leave()
        {
            lesson.Maze.Restart();                                    // his prints would lie across the next maze
            close();
        }
    }

    /// <summary>Before the first maze: yellow and blue make green, and Kiro walks to the green door, again and again.</summary>
    sealed class MazeLesson : Component
    {
        static readonly CVV2_Questions question = new("", [], [], Dye.Green, "", "yellow + blue = ?", [Dye.Orange, Dye.Green, Dye.Purple], Dye.Green);

        static readonly (Vector2 Way, float Places)[] steps = [(Vector2.UnitY, 4), (Vector2.UnitX, 2), (Vector2.UnitY, 0.4f)];

        public readonly Maze Maze;
        public readonly AskedSign Sign = new(question, Texts.Get("walk"), width: 690);
        public readonly SceneObject Hand = new Prop(PointingHand.Look(pressing: true), name: "Hand");
        Vector2 way;

        public MazeLesson() => Maze = new Maze(CVV2_GameManager.Levels, question, () => way, _ => { });

        protected override void OnEnabled() => Run(Show());

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                Hand.Active = false;
                Maze.Restart();
                Sign.Ask();
                yield return Wait.Seconds(1);
                Sign.Tell();
                yield return Wait.Seconds(1);
                Hand.Active = true;
                foreach (var (to, places) in steps)
                {
                    Hand.Position = SteerCross.ArrowAt(to);
                    way = to;
                    yield return Wait.Seconds(places / Maze.Speed);
                }
                way = default;
                Hand.Active = false;
                Maze.Cheer();
                yield return Wait.Seconds(2.5f);
            }
        }
    }
}
