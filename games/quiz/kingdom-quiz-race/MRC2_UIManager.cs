/*
 * Leads one question from asking to verdict, driven by the game's dispatcher. QuestionStart fills
 * the cards, SelectAnswer brings up "sure?", and a yes sends AnswerConfirmed, to which Grumo
 * replies with his paws and then RevealAnswer. The verdict's Next calls the game manager, which
 * starts the next question. IsOpen tells a new question from one that is thought over again, and
 * isOver keeps Next away once the game is lost.
 */
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Shows and reads the question, asks "sure?", and says whether it was right.</summary>
sealed class MRC2_UIManager(MRC2_GameManager game, MRC2_GrowthManager growth) : Component
{
    /// <summary>The child is seen to shrink before the panel comes.</summary>
    const float RetryAfter = 2.4f;

    readonly AudioClip m_confirmPopupAudio = Sounds.Effect("pop"), m_confirmClickAudio = Sounds.Effect("tap");
    readonly SpokenText voice = new();
    bool isOver;

    public required SceneObject m_confirmPopup, m_retryPopup;

    /// <summary>Says "Right!" or "Not yet!".</summary>
    public required Verdict Verdict { get; init; }

    public required AskedScene m_questionDescription;
    public required IReadOnlyList<MRC2_AnswerHolder> m_answers;
    public required HeartRow Hearts { get; init; }

    /// <summary>The child thinks: it may move its token and hear the answers.</summary>
    public bool IsOpen { get; private set; }

    public bool IsReading => voice.IsSpeaking;

    public void ReadAloud() => voice.Text = game.Now.Ask.Now;

    public void OnConfirmAnswer(bool confirm)
    {
        // A second tap finds the popup gone or the question closed, so an answer is confirmed just
        // once.
        if (!IsOpen || !m_confirmPopup.Active) return;
        m_confirmPopup.Active = false;
        m_confirmClickAudio.Play();
        if (!confirm)
        {
            // IsOpen is still true here, so Ask keeps the cards as they are, while the token goes
            // home and its place becomes free.
            game.Dispatcher.Emit(new QuestionStart(game.Now));
            return;
        }
        // Closed before the event goes out; the next QuestionStart then counts as a new question.
        IsOpen = false;
        voice.Hush();
        game.Dispatcher.Emit(new AnswerConfirmed(m_answers));
    }

    protected override void OnCreated()
    {
        Object.Add(new SceneObject("Question's voice") { voice });
        EventDispatcher events = game.Dispatcher;
        events.Subscribe<GameRestart>(_ =>
        {
            isOver = true;
            Object.Later(RetryAfter, () => m_retryPopup.Active = true);
        });
        events.Subscribe<QuestionStart>(start => Ask(start.Question));
        events.Subscribe<DragBegin>(_ => m_confirmPopup.Active = false);              // nothing lies on a card any more
        events.Subscribe<SelectAnswer>(_ =>
        {
            m_confirmPopupAudio.Play();
            m_confirmPopup.Active = true;
        });
        events.Subscribe<RevealAnswer>(_ => Reveal());
    }

    void Ask(Question question)
    {
        bool isNew = !IsOpen;                                         // else the child only thinks again
        IsOpen = true;
        if (!isNew) return;
        m_questionDescription.Show(question);
        List<int> order = [.. Enumerable.Range(0, question.Answers.Count)];
        order.Shuffle();
        // The right answer is number 0 before shuffling. With the order 2, 0, 1 the second card is
        // the right one. A question needs at least as many answers as there are cards.
        for (int i = 0; i < m_answers.Count; i++) m_answers[i].SetAnswer(question.Answers[order[i]], correct: order[i] == 0);
        ReadAloud();
    }

    void Reveal()
    {
        // The growth manager has to have counted this same RevealAnswer already, or the hearts and
        // isOver would lag one answer behind.
        bool isRight = growth.IsRight;
        Hearts.Show(growth.HeartsLeft);
        foreach (MRC2_AnswerHolder answer in m_answers) answer.Reveal();
        m_questionDescription.Reveal(game.Now.Answers[0], m_answers.First(answer => answer.IsCorrect).Object.WorldPosition, isRight);
        if (isOver) Verdict.Show(isRight);
        else Verdict.Show(isRight, next: game.OnNextQuestion);
    }
}
