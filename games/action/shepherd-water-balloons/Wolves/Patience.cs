namespace Kelmo.Games.OBomPastor1;

/// <summary>
/// Says how many wolves must be hidden before another colour is called. A hit is judged by the colour that is wanted when
/// the balloon lands, so all should be gone and no balloon in the air; else a right tap could cost a heart. But a wolf that
/// was tapped in the middle of another throw stays up until somebody taps it again: nobody waits for that one.
/// </summary>
sealed class Patience(OBP1_WolfManager manager, OBP1_Shepherd shepherd) : Component
{
    protected override void OnFrame() =>
        manager.m_minimumWolfsToRestart = manager.m_wolfs.Count - 1 - manager.m_wolfs.Count(wolf => wolf.Waits && !shepherd.AimsAt(wolf));
}
