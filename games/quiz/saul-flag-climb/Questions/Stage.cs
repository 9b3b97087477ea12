/*
 * Shows one question at a time: its words on a board, its MissingPiece picture and the answer
 * cards beneath. The constructor makes a picture for each question, and Ask swaps the open one,
 * fills the cards and has the question spoken later. A chosen card goes to the picture's Try at
 * once, while the confirmed verdict leaves through check; the picture answers it only when Judge
 * is called. Judge and SendToFlag use the picture that Ask has set, so Ask must come first.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>What is asked, as words and as a picture on the wall, and the cards.</summary>
sealed class Stage : SceneObject
{
    const float CardIsSeen = 0.3f, Flies = 0.7f;

    static readonly Picture board = Pen.Draw(pen => Wood.Box(pen, 760, 92, 40, Milk, 7, gleam: false));

    readonly AnswerCards answers;
    readonly SpokenText voice = new();
    readonly Label words = new("", new TextStyle(34, Cocoa, Weight.Bold) { Width = 630, Height = 76 });
    readonly Dictionary<Question, MissingPiece> pictures;
    MissingPiece? picture;

    public Stage(IEnumerable<Question> questions, Action<bool> check) : base("Stage")
    {
        // Ask looks its picture up here, so a question that was not among those given to the
        // constructor throws.
        pictures = questions.ToDictionary(question => question, question => new MissingPiece(question, at: (-440, 58)));
        Add(pictures.Values);
        Add(new SceneObject("Question", Place.Top(58, x: 80))
        {
            new Prop(board), new SceneObject("Words", at: (42, 2)) { words }, new SceneObject("Say again", at: (-332, 0)) { voice, voice.Button(42) },
        });
        answers = new AnswerCards(at: (-14, -242), width: 1212, height: 212) { Confirms = true, SaysFirst = false, OnJudged = check, OnChosen = (answer, card) => picture!.Try(answer, card) };
        Add(answers);
        Add(new SceneObject("Help") { IdleHelp.HowToChoose(answers.Shown, runs: () => answers.IsOpen && !voice.IsSpeaking, right: () => answers.NextStep) });
    }

    public bool IsOpen => answers.IsOpen;

    /// <summary>For a fair player.</summary>
    public SceneObject? Right => answers.Right;

    /// <summary>A card was confirmed, and the picture answers.</summary>
    public void Judge(bool isRight)
    {
        if (isRight) picture!.Fill();
        else picture!.Refuse();
    }

    public void Ask(Question question, float sayAfter)
    {
        words.Text = question.Ask.Now;
        if (picture is not null) picture.Active = false;
        picture = pictures[question];
        picture.Open();
        // The last value is true for the first answer alone, so the order of a question's answers
        // carries meaning.
        answers.Ask(question.Answers.Select((it, i) => (it.Text.Now, (Picture?)Pictures.Of(it), i == 0)));
        this.Later(sayAfter, () => Say(question));
    }

    /// <summary>Not while a card still says its words, and no more when it was answered already.</summary>
    void Say(Question question)
    {
        // This runs late, so the cards may be closed or another question asked by now; either ends
        // the chain of retries below.
        if (!IsOpen || picture != pictures[question]) return;
        if (answers.Find<SpokenText>()!.IsSpeaking) this.Later(0.2f, () => Say(question));
        else voice.Text = question.Ask.Now;
    }

    /// <summary>What was right flies out of the picture onto the flag.</summary>
    public void SendToFlag(Picture chosen, SceneObject flag, Action onLanded)
    {
        const float Large = 108;
        this.Later(CardIsSeen, () =>
        {
            // It belongs to the scene and not to this object, so place and scale are turned into
            // those of the world.
            var flying = new SceneObject("Chosen", at: Camera.ToWorld(picture!.Answered), scale: Wall.Pixel, order: 5) { new Image(Ui.Centred(chosen, Large)) };
            Scene!.Add(flying);
            // The picture is drawn 108 large, so one that should be 54 on the flag shrinks to half
            // of Wall.Pixel.
            flying.ScaleTo(Pictures.SizeOnFlag(chosen) / Large * Wall.Pixel, Flies);
            flying.MoveTo(flag.Position + new Vector2(67, 128) * flag.Scale, Flies, Ease.InOutQuad).Then(() =>
            {
                onLanded();
                flying.Destroy();
            });
        });
    }
}
