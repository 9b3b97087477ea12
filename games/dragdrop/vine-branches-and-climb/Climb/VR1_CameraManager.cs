namespace Kelmo.Games.Videira1.Game2;

/// <summary>Rises faster and faster, and Kiro climbs along. At the first branch both wait until the child has tried a button.</summary>
sealed class VR1_CameraManager(EventDispatcher events, SceneObject kiro, FirstMove move, Func<bool> isAtBranch) : Component
{
    const float m_minSpeed = 0.75f, m_maxSpeed = 1.3f, FullSpeedAfter = 60;

    bool m_isGameOn;
    float climbed;

    protected override void OnCreated()
    {
        events.Subscribe<OnGameStart>(_ => m_isGameOn = true);
        events.Subscribe<OnLifeEnd>(_ => m_isGameOn = false);
        events.Subscribe<OnTimerEnd>(_ => m_isGameOn = false);
        events.Subscribe<OnGameEnd>(_ => m_isGameOn = false);
    }

    protected override void OnFrame()
    {
        bool climbs = m_isGameOn && (move.IsMade || !isAtBranch());
        kiro.Get<Animator>().SetBool("Climb", climbs);
        if (!climbs) return;
        climbed += Time.Delta;
        float step = float.Lerp(m_minSpeed, m_maxSpeed, MathF.Min(1, climbed / FullSpeedAfter)) * Time.Delta;
        kiro.Y += step;
        Camera.Position += new Vector2(0, step);
    }
}
