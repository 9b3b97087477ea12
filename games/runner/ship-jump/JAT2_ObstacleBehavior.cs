namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>What comes over the deck or over the sky, and Jesus at the end.</summary>
public sealed class JAT2_ObstacleBehavior : Component
{
    const float LeftBehind = -0.5f, InSight = 8.5f;

    readonly FirstOnly heard = new();

    public float m_moveSpeed;

    /// <summary>It has a speed of its own.</summary>
    public bool m_ignoreGameSpeed;

    /// <summary>Heard when it comes into sight.</summary>
    public AudioClip? Sound { get; init; }

    public bool IsDangerous => Object.Tag == "Enemy";

    protected override void OnFrame()
    {
        JAT2_GameController game = JAT2_GameController.instance;
        if (!game.GetPause())
        {
            if (!m_ignoreGameSpeed) m_moveSpeed = game.GetGameSpeed();
            Object.WorldPosition -= new Vector2(m_moveSpeed * Time.Delta, 0);
        }
        float x = Object.WorldPosition.X, wide = Camera.ScreenSize.X / Camera.Zoom;
        if (x / wide + 0.5f < LeftBehind) Object.Destroy();
        else if (x < InSight && heard.Take()) Sound?.Play(0.5f);
    }
}
