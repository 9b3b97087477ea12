namespace Kelmo.Games.MaiorDoReino2.Events;

// What the parts of the game tell each other, on the dispatcher of its manager.

sealed record GameStart(MRC2_PlayerInfo Player, IReadOnlyList<Question> Quiz);

/// <summary>A new question, or the same once more because the child wants to think again.</summary>
sealed record QuestionStart(Question Question);

sealed record DragBegin(MRC2_DraggableItem Item);

sealed record DragEnd(MRC2_DraggableItem Item);

sealed record BeginHoveringAnswer;

sealed record EndHoveringAnswer;

/// <summary>The child's token lies on a card.</summary>
sealed record SelectAnswer(bool Correct);

/// <summary>The child has said yes.</summary>
sealed record AnswerConfirmed(IReadOnlyList<MRC2_AnswerHolder> Answers);

/// <summary>Grumo has chosen too.</summary>
sealed record RevealAnswer;

/// <summary>The last question is answered. <see cref="MRC2_GrowthManager"/> counts, and says with <see cref="GameResult"/> how it went.</summary>
sealed record GameEnd;

/// <summary>
/// Comes after the last question, or at the fifth wrong answer. <see cref="MRC2_GameManager"/> leads on from here: who has won sees
/// <see cref="LastPicture.WithFall"/>, to the others <see cref="MRC2_UIManager"/> offers another race.
/// </summary>
sealed record GameResult(bool Win);

/// <summary>The race is lost, and a panel offers another one: nothing has begun anew yet.</summary>
sealed record GameRestart;
