/*
 * Once all pictures are fetched, the sections of the quiz are laid out in a queue and played one
 * by one. NextQuestion moves the index on and, when a section runs out, takes the next from the
 * queue and sets up its background, answers and voices. Answers come in through CheckQuestion,
 * which only reports the result; the index moves when NextQuestion is called. Setup runs as tasks
 * that share the current section and index, and their faults go to the log.
 */
using System.Text.Json;
using Dravon.Loading;
using Dravon.Mekto.Fx;
using Kelmo;

namespace Dravon.Mekto.Quiz;

/// <summary>
/// Leads through a quiz of pictures within a step of a minigame. It says whether an answer was right; the scene then calls
/// <see cref="DelayToNextQuestion"/>. The first section only holds the others: its own first question is passed over.
/// </summary>
public sealed class QuizLevelManager : Dravon.Singleton<QuizLevelManager>
{
    public required QuizData rootQuizData;
    public int currentQuestion;
    public Action? OnSectionLoad, OnQuestionLoad, OnQuizStart, OnQuestionCorrect, OnQuestionWrong;
    public Action<int>? OnQuizFinished;
    public Image? background, target;

    /// <summary>At least as many as a section has answers.</summary>
    public List<QuizOption> options = [];

    public FxFeedbackAudioSourceLocalizer? voiceOverSection, voiceOverQuestion, voiceOverSuccess, voiceOverFail;

    /// <summary>
    /// Backgrounds and question pictures together, by content key; filled before the first question
    /// and only read afterwards.
    /// </summary>
    readonly Dictionary<string, Picture> _preloadedAssets = [];
    Queue<QuizData> allSections = [];
    QuizData _currentSection = new();
    /// <summary>
    /// Outlives its section: one without "default-options" shows the answers of the section before
    /// it.
    /// </summary>
    List<string> defaultOptions = [];

    public QuizLevelManager() => persistent = false;

    public void CheckQuestion(string option)
    {
        // Past the last question, as after the end of the quiz, any answer counts as wrong instead
        // of reading beyond the list.
        bool isRight = currentQuestion < _currentSection.questions.Count && option == _currentSection.questions[currentQuestion].correctOpt;
        Log.Write(isRight ? "Correct Option" : "Wrong Option");
        (isRight ? OnQuestionCorrect : OnQuestionWrong)?.Invoke();
    }

    public void NextQuestion()
    {
        currentQuestion++;
        if (currentQuestion < _currentSection.questions.Count)
        {
            SetupQuestion(currentQuestion).LogFaults(this);
            return;
        }
        if (!allSections.TryDequeue(out QuizData? next))
        {
            OnQuizFinished?.Invoke(0);
            Log.Write("Quiz finished.");
            return;
        }
        (_currentSection, currentQuestion) = (next, 0);
        // Neither task is awaited, so the question can be ready before OnSectionLoad is told. The
        // section and index must be set before both calls, since both read them.
        SetupSection().LogFaults(this);
        SetupQuestion(0).LogFaults(this);
    }

    /// <summary>
    /// Each call plans a step of its own, so two calls for one answer would pass over a question.
    /// </summary>
    public void DelayToNextQuestion(float seconds) => Object.Later(seconds, NextQuestion);

    public async Task SetupQuestion(int questionIndex = 0, QuizData? section = null)
    {
        Log.Write($"Setting up {section?.name ?? "0"} question {questionIndex}");
        List<QuizQuestion> questions = _currentSection.questions;
        if (questionIndex >= questions.Count)
        {
            Log.Error(questions.Count == 0 ? "No questions on section." : "Invalid question index.");
            return;
        }
        // A given section isn't switched to; it lends its name to the log and makes the current
        // one be set up again first.
        if (section is not null) await SetupSection();
        if (currentQuestion < questions.Count) await Localize(voiceOverQuestion, questions[currentQuestion].voiceOverKey);
        if (_preloadedAssets.TryGetValue(PictureKey(questions[questionIndex]), out Picture? picture))
        {
            OnQuestionLoad?.Invoke();
            if (target is not null) target.Picture = picture;
        }
        else Log.Error("Question image asset not found.");
    }

    /// <summary>Nobody counts here.</summary>
    public int CalculateScore() => 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        QuizVoices.Offer();
    }

    protected override void OnFirstFrame() => Begin().LogFaults(this);

    async Task Begin()
    {
        await Preload();
        if (!this.Alive()) return;                                    // the child has left meanwhile
        allSections = new Queue<QuizData>(rootQuizData.Tree());
        // The index goes from 0 to 1 here, so a root with one question or none is used up at once
        // and the first section after it begins.
        _currentSection = allSections.Dequeue();
        NextQuestion();
        OnQuizStart?.Invoke();
    }

    /// <summary>Fetches every picture once, those of the first sections first.</summary>
    async Task Preload()
    {
        // Goes level by level, while play goes branch by branch: with A, its follower A1, and B,
        // it fetches A, B, A1 but plays A, A1, B.
        var waiting = new Queue<QuizData?>([rootQuizData]);
        while (waiting.TryDequeue(out QuizData? section))
        {
            if (section is null) continue;
            // Without custom data a section's question pictures aren't fetched, yet its followers
            // still are.
            if (section.customData.Count > 0)
            {
                if (section.Custom("background") is string key) await Load(key);
                foreach (QuizQuestion question in section.questions) await Load(PictureKey(question));
            }
            section.thenSections.ForEach(waiting.Enqueue);
        }
    }

    async Task Load(string key)
    {
        if (_preloadedAssets.ContainsKey(key)) return;
        ContentHandle<Picture> picture = LoadingManager.LoadReference<Picture>(key);
        await picture;
        // A failed fetch ends Begin as well, so no question is shown.
        if (picture.Fault is Exception fault) throw new Kelmo.Content.ContentException($"No picture \"{key}\"", fault);
        if (picture.Result is Picture loaded) _preloadedAssets.Add(key, loaded);
    }

    async Task SetupSection()
    {
        QuizData section = _currentSection;
        if (section.Custom("background") is string key && _preloadedAssets.TryGetValue(key, out Picture? scenery))
        {
            if (background is not null) background.Picture = scenery;
        }
        else Log.Error("Background asset not found.");
        if (section.Custom("default-options") is string list) defaultOptions = JsonSerializer.Deserialize<List<string>>(list) ?? [];
        // Options beyond the list keep their earlier values.
        for (int i = 0; i < defaultOptions.Count; i++) options[i].SetFromValue(defaultOptions[i]);
        await Localize(voiceOverSection, section.VoiceOverKey);
        await Localize(voiceOverSuccess, "AC/vo-success", withVariations: true);
        await Localize(voiceOverFail, "AC/vo-fail", withVariations: true);
        OnSectionLoad?.Invoke();
    }

    static Log Log => World.Current.Log;

    static string PictureKey(QuizQuestion question) => "img-" + question.key;

    static Task Localize(FxFeedbackAudioSourceLocalizer? voice, string key, bool? withVariations = null) =>
        voice is null || key == "" ? Task.CompletedTask : voice.LocalizeFeedback(key, withVariations);
}
