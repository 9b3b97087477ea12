namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Floats towards Kiro and sways with the lake. One is heard as soon as it comes up.</summary>
public sealed class JAA1_ObstacleScript : Component
{
    const float Speed = 4, LeftBehind = -10, Draught = 0.8f;

    /// <summary>From here to there it comes up out of the water, well before Jesus: out of his light only good things come.</summary>
    const float Rises = 6.3f, IsUp = 5.5f;

    /// <summary>A shark keeps upright, everything else has been turned by the waves.</summary>
    public bool m_isShark;

    public Vector2 m_startPos;

    /// <summary>How high it sways.</summary>
    public float m_random;

    readonly FirstOnly heard = new();

    public required AudioClip Sound { get; init; }

    /// <summary>Foam and shadows hurt nobody.</summary>
    public bool IsDangerous => Object.Find<Engine.Physics.Collider>() is not null;

    protected override void OnFirstFrame()
    {
        m_random = Chance.Between(0.3f, 0.6f);
        m_startPos = Object.WorldPosition;
        Object.Alpha = 0;
        if (!m_isShark) Object.Angle = Chance.Whole(-180, 180);
        Object.Name = "Obstacle";
    }

    protected override void OnFrame()
    {
        float x = Object.WorldPosition.X;
        if (x < LeftBehind)
        {
            Object.Destroy();
            return;
        }
        if (JAA1_GameController.instance.GetPlayable()) x -= Speed * Time.Delta;
        Object.WorldPosition = new(x, m_startPos.Y - Draught + Swell.Beat * m_random);
        Object.Alpha = Math.Clamp((Rises - x) / (Rises - IsUp), 0, 1);
        if (x < Rises && heard.Take()) Sound.Play(0.5f);
    }
}
