using Classes;
using Kelmo.Films;
using Managers;
using Npc;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// What a talk looks like: a paper along the upper edge with a face at each end, the speaker's in front, and below the people two
/// answers. A tap anywhere leads on.
/// </summary>
sealed class TalkPanel : SceneObject
{
    const float Wide = 1000, High = 176, Side = 88;

    static readonly Picture
        paper = Pen.Draw(pen => Wood.Box(pen, Wide, High, 40, Milk, 9, gleam: false)),
        ribbon = Pen.Draw(pen => Wood.Box(pen, 330, 54, 27, Lake, 6)),
        virtueRibbon = Pen.Draw(pen => Wood.Box(pen, 330, 54, 27, Plum, 6));            // in another colour than somebody's name

    static readonly Picture
        kiro = Portraits.Round(PlayerLook.Kiro.Portrait(), Apricot, 70),
        sorry = Portraits.Round((PlayerLook.Kiro with { Mood = Mood.Sad }).Portrait(), Apricot, 70);

    /// <summary>Somebody wonders about what is seen in it.</summary>
    public static readonly Picture Thought = Pen.Draw(pen =>
    {
        foreach (var (x, y, size) in new[] { (-78f, 62f, 12f), (-98f, 84f, 8f) }) pen.Fill(Shape.Oval(x, y, size, size), Milk, 4);
        pen.Fill(Shape.Fluff(0, 0, 96, 84, 9), Milk, 6);
    });

    public static readonly Picture QuestionMark = Pen.Draw(pen => new TextBlock("?", new TextStyle(124, Apricot, Weight.Bold)).Draw(pen.Canvas, 0, 0));

    readonly Farewell farewell;
    readonly SpokenText voice = new();
    readonly Label
        name = new("", new TextStyle(28, Milk, Weight.Bold) { Width = 290, Lines = 1 }),
        virtue = new("", Ui.Title(54) with { Width = 490, Lines = 1 });
    readonly Image face = new(), listening = new(kiro), meaning = new(), topic = new(), edge = new(ribbon);
    readonly SceneObject speaker, listener, about, words, answers, next, asked;

    string who = "";
    FigureView? body;

    public TalkPanel(Action skip, Farewell farewell) : base("Talk", active: false)
    {
        this.farewell = farewell;
        Description = new Label("", Ui.Reading(Wide - 4 * Side, 34) with { Height = High - 40 });
        Answers = [Answer("First answer", Place.Bottom(212, -432)), Answer("Second answer", Place.Bottom(212, 432))];
        answers = new SceneObject("Answers", active: false) { Answers };
        Title = new SceneObject("Name", at: (-Wide / 2 + 250, High / 2 + 2)) { edge, new SceneObject("Word") { name } };
        speaker = new SceneObject("Speaker", at: (-Wide / 2 + Side - 14, 0)) { face };
        listener = new SceneObject("Kiro's face", at: (Wide / 2 - Side + 14, 0)) { listening };
        asked = new SceneObject("Asked", at: (Wide / 2 - 44, -6), active: false)
        {
            new PopIn(seconds: 0.35f), new Image(Thought), new SceneObject("About") { topic },
        };
        words = new SceneObject("Words") { Description };
        about = new SceneObject("Virtue", active: false)
        {
            new SceneObject("Meaning", at: (-290, -10)) { meaning, new PopIn() }, new SceneObject("Word", at: (70, 0)) { virtue },
        };
        next = new SceneObject("Next", at: Place.BottomRight(104, 100))
        {
            new Beckon(), new RoundButton(Icon.Next, Olive, skip, 66) { Key = Key.Enter, OtherKey = Key.Space, Sound = null },
        };
        next.Add(WayOn.HandFor(next, anywhere: true));
        Add(voice);
        Add(new SceneObject("Anywhere") { new TapArea(1280, 720), new Tap(skip) });
        Add(Paper = new SceneObject("Paper", at: Place.Top(122, 46))
        {
            new Image(paper), Title, words, about, speaker, listener, asked, new PopIn(seconds: 0.3f),
        });
        Add(answers);
        Add(new SceneObject("How to choose", order: 5) { IdleHelp.HowToChoose(Answers.Where(it => it.description != "").Select(it => it.Card), () => WaitsForAnswer, first: 1, together: true) });
        Add(next);

        AnswerButton Answer(string name, Place at) => new(name, at, pressed => NpcDialogue.instance!.StartAnswerQuestion(pressed));
    }

    /// <summary>The sentence that is typed.</summary>
    public Label Description { get; }

    /// <summary>The left and the right one.</summary>
    public AnswerButton[] Answers { get; }

    public bool AreAnswersShown => answers.Active;

    /// <summary>The face beside the words; told scenes change it.</summary>
    public Image Portrait => face;

    /// <summary>Of the one whose talk it is; animals show none.</summary>
    public Mood? Feels => body?.Mood;

    public SceneObject Title { get; }

    public Label TitleText => name;

    public SceneObject Paper { get; }

