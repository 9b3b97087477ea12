namespace Kelmo.Games.GraoMostarda1;

/// <summary>A snake or a shield: it waits above its branch, comes down when nothing else does there, and waits again.</summary>
public sealed class GM1_ObstaclesController : Component, IContactListener
{
    /// <summary>Where it waits after it has met another one.</summary>
    const float WaitsAt = 6;

    /// <summary>Seconds until it comes, in whole numbers; the upper one is never reached.</summary>
    public int m_timeMin = 3, m_timeMax = 8;

    public bool m_isSnake, m_isShield;

    /// <summary>Its branch, from 0.</summary>
    public int m_index;

    bool m_shouldFall;

    public bool GetFallState() => m_shouldFall;

    public void StopAll() => StopRoutines();

    public void StartFallBegin()
    {
        StopAll();
        GM1_GameController.instance.SetBranch(false, m_index);
        m_shouldFall = false;
        Get<BoxCollider>().Enabled = true;
        Run(WaitAndFall());
    }

    /// <summary>A snake and a shield that meet send each other back, each above its own branch.</summary>
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Name != (m_isSnake ? "Shield" : "Snake")) return;
        StartFallBegin();
        Object.WorldPosition = new Vector2(Tree.X(m_index), WaitsAt);
    }

    protected override void OnFirstFrame() => StartFallBegin();

    IEnumerator<Wait> WaitAndFall()
    {
        do yield return Wait.Seconds(Chance.Whole(m_timeMin, m_timeMax));
        while (GM1_GameController.instance.GetBranch(m_index));
        GM1_GameController.instance.SetBranch(true, m_index);
        m_shouldFall = true;
    }
}
