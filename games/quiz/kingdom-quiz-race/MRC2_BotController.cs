using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Grumo lays his paws on answers too, mostly on wrong ones. He does so after the child: nobody can copy him.</summary>
sealed class MRC2_BotController(EventDispatcher events, IReadOnlyList<SceneObject> tokens) : Component
{
    readonly Vector2[] m_initialPositions = [.. tokens.Select(token => token.Position)];

    protected override void OnCreated()
    {
        foreach (Vector2 place in m_initialPositions) World.Current.Log.Write($"Bot position: {place}");
        events.Subscribe<QuestionStart>(_ =>
        {
            for (int i = 0; i < tokens.Count; i++)
            {
                tokens[i].SlideTo(m_initialPositions[i], 0.5f);
                tokens[i].FadeTo(0, 0.5f);
            }
        });
        events.Subscribe<AnswerConfirmed>(confirmed => Run(DoChooseAnswers(confirmed.Answers)));
    }

    IEnumerator<Wait> DoChooseAnswers(IReadOnlyList<MRC2_AnswerHolder> answers)
    {
        foreach (SceneObject token in tokens)
        {
            token.StopTweens();
            token.Alpha = 1;                                          // nobody has to wonder before what they are
            bool isRight = Chance.Whole(0, 100) > 70;
            yield return token.MoveTo(answers.First(answer => answer.IsCorrect == isRight).NextSlot, 0.3f);
        }
        yield return Wait.Seconds(0.3f);
        events.Emit(new RevealAnswer());
    }
}
