namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>
/// Question and cards, and the view of the wall behind them. While something is asked the camera looks at the road, and the horse
/// thinks of what is meant; for a right card all of it makes room, and the whole wall is seen.
/// </summary>
sealed class Stage : SceneObject
{
    /// <summary>Between the flags on the wall.</summary>
    public const float FlagsApart = 1.75f;

    /// <summary>Where the camera looks while cards hide the road.</summary>
    const float Low = -2, CardsX = -14, CardsAt = -240, Hidden = 320, Moves = 0.55f, CardIsSeen = 0.7f, Flies = 0.9f;

    static readonly Picture board = Pen.Draw(pen => Wood.Box(pen, 900, 92, 40, Milk, 7, gleam: false));

    readonly AnswerCards answers;
    readonly SpokenText voice = new();
    readonly Label words = new("", new TextStyle(38, Cocoa, Weight.Bold) { Width = 770, Lines = 1 });
    readonly SceneObject sign;
    readonly Dictionary<Question, ThoughtBubble> thoughts;
    ThoughtBubble? thought;
    float look;

    public Stage(IEnumerable<Question> questions, Action<bool> check) : base("Stage")
    {
        thoughts = questions.ToDictionary(question => question, question => new ThoughtBubble(question, at: (-134, 56)));
        Add(thoughts.Values);
        sign = new SceneObject("Question", Place.Top(-100, x: 168))
        {
            new Prop(board), new SceneObject("Words", at: (40, 2)) { words }, new SceneObject("Say again", at: (-400, 0)) { voice, voice.Button(42) },
        };
        answers = new AnswerCards(at: (CardsX, CardsAt - Hidden), width: 1212, height: 212) { Confirms = true, SaysFirst = false, OnJudged = check, OnChosen = (answer, card) => thought!.Try(answer, card) };
        Add(sign);
        Add(answers);
        Add(new SceneObject("Help") { IdleHelp.HowToChoose(answers.Shown, runs: () => answers.IsOpen && !voice.IsSpeaking) });
    }

    public bool IsOpen => answers.IsOpen;

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => answers.Right;

    /// <summary>A card was confirmed: who still speaks falls silent, and the thought answers.</summary>
    public void Judge(bool isRight)
    {
        voice.Hush();
        if (isRight) thought!.Fill();
        else thought!.Refuse();
    }

    public void Ask(Question question, float sayAfter)
    {
        words.Text = question.Ask.Now;
        thought = thoughts[question];
        thought.Open();
        answers.Ask(question.Answers.Select((it, i) => (it.Text.Now, (Picture?)Pictures.Of(it), i == 0)));
        Move(low: true, delay: 0);
        this.Later(sayAfter, () => voice.Text = question.Ask.Now);
    }

    /// <summary>The chosen picture flies onto the flag meanwhile.</summary>
    public void ShowWall(Picture chosen, SceneObject flag, Action onLanded)
    {
        const float Large = 108;
        Move(low: false, delay: CardIsSeen);
        thought!.Close(delay: CardIsSeen);
        var flying = new SceneObject("Chosen", at: Camera.ToWorld(thought!.Answered), scale: Wall.Pixel, order: 5) { new Image(Ui.Centred(chosen, Large)) };
        Scene!.Add(flying);
        flying.ScaleTo(Pictures.SizeOnFlag(chosen) / Large * Wall.Pixel, Flies);
        flying.MoveTo(flag.Position + new Vector2(67, 128) * Wall.Pixel, Flies, Ease.InOutQuad).Then(() =>
        {
            onLanded();
            flying.Destroy();
        });
    }

    void Move(bool low, float delay)
    {
        float top = Camera.ScreenSize.Y / 2;
        answers.SlideTo(new Vector2(CardsX, low ? CardsAt : CardsAt - Hidden), Moves).After(delay);
        sign.SlideTo(new Vector2(sign.X, low ? top - 58 : top + 100), Moves).After(delay);
        this.Change(look, look = low ? Low : 0, Moves, y => Camera.Position = new Vector2(0, y), Ease.InOutQuad).After(delay);
    }
}
