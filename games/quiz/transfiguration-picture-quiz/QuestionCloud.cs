namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>
/// The puff that was tapped grows until one stands within the cloud: above is its question, below are the answers. It goes back to
/// its place, or with the wind.
/// </summary>
sealed class QuestionCloud : SceneObject
{
    const float Grows = 0.45f, Small = 0.3f;

    readonly SceneObject within = new("Within") { new Image(Pictures.Within) { Touchable = true } }, cloud = new("Cloud"), words = new("Words", at: (40, 196)), clock;
    readonly AskedWords asked = new(new TextStyle(42, Cocoa, Weight.Bold) { Width = 830, Height = 112 }, size: 116);
    readonly SpokenText voice = new();
    readonly AnswerCards answers;
    readonly Dravon.Mekto.Timer timer;
    readonly Label time = new("", Plate.Style);

    public QuestionCloud(Action<bool> check, Action timeIsUp) : base("Question", active: false)
    {
        answers = new AnswerCards(at: (0, -12), width: 1160, height: 264) { OnJudged = check, ReadsAfter = () => !voice.IsSpeaking };
        words.Add(asked);
        timer = new Dravon.Mekto.Timer { _startTimeInSeconds = TJ2_QuestionController.Seconds };
        timer.onTickSecond = left =>
        {
            time.Text = ClockText.Long(left);
            if (left >= 1 || timer.Stopped) return;
            timer.Stopped = true;
            timeIsUp();
        };
        timer._autoStart = false;                                     // until an answer counts
        clock = TopRow.Clock(time);
        clock.Add(timer);
        Add(within);
        cloud.Add(new Prop(Pictures.Sheet, at: (0, 196)));
        cloud.Add(words);
        cloud.Add(new SceneObject("Say again", at: (-452, 190)) { voice, voice.Button(44) });
        cloud.Add(answers);
        Add(cloud);
        Add(clock);
        Add(new SceneObject("Help") { IdleHelp.HowToChoose(answers.Shown, runs: () => answers.IsOpen) });
    }

    public bool IsOpen => answers.IsOpen;

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => answers.Right;

    public void Open(Question question, Vector2 from)
    {
        cloud.StopTweens();
        (cloud.Position, cloud.Scale, cloud.Angle, cloud.Alpha) = (from, new(Small), 0, 1);
        answers.Active = false;
        time.Text = ClockText.Long(TJ2_QuestionController.Seconds);
        Active = true;
        within.Alpha = 0;
        within.FadeTo(1, Grows);
        asked.Show(question, question.Ask.Now);
        cloud.SlideTo(Vector2.Zero, Grows, Ease.OutQuad);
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
        within.FadeTo(0, Grows);
        cloud.SlideTo(to, Grows);
        cloud.ScaleTo(Small, Grows).Then(() => Active = false);
    }

    public void BlowAway(float seconds)
    {
        within.FadeTo(0, seconds);
        cloud.SlideTo(new Vector2(1500, 240), seconds, Ease.InQuad);
        cloud.TurnTo(-24, seconds, Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>First the question, then the answers one by one.</summary>
    IEnumerator<Wait> Read(Question question)
    {
        (string, Picture?, bool)[] cards = [.. question.Answers.Select((it, i) => (it.Text.Now, Pictures.Of(it), i == 0))];
        answers.PaintAhead(cards);
        yield return Wait.Seconds(Grows);
        voice.Text = question.Ask.Now;
        answers.Active = true;
        answers.Ask(cards);
        yield return Wait.Until(() => answers.IsOpen);
        timer.Play();
    }
}
