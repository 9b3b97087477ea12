namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Kiro is led to the right door once: red and yellow are asked for, and orange is behind it.</summary>
static class MazeLesson
{
    const float LessonSeconds = 8, Speed = 3.2f;

    static readonly (Vector2 Way, int Places)[] steps = [(Vector2.UnitX, 4), (Vector2.UnitY, 2), (Vector2.UnitX, 2), (Vector2.UnitY, 2)];

    public static SceneObject[] Build(Action close)
    {
        Vector2 way = default;
        var question = new CVV2_Questions("", [], [], Dye.Green, "red+yellow", [Dye.Purple, Dye.Orange, Dye.Green], Dye.Orange);
        var maze = new Maze(CVV2_GameManager.Levels, question, question.finalColor, () => way, _ => { });
        var arrows = new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY };
        Icon[] icons = [Icon.Right, Icon.Left, Icon.Up, Icon.Down];
        var cross = new SceneObject("Cross", at: SteerCross.Corner) { arrows.Select((to, i) => new Prop(RoundButton.Look(icons[i], Denim, 54), at: SteerCross.ArrowAt(to))) };
        SceneObject pressing = new Prop(PointingHand.Look(pressing: true)), hand = new("Hand") { pressing };
        var right = new Prop(Ui.Right, scale: 1.5f * Field.Pixel, order: 900) { Active = false };
        right.Position = maze.DoorAt(1) + new Vector2(0.62f, 0.6f);
        cross.Add(hand);
        AudioClip good = Sounds.Effect("star");
        return
        [
            maze, right,
            new Canvas("Lesson") { new AskedCard("red+yellow"), cross, TopRow.Home(), new SceneObject("Start", WayOn.Corner) { new PopIn(LessonSeconds), new WayOn(Leave, at: default) } },
            new SceneObject("Steps") { new Retold(Show) },
        ];

        void Leave()
        {
            maze.Restart();                                           // his prints would lie across the next maze
            close();
        }

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                maze.Restart();
                maze.Wear(question.finalColor);
                right.Active = hand.Active = false;
                yield return Wait.Seconds(1.4f);
                foreach (var (to, places) in steps)
                {
                    hand.Position = SteerCross.ArrowAt(to);
                    hand.Active = true;
                    way = to;
                    yield return Wait.Seconds(places / Speed);
                    way = default;
                }
                hand.Active = false;
                right.Active = true;
                good.Play();
                yield return Wait.Seconds(2.5f);
            }
        }
    }
}
