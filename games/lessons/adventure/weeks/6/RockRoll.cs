namespace Brotevo;

/// <summary>Rolls down the stairs, and stops as soon as it touches Kiro or somebody talks.</summary>
public sealed class RockRoll : Component, IContactListener
{
    /// <summary>It waits until Kiro can see it. Else it would lie at the foot of the stairs when he comes.</summary>
    const float Seen = 13;

    public required Body m_rigd;

    public required SceneObject kiro;

    /// <summary>Pushes it as long as it rolls.</summary>
    public Vector2 m_vectorForce = new(-6, 0);

    bool hasBegun, isRolling;

    public void RunBall()
    {
        if (!hasBegun) return;
        isRolling = true;
        m_rigd.Moved = Moved.ByForces;
    }

    public void StopBall()
    {
        isRolling = false;
        m_rigd.Velocity = default;
        m_rigd.Moved = Moved.ByHand;
    }

    /// <summary>It can still drop to the step below, and doesn't hang in the air over his head.</summary>
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        isRolling = false;
        m_rigd.Velocity = default;
    }

    protected override void OnFrame()
    {
        if (!hasBegun && Object.X - kiro.X < Seen)
        {
            hasBegun = true;
            RunBall();
        }
        if (isRolling) m_rigd.Push(m_vectorForce * Time.Delta);
    }
}
