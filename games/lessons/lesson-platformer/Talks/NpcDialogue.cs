using Classes;
using Kelmo.Games.LessonPlatformer;
using Managers;
using Standalone;

namespace Npc;

/// <summary>
/// The talk that goes on now. Each tap shows the rest of a sentence, or leads to the next one. With some of them a question opens,
/// which waits for one of two answers.
/// </summary>
sealed class NpcDialogue(TalkPanel panel) : Component
{
    /// <summary>The answer is looked at, its buttons go, and the talk goes on by itself.</summary>
    const float answerButtonAnimTime = 1.1f, endAnswerAnimTime = 0.2f, waitForAnswerResponseTime = 0.2f;

    const float TitleSeconds = 1.5f;

    /// <summary>So long a question takes besides what is said.</summary>
    public const float QuestionSeconds = TitleSeconds + answerButtonAnimTime + endAnswerAnimTime + waitForAnswerResponseTime;

    static readonly PerRun<NpcDialogue?> first = new();

    Sentence[] lines = [];
    int classAnswerId;
    bool canAnswer, isAnswered;

    public static NpcDialogue? instance => first.Value.Alive() ? first.Value : null;

    /// <summary>Off while a told scene has the word: then no tap leads on.</summary>
    public bool canSkipSentence { get; set; } = true;

    /// <summary>The speaker's name goes after his first sentence.</summary>
    public bool canDisableNpcTitle { get; set; } = true;

    public NpcScript? currentNpc { get; private set; }

    /// <summary>Stays when the talk is over.</summary>
    public int currentNpcId { get; private set; }

    /// <summary>The next sentence to be typed.</summary>
    public int currentSentenceId { get; private set; }

    /// <summary>The one on the screen; 0 again when the talk is over.</summary>
    public int previousSentenceId { get; private set; }

    public bool dialogueStarted { get; private set; }

    public bool isAnswering { get; private set; }

    /// <summary>Somebody is still calling something after Kiro.</summary>
    public bool IsCalled => panel.IsCalling;

    /// <summary>Somebody sad tells of it, and Kiro feels with him.</summary>
    public bool IsSad => dialogueStarted && lines[previousSentenceId].By is null && panel.Feels == Mood.Sad;

    /// <summary>For a fair player.</summary>
    public AnswerButton? Right => canAnswer ? panel.Answers.First(it => it.correctAnswer) : null;

    bool IsTyped => panel.Description.Text == panel.InLines(lines[previousSentenceId]);

    public void StartNewDialogue(NpcScript NewNpc)
    {
        (currentNpc, currentNpcId) = (NewNpc, NewNpc.myAttributes.npcId);
        lines = NewNpc.Person.For(AppController.USER_AGE);
        (dialogueStarted, isAnswering, canAnswer, currentSentenceId, previousSentenceId) = (true, false, false, 0, 0);
        panel.Open(NewNpc);
        TypeNewSentence();
    }

    /// <summary>Kiro may run on meanwhile.</summary>
    public void CallAfter(NpcScript npc, params IEnumerable<Sentence> said) => panel.CallAfter(npc.Person.Who, npc.Object.Find<FigureView>()?.Mood, said);

    /// <summary>A tap. Nothing happens while a question waits for its answer.</summary>
    public void Skip()
    {
        if (dialogueStarted && !isAnswering && canSkipSentence) SkipSentence();
    }

    /// <summary>Goes on whatever <see cref="canSkipSentence"/> says, for told scenes.</summary>
    public void ForceSkip() => SkipSentence();

    /// <summary>One of the two buttons was pressed.</summary>
    public void StartAnswerQuestion(AnswerButton pressed)
    {
        if (!canAnswer) return;
        (canAnswer, isAnswered) = (false, true);
        panel.StopReading();
        foreach (AnswerButton it in panel.Answers) it.currentQuestionId = classAnswerId;
        pressed.PressButton(panel.Answers);
        Run(GoOn());
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
    }

    protected override void OnFrame()
    {
        if (!isAnswering || canAnswer || isAnswered || !panel.AreAnswersShown || !IsTyped) return;
        canAnswer = true;
        if (Bystander.IsReadTo(AppController.USER_AGE)) panel.ReadAnswers();
    }

    void SkipSentence()
    {
        if (!dialogueStarted || (isAnswering && (IsTyped || !panel.AreAnswersShown))) return;
        StopRoutines();
        if (!IsTyped)
        {
            panel.Description.Text = panel.InLines(lines[previousSentenceId]);
            return;
        }
        if (canDisableNpcTitle) panel.HideName();
        TypeNewSentence();
        LessonEvents.TalkGoesOn.Raise();
    }

    void TypeNewSentence()
    {
        if (currentSentenceId >= lines.Length || currentNpc!.Person.IsCalledAfter(lines[currentSentenceId]))
        {
            if (currentSentenceId < lines.Length) CallAfter(currentNpc!, lines[^1]);
            End();
            return;
        }
        Sentence line = lines[previousSentenceId = currentSentenceId++];
        panel.Show(line);
        if (line.Asks is null) Run(TypeWriter.Type(panel.InLines(line), panel.Description, playSfx: true));
        else Run(StartQuestionary(line));
    }

    /// <summary>First the virtue that it is about, then the question itself, then the answers.</summary>
    IEnumerator<Wait> StartQuestionary(Sentence line)
    {
        BT_AudioHandler.Play(BT_AudioHandler.Star, SecondaryAudioSource: true);
        (isAnswering, isAnswered) = (true, false);
        panel.Description.Text = "";
        panel.ShowVirtue(line.Asks!.About);
        yield return Wait.Seconds(TitleSeconds);
        panel.ShowQuestion(line);
        Run(TypeWriter.Type(panel.InLines(line), panel.Description, playSfx: true));
    }

    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(answerButtonAnimTime);
        panel.HideAnswers();
        yield return Wait.Seconds(endAnswerAnimTime);
        isAnswering = false;
        classAnswerId++;
        LessonEvents.TalkGoesOn.Raise();
        yield return Wait.Seconds(waitForAnswerResponseTime);         // a tap that leads on earlier ends this
        SkipSentence();
    }

    void End()
    {
        (dialogueStarted, currentSentenceId, previousSentenceId) = (false, 0, 0);
        panel.Close();
        currentNpc!.EndDialogue();
    }
}
