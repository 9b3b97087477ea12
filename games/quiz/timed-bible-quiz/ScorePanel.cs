namespace Kelmo.Games.Tavurin;

/// <summary>How it went. Nobody loses: a thing of sand is built as far as the child has come, and for each right answer stands a tower.</summary>
sealed class ScorePanel : SceneObject
{
    const float Apart = 47, Rear = 40;

    const int InRow = 5;

    public ScorePanel(StoryLook look, QuizRound round) : base("Gameover")
    {
        float share = (round.RightAmount + round.WrongAmount) / (float)round.Questions.Count;
        string right = $"{Texts.Get("correct")} {round.RightAmount}", wrong = $"{Texts.Get("incorrect")} {round.WrongAmount}";
        var towers = Enumerable.Range(0, round.RightAmount).Reverse().Select(i => new Prop(Pictures.Tower, at: (i % InRow * Apart - 44 + i / InRow % 2 * Apart / 2, Why.Ground + i / InRow * Rear), name: "Tower") { new PopIn(0.6f + i * 0.12f) });
        var window = new Why(Pictures.Built(look, share),
        [
            new Prop(look.LandAt(Daylight.Evening), at: (0, 60), scale: 0.5f), .. towers, new Person(Cast.Kiro, at: (246, Why.Ground - 8), scale: 0.95f, Gesture.Cheer),
        ]);
        Add(new EndPanel(Texts.Get("score"), "", again: () => Scenes.Load(VN_Menu.Class), next: () => CongratulationsController.Show("GameSelection"), isSaid: false, why: window)
        {
            new SpokenText($"{right}\n{wrong}") { Delay = 0.6f }, Count(Ui.Right, right, x: -205), Count(Ui.Wrong, wrong, x: 125),
        });
        Children[0].Active = true;
    }

    /// <summary>In the evening sky, over what was built.</summary>
    static SceneObject Count(Picture sign, string words, float x) => new("Count", at: (x, 106))
    {
        new Prop(sign, at: (-128, 0), scale: 0.9f), new SceneObject("Words", at: (22, 0)) { new Label(words, Ui.Title(36) with { Width = 240, Lines = 1 }) },
    };
}
