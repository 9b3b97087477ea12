namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>
/// The puff that was tapped grows, and asks. In it stands what the question speaks of, and beside it is a hollow where something is
/// missing: the friends hold up three answers, and the right one flies there. Then the wind takes the cloud away; after a wrong one it
/// goes back to its place. The hollow has the form of what is missing for the first question, and for who has lost.
/// </summary>
sealed class QuestionCloud : SceneObject
{
    /// <summary>The middle of the answers.</summary>
    public const float AnswersY = -236;

    const float Grows = 0.45f, Small = 0.3f, SheetY = 184, Flies = 0.55f, AnswerSize = 104, TopicSize = 148;

    readonly SceneObject cloud = new("Cloud"), asked = new("Asked", at: (0, SheetY)), again, clock;
    readonly SceneObject mark = new("Mark", at: (Pictures.Gap, SheetY)) { new Sway(5, 1.6f), new Image(Pictures.QuestionMark) };
    readonly Label words = new("", new TextStyle(40, Cocoa, Weight.Bold) { Width = 600, Height = 112 });
    readonly Image topic = new();
    readonly Friends friends;
    readonly SpokenText voice = new() { WaitsToBeAsked = true };      // else it repeats the last question while the cloud still grows
    readonly AnswerCards answers;
    readonly Dravon.Mekto.Timer timer;
    readonly Label time = new("", Plate.Style);

    SceneObject? missing, form;
    bool isFirst = true;

    public QuestionCloud(Friends friends, Action<bool> check, Action timeIsUp) : base("Question", active: false)
    {
        this.friends = friends;
        answers = new AnswerCards(at: (0, AnswersY), width: 1160, height: 216)
        {
            OnJudged = Judged, ReadsAll = AppController.USER_AGE < 4, CountsOnceHeard = true, ReadsAfter = () => !voice.IsSpeaking,
        };
        asked.Add([new SceneObject("Words", at: (-104, 0)) { words }, new SceneObject("About", at: (Pictures.Gap - 150, 0)) { topic }]);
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
        again = new("Say again", at: (-470, SheetY)) { voice.Button(44) };
        cloud.Add([new Prop(Pictures.Sheet, at: (0, SheetY)), asked, mark, again]);
        Add(voice);
        Add([cloud, answers, clock, Help()]);

        void Judged(bool isRight)
        {
            if (isRight)
            {
                isFirst = false;
                Fill();
            }
            check(isRight);
        }
    }

    SceneObject Help() => new("Help")
    {
        IdleHelp.HowToChoose(answers.Shown, runs: () => answers.IsOpen, right: () => answers.Right),
    };

    /// <summary>Lies behind the friends while it asks, and keeps taps from the other puffs.</summary>
    public SceneObject Mist { get; } = new("Mist", active: false) { new Image(Pictures.Mist) { Touchable = true } };

    public bool IsOpen => answers.IsOpen;

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => answers.Right;

    public void Open(Question question, Vector2 from)
    {
        cloud.StopTweens();
        (cloud.Position, cloud.Scale, cloud.Angle, cloud.Alpha) = (Shrunk(from), new(Small), 0, 1);
        answers.Active = again.Active = false;
        mark.Active = true;
        asked.Alpha = 0;                                              // it would grow over the hearts
        time.Text = ClockText.Long(TJ2_QuestionController.Seconds);
        Active = Mist.Active = clock.Active = true;
        Mist.StopTweens();
        Mist.Alpha = 0;
        Mist.FadeTo(1, Grows);
        missing?.Destroy();
        form?.Destroy();
        Picture answer = Ui.Centred(Pictures.Of(question.Answers[0]), AnswerSize);
        Place gap = (Pictures.Gap, SheetY);
        cloud.Add(form = new Prop(Ui.Silhouette(answer, Pictures.Hollow), at: gap, name: "Form", active: false) { new PopIn(seconds: 0.4f) });
        cloud.Add(missing = new Prop(answer, at: gap, name: "Missing", active: false));
        Scenes.PaintAhead(missing);
        words.Text = question.Ask.Now;
        topic.Picture = QuestionTopic.Of(question, ThemeBook.Now.Things) is Picture about ? Ui.Centred(about, TopicSize) : null;
        cloud.SlideTo(Vector2.Zero, Grows, Ease.OutQuad);
        cloud.ScaleTo(1, Grows, Ease.OutQuad);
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
        friends.LookUp();
        Leave(Grows);
        cloud.SlideTo(Shrunk(to), Grows);
        cloud.ScaleTo(Small, Grows).Then(() => Active = false);
    }

    public void BlowAway(float seconds)
    {
        friends.Cheer();
        Leave(seconds);
        again.Active = clock.Active = false;
        asked.FadeTo(0, 0.15f);                                       // nobody can read it in the wind
        cloud.ScaleTo(Small, seconds, Ease.OutQuad);
        cloud.SlideTo(new Vector2(860, 240), seconds, Ease.InQuad);
        cloud.TurnTo(-24, seconds, Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>Where the small cloud has its middle there.</summary>
    static Vector2 Shrunk(Vector2 middle) => middle - new Vector2(0, SheetY * Small);

    void Leave(float seconds)
    {
        answers.Active = false;
        Mist.FadeTo(0, seconds).Then(() => Mist.Active = false);
    }

    /// <summary>The answer flies from the friend who held it to where it was missing.</summary>
    void Fill()
    {
        missing!.Active = true;
        form!.Active = mark.Active = false;
        missing.WorldPosition = answers.Right!.WorldPosition;
        missing.SlideTo(new Vector2(Pictures.Gap, SheetY), Flies, Ease.InOutQuad);
    }

    /// <summary>First the question, then the answers one by one.</summary>
    IEnumerator<Wait> Read(Question question)
    {
        (string, Picture?, bool)[] cards = [.. question.Answers.Select((it, i) => (it.Text.Now, Pictures.Of(it), i == 0))];
        answers.PaintAhead(cards);
        yield return Wait.Seconds(Grows);
        again.Active = true;
        asked.FadeTo(1, 0.2f);
        if (isFirst || Led.HasLost) (form!.Active, mark.Active) = (true, false);
        voice.Text = question.Ask.Now;
        friends.HoldAnswers();
        answers.Active = true;
        answers.Ask(cards);
        yield return Wait.Until(() => answers.IsOpen);
        timer.Play();
    }
}
