namespace Kelmo.Games.Semeador1;

/// <summary>Keeps Nuva in the middle, except at the ends of the field.</summary>
public sealed class OS1_CameraMovement : Component
{
    const float Last = 24.5f;

    public required SceneObject m_player;

    Vector2 m_offset;

    protected override void OnFirstFrame() => m_offset = m_player.Position - Camera.Position;

    protected override void OnAfterFrame() => Camera.Position = new Vector2(Math.Clamp(m_player.DrawnPosition.X + m_offset.X, 0, Last), 0);
}

/// <summary>The wind carries it along, and it begins again on the other side.</summary>
public sealed class OS1_CloudMovement : Component
{
    const float Left = -15, Right = 60;

    public float m_speed = -0.8f;

    protected override void OnFrame()
    {
        Object.X += m_speed * Time.Delta;
        if (Object.X < Left) Object.X = Right;
    }
}

/// <summary>A sparrow on the path. Each one begins to peck at another moment.</summary>
public sealed class OS1_PeckBehaviour : Component
{
    const float Down = 34, Times = 2.4f;

    double begins = double.MaxValue;

    protected override void OnFirstFrame() => begins = Time.Now + Chance.Whole(0, 5);

    protected override void OnFrame()
    {
        double pecked = Time.Now - begins;
        Object.Angle = pecked > 0 && pecked % 4 < 1.7f ? -Down * MathF.Abs(MathF.Sin((float)(pecked % 4) * MathF.PI * Times / 2)) : 0;
    }
}

/// <summary>What stands close in front goes past faster than the field.</summary>
public sealed class OS1_Parallax : PlayerParallax
{
    protected override bool IsPlaying => OS1_GameController.Found?.m_canSpawn == true;
}
