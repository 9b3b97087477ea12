namespace Kelmo.Games.Tavurin;

/// <summary>
/// How it went. Nobody loses: a thing of sand is built as far as the child has come. For each right answer stands a tower, for each
/// wrong one lies a heap.
/// </summary>
sealed class ScorePanel : SceneObject
{
    const float Apart = 50, Rear = 44;

    const int InRow = 5;

    public ScorePanel(StoryLook look, QuizRound round) : base("Gameover")
    {
        int answered = round.RightAmount + round.WrongAmount;
        string right = $"{Texts.Get("correct")} {round.RightAmount}", wrong = $"{Texts.Get("incorrect")} {round.WrongAmount}";
        var built = Enumerable.Range(0, answered).Reverse().Select(i => new Prop(i < round.RightAmount ? Pictures.Tower : Pictures.Heap, at: (i % InRow * Apart - 50 + i / InRow % 2 * Apart / 2, Why.Ground + i / InRow * Rear), name: i < round.RightAmount ? "Tower" : "Heap") { new PopIn(0.6f + i * 0.12f) });
        var window = new Why(answered == 0 ? Why.Time : Pictures.Built(look, answered / (float)round.Questions.Count),
        [
            new Prop(look.LandAt(Daylight.Evening), at: (0, 60), scale: 0.5f), .. built, new Person(Cast.Kiro, at: (238, Why.Ground - 8), scale: 0.85f, Gesture.Cheer),
        ]);
        Add(new EndPanel(Texts.Get("score"), $"{right}     {wrong}", again: () => Scenes.Load(VN_Menu.Class), next: () => CongratulationsController.Show("GameSelection"), why: window));
        Children[0].Active = true;
    }
}
