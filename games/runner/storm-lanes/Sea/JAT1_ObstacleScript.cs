/*
 * Carries one thing leftwards at a fixed speed until it is far behind, and takes its height each
 * frame from a sine around the one kept in the first frame, so that errors can't add up.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Comes along a lane and bobs up and down; a rock doesn't bob, and a wave stays where it is.</summary>
public sealed class JAT1_ObstacleScript : Component
{
    const float Speed = 350, LeftBehind = -1100, Depth = 45, Pace = 10, Height = 2;

    public bool m_isRock, m_isWave;

    public int m_laneIndex;

    public Vector2 m_startPos;

    public float m_random;

    public bool IsDangerous => Object.Child("Obstacle") is not null;

    public int GetLaneIndex() => m_laneIndex;

    public void SetLaneIndex(int lane) => m_laneIndex = lane;

    protected override void OnFirstFrame()
    {
        m_startPos = Object.WorldPosition -= new Vector2(0, Depth);
        m_random = Chance.Between(0.1f, 0.9f);
    }

    protected override void OnFrame()
    {
        // While time stands still a wave would otherwise tremble, as its height is drawn by chance
        // in each frame.
        if (Time.Delta == 0) return;
        Vector2 at = Object.WorldPosition;
        if (!m_isRock) at.Y = m_startPos.Y + (float)Math.Sin((Time.Now + m_random) * Pace) * (m_isWave ? Chance.Whole(3, 5) : Height);
        if (!m_isWave && at.X < LeftBehind) Object.Destroy();
        else if (!m_isWave) at.X -= Speed * Time.Delta;
        Object.WorldPosition = at;
    }
}
