/*
 * Gives WeekNineteenFinalNpc Kiro's object, which it needs to make him pray; anybody else gets
 * null.
 */
namespace Brotevo;

/// <summary>Jesus teaches us to pray.</summary>
public sealed class WeekNineteenGameManager : StandardWeekManager
{
    internal override NpcBehaviour? Special(Cue cue) =>
        cue.Person.Is == nameof(WeekNineteenFinalNpc) ? new WeekNineteenFinalNpc { kiro = m_kiroPlayer.Object } : null;
}
