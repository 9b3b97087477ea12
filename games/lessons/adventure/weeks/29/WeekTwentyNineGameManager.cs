namespace Brotevo;

/// <summary>Forgive from the heart. In the cell the guard has a question, too.</summary>
public sealed class WeekTwentyNineGameManager : StandardWeekManager
{
    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is == nameof(WeekNineteenNPCThreeQuestions)
        ? new WeekNineteenNPCThreeQuestions
        {
            m_prisonGuardSprite = Cue.Face("Prison guard"),
            m_prisonGuardTalk = cue.Talk("m_prisonGuardTalk"), m_prisonGuardQuiz = cue.Quiz("m_prisonGuardQuiz"),
        }
        : null;
}
