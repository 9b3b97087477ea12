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
        var window = new Why(answered == 0 ? Why.Time : Pictures.Built(look, answered / (float)round.Questions.Count),
        [
            new Prop(look.LandAt(Daylight.Evening), at: (0, 60), scale: 0.5f),
            .. Enumerable.Range(0, answered).Reverse().Select(i => Sand(i, isTower: i < round.RightAmount)),       // those behind first
            new Person(Cast.Kiro, at: (238, Why.Ground - 8), scale: 0.85f, Gesture.Cheer),
        ]);
        Add(new EndPanel(Texts.Get("score"), $"{right}     {wrong}", why: window,
            again: () => Scenes.Load(VN_Menu.Class), next: () => CongratulationsController.Show("GameSelection")));
        Children[0].Active = true;
    }

    static Prop Sand(int number, bool isTower)
    {
        int row = number / InRow;
        var at = new Vector2(number % InRow * Apart - 50 + row % 2 * Apart / 2, Why.Ground + row * Rear);
        return new(isTower ? Pictures.Tower : Pictures.Heap, at, name: isTower ? "Tower" : "Heap") { new PopIn(0.6f + number * 0.12f) };
    }
}