    public void Open(NpcScript npc)
    {
        (who, body) = (npc.Person.Who, npc.Object.Find<FigureView>());
        (name.Text, edge.Picture, Title.Active) = (npc.Person.Name.Now, ribbon, true);
        if (Scenes.Find<Cinematics.Gaze>() is { } gaze)
        {
            gaze.IsWide = npc.Person.Tells;
            gaze.TalkWith(gaze.IsWide ? null : npc.Object);
        }
        Moves(npc.Object, speaker);
        Moves(Scenes.Find<PlayerCollider>()!.Object, listener);
        Appear(true);
    }

    /// <summary>As it stands on the paper: two lines are equally long.</summary>
    public string InLines(Sentence sentence) => Ui.InEvenLines(sentence.Words.Now, Description.Style);

    public void HideName() => Title.Active = false;

    public void Show(Sentence line)
    {
        bool isKiro = line.By == "Kiro";
        if (!isKiro) face.Picture = line.By is null ? Wardrobe.Face(who, Feels) : Wardrobe.Face(line.By);
        listening.Picture = line.By is null && Feels == Mood.Sad ? sorry : kiro;
        Turn(speaker, !isKiro);
        Turn(listener, isKiro);
        next.Active = line.Asks is null;
        asked.Active = false;
        if (line.Asks is null) voice.Text = line.Words.Now;
    }

    /// <summary>All has been read aloud. Then both hop: a hand would begin with one of them, and who sees it there takes that.</summary>
    bool WaitsForAnswer => NpcDialogue.instance?.Right is not null && !voice.IsSpeaking && !Answers.Any(it => it.IsSpeaking);

    /// <summary>What the question is about, as a picture and as a word.</summary>
    public void ShowVirtue(string of)
    {
        (meaning.Picture, virtue.Text, topic.Picture) = (VirtuePicture.Of(of), AttributesManager.Says(Texts.All(of)), QuestionMark);
        (about.Active, asked.Active, words.Active, speaker.Active, listener.Active, Title.Active) = (true, true, false, false, false, false);
        voice.Text = virtue.Text.ToLowerInvariant();
    }

    public void ShowQuestion(Sentence line)
    {
        const float Size = 118;
        Picture? thing = QuestionTopic.Of(line.Asks!, ThemeBook.Now.Things);
        if (thing is not null) topic.Picture = Ui.Centred(thing, Size);
        (about.Active, words.Active, speaker.Active, listener.Active, asked.Active) = (false, true, true, thing is null, thing is not null);
        (name.Text, edge.Picture, Title.Active) = (virtue.Text, virtueRibbon, true);              // what it is about stands there as long as the question
        bool isFirstRight = Chance.Whole(0, 2) == 1;
        for (int i = 0; i < Answers.Length; i++)
        {
            bool isRight = i == 0 == isFirstRight;
            Picture? shows = line.Pictures is var (right, other) ? AnswerPicture.Of(isRight ? right : other) : null;
            Answers[i].Change(line.Asks!.Answers[isRight ? 0 : 1].Text.Now, isRight, shows);
        }
        answers.Active = true;
        voice.Text = line.Words.Now;
    }

    /// <summary>One after the other, when the question has been said: who can't read hears them. Either may be pressed before.</summary>
    public void ReadAnswers() => voice.Run(ReadThem());

    /// <summary>One is chosen: neither the question nor an answer is read any more.</summary>
    public void StopReading()
    {
        voice.StopRoutines();
        voice.Hush();
        foreach (AnswerButton answer in Answers) answer.Hush();
    }

    public void HideAnswers() => answers.Active = false;

    public bool IsCalling => farewell.Active;

    public void CallAfter(string somebody, Mood? feels, params IEnumerable<Sentence> lines) =>
        farewell.Call(lines.Select(line => (line.By == "Kiro" ? kiro : Wardrobe.Face(line.By ?? somebody, line.By is null ? feels : null), line.Words.Now)));

    public void Close()
    {
        voice.Hush();
        if (Scenes.Find<Cinematics.Gaze>() is { } gaze)
        {
            gaze.IsWide = false;
            gaze.TalkWith(null);
        }
        Appear(false);
    }

    IEnumerator<Wait> ReadThem()
    {
        yield return Wait.Until(() => !voice.IsSpeaking);
        foreach (AnswerButton answer in Answers)
        {
            answer.ReadAloud();
            yield return Wait.Until(() => !answer.IsSpeaking);
        }
    }

    /// <summary>In place of the buttons that steer Kiro, and of his hearts.</summary>
    void Appear(bool isHere) => (Active, CanvasAssistent.instance!.inputPanel.Active, CanvasAssistent.instance.healthPanel.Active) = (isHere, !isHere, !isHere);

    /// <summary>Somebody's mouth moves while his face is in front.</summary>
    void Moves(SceneObject person, SceneObject face)
    {
        if (person.Find<FigureView>() is FigureView body) body.TalksWhile = () => voice.IsSpeaking && face.Alpha == 1;
    }

    /// <summary>Who speaks is in front, who listens is small and pale.</summary>
    static void Turn(SceneObject face, bool speaks)
    {
        face.StopTweens();
        (face.Alpha, face.Scale) = (speaks ? 1 : 0.55f, new Vector2(speaks ? 1.08f : 0.72f));
        if (speaks) face.PunchScale(new Vector2(0.08f), 0.3f, vibrato: 2);
    }
}
