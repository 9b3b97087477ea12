namespace Kelmo.Games.GraoMostarda2;

/// <summary>Comes out of its hole for a while and pushes whoever stands there; its eyes glow before it comes.</summary>
public sealed class GM2_SnakeScript : Component
{
    const float Shown = 1.5f, Hidden = 2.5f, Warns = 0.9f, Above = 1.5f;

    /// <summary>From its hole to the tip of its tongue.</summary>
    const float Reach = 3.4f;

    static readonly AudioClip hiss = Sounds.Effect("snake");

    public float m_time = Hidden;

    public bool m_showSnake;

    public required SceneObject m_snake;

    public required SceneObject Eyes { get; init; }

    /// <summary>Seconds until it comes out; 0 while it is there.</summary>
    public float ComesIn => m_showSnake ? 0 : m_time;

    protected override void OnFrame()
    {
        if ((m_time -= Time.Delta) <= 0) ShowSnake(!m_showSnake);
        Eyes.Active = !m_showSnake && m_time < Warns;
        if (!m_showSnake || GM2_GameController.Found is not { m_playable: true, m_player: var kiro }) return;
        Vector2 way = kiro.Object.WorldPosition - Object.WorldPosition;
        if (MathF.Abs(way.X) < Reach && way.Y > -0.4f && way.Y < Above) kiro.Push(MathF.Sign(way.X));
    }

    void ShowSnake(bool isShown)
    {
        m_showSnake = m_snake.Active = isShown;
        m_time = isShown ? Shown : Hidden;
        if (!isShown) return;
        hiss.Play(0.5f);
        m_snake.Scale = new Vector2(0.3f, 1);
        m_snake.ScaleTo(Vector2.One, 0.2f, Ease.OutBack);
    }
}
