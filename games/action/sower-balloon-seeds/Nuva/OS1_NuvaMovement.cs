namespace Kelmo.Games.Semeador1;

/// <summary>Flies to and fro by herself, up and down as the child wants. Without a balloon she comes down.</summary>
public sealed class OS1_NuvaMovement : Component
{
    public const int Balloons = 3;

    /// <summary>Units a second.</summary>
    public const float Speed = 5;

    public const float m_minY = -0.5f, m_maxY = 1.5f;

    const float FarLeft = -6.5f, FarRight = 31, FallSeconds = 0.55f;

    public float m_vSpeed = 5, m_hSpeed = Speed;

    public int m_balloonCount = Balloons, m_direction = 1;

    /// <summary>The next one to pop is number 3 - count.</summary>
    public required List<SceneObject> m_balloons;

    /// <summary>Where seeds begin to fall.</summary>
    public required SceneObject m_seedSpawnPos;

    public required FigureView Look { get; init; }

    /// <summary>1 is up, -1 down; at first she keeps her height.</summary>
    int heading;
    Vector2 start;

    static OS1_GameController Game => OS1_GameController.instance;

    internal bool IsHigh => heading > 0;

    public Vector2 GetSeedSpawnPos() => m_seedSpawnPos.WorldPosition;

    /// <param name="direction">Above 0 she rises, below 0 she sinks, until she is there.</param>
    public void Inputs(int direction)
    {
        if (direction != 0) heading = Math.Sign(direction);
    }

    /// <summary>Back to her place, with three whole balloons.</summary>
    public void ResetPlayer()
    {
        (Object.Position, heading, m_direction, m_balloonCount) = (start, 0, 1, Balloons);
        FaceForward();
        foreach (SceneObject balloon in m_balloons) balloon.Get<OS1_BalloonBehaviour>().Restart();
        Look.Object.Position = default;
        Look.Do(Pictures.Floats);
    }

    /// <summary>A bird has touched this one.</summary>
    public void LoseBalloon(SceneObject balloon)
    {
        if (m_balloonCount == 0) return;
        int next = Balloons - m_balloonCount;
        m_balloons.Remove(balloon);
        m_balloons.Insert(next, balloon);
        balloon.Get<OS1_BalloonBehaviour>().Explode();
        if (--m_balloonCount > 0)
        {
            Look.Object.ShakePosition(16, 0.5f);
            return;
        }
        OS1_HudController.instance.SetGameFailed();
        Look.Do(Gesture.Stagger);
        Look.Object.MoveTo(new Vector2(Object.X, Ground.Lies), FallSeconds, Ease.InQuad);
    }

    internal void Cheer() => Look.Do(Gesture.Cheer);

    protected override void OnCreated() => start = Object.Position;

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        if (Input.Pressed(Key.W)) Inputs(1);
        if (Input.Pressed(Key.S)) Inputs(-1);
        if (!Game.m_canSpawn || m_balloonCount == 0) return;
        float goal = heading > 0 ? m_maxY : heading < 0 ? m_minY : Object.Y;
        Object.Y = float.Lerp(Object.Y, goal, Math.Clamp(m_vSpeed * Time.Delta, 0, 1));
        Object.X += m_hSpeed * m_direction * Time.Delta;
        if (m_direction > 0 ? Object.X <= FarRight : Object.X >= FarLeft) return;
        m_direction = -m_direction;
        FaceForward();
    }

    void FaceForward() => Object.Scale = new Vector2(m_direction, 1);
}
