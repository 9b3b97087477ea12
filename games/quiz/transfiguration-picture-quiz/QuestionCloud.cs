namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The puff that was tapped, so large that a question fits on it. It comes out of its place, and goes back there or with the wind.</summary>
sealed class QuestionCloud : SceneObject
{
    const float Grows = 0.45f, Small = 0.3f;

    static readonly Vector2 middle = new(0, -14);

    readonly SceneObject cloud = new("Cloud"), words = new("Words", at: (24, 142)), clock;
    readonly AskedWords asked = new(new TextStyle(48, Cocoa, Weight.Bold) { Width = 760, Height = 150 }, size: 130);
    readonly SpokenText voice = new();
    readonly AnswerCards answers;
    readonly Dravon.Mekto.Timer timer;

    public QuestionCloud(Action<bool> check, Action timeIsUp) : base("Question", active: false)
    {
        Label time = new("", Plate.Style);
        answers = new AnswerCards(at: (0, -78), width: 1000, height: 220) { OnJudged = check };
        words.Add(asked);
        timer = new Dravon.Mekto.Timer { _startTimeInSeconds = TJ2_QuestionController.Seconds };
        timer.onTickSecond = left =>
        {
            time.Text = ClockText.Long(left);
            if (left >= 1 || timer.Stopped) return;
            timer.Stopped = true;
            timeIsUp();
        };
        clock = TopRow.Clock(time);
        clock.Add(timer);
        Add(Ui.Dimmed(0.12f));
        cloud.Add(new Prop(Pictures.Sheet));
        cloud.Add(words);
        cloud.Add(new SceneObject("Say again", at: (-456, 128)) { voice, voice.Button(44) });
        cloud.Add(answers);
        Add(cloud);
        Add(clock);
        Add(new SceneObject("Help") { IdleHelp.HowToChoose(Enumerable.Range(0, 1).SelectMany(_ => answers.Cards), runs: () => answers.IsOpen) });
    }

    public bool IsOpen => answers.IsOpen;

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => answers.Right;

    public void Open(Question question, Vector2 from)
    {
        cloud.StopTweens();
        (cloud.Position, cloud.Scale, cloud.Angle, cloud.Alpha) = (from, new(Small), 0, 1);
        answers.Active = false;
        Active = true;
        asked.Show(question, question.Ask.Now);
        cloud.SlideTo(middle, Grows, Ease.OutQuad);
        cloud.ScaleTo(1, Grows, Ease.OutBack);
        voice.Run(Read(question));
    }

    public void StopTimer() => timer.Stopped = true;

    public void Judge()
    {
        voice.Hush();
        answers.Judge();
    }

    public void Close(Vector2 to)
    {
        cloud.SlideTo(to, Grows);
        cloud.ScaleTo(Small, Grows).Then(() => Active = false);
    }

    public void BlowAway(float seconds)
    {
        cloud.SlideTo(new Vector2(1500, 240), seconds, Ease.InQuad);
        cloud.TurnTo(-24, seconds, Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>First the question, then the answers one by one.</summary>
    IEnumerator<Wait> Read(Question question)
    {
        (string, Picture?, bool)[] cards = [.. question.Answers.Select((it, i) => (it.Text.Now, it.Picture, i == 0))];
        answers.PaintAhead(cards);
        yield return Wait.Seconds(Grows);
        voice.Text = question.Ask.Now;
        yield return Wait.Until(() => !voice.IsSpeaking);
        answers.Active = true;
        answers.Ask(cards);
    }
}
