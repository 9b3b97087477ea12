namespace Kelmo.Games.Semeador1;

/// <summary>A place beside the field from which birds come.</summary>
public sealed class OS1_BirdSpawner : Component
{
    public required Template m_birbTemplate;

    /// <summary>So much faster than usual are its birds.</summary>
    public float m_speed;

    /// <param name="side">1 flies to the right, -1 to the left.</param>
    public void SpawnNewBirb(int side)
    {
        OS1_BirbMovement bird = m_birbTemplate.Copy(OS1_GameController.instance.Loose, at: Object.WorldPosition).Get<OS1_BirbMovement>();
        bird.SetSide(side);
        bird.m_speed += m_speed;
    }
}

/// <summary>Flies across, and pops a single balloon on its way.</summary>
public sealed class OS1_BirbMovement : Component, IContactListener
{
    const float m_minX = -13, m_maxX = 37;

    public float m_speed = 2;

    public bool m_left;

    bool m_alreadyDestroyedBalloon;

    public void SetSide(int side)
    {
        m_left = side < 0;
        Object.Scale = new Vector2(m_left ? -1 : 1, 1);
    }

    public void OnContactBegin(Collider other)
    {
        if (m_alreadyDestroyedBalloon || other.Object.Name != "Balloon") return;
        m_alreadyDestroyedBalloon = true;
        OS1_GameController.instance.Nuva.LoseBalloon(other.Object);
    }

    protected override void OnFrame()
    {
        Object.X += (m_left ? -m_speed : m_speed) * Time.Delta;
        if (Object.X is >= m_minX and <= m_maxX) return;
        OS1_GameController.instance.m_birdCount--;
        Object.Destroy();
    }
}
