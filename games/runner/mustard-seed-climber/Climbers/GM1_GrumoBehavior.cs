namespace Kelmo.Games.GraoMostarda1;

/// <summary>He climbs in Nuva's tracks: each of her steps is his a second later. With every bite he gets a little closer.</summary>
public sealed class GM1_GrumoBehavior : Component
{
    public const float Behind = 1;

    const float Closer = 0.32f, Speed = 0.5f;

    readonly List<float> m_positions = [0];

    float lowest;

    public void AddOnArray(float x) => m_positions.Add(x);

    public void StopCopying()
    {
        m_positions.Clear();
        StopRoutines();
    }

    protected override void OnCreated() => lowest = Object.Y;

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        if (GM1_HudController.Found is GM1_HudController hud && !GM1_GameController.instance.m_endGame)
            Object.Y = Smooth.Towards(Object.Y, lowest + Closer * hud.m_errorCounter, Speed * Time.Delta);
        if (m_positions.Count == 0) return;
        float next = m_positions[0];
        m_positions.RemoveAt(0);
        Run(Copy(next));
    }

    IEnumerator<Wait> Copy(float x)
    {
        yield return Wait.Seconds(Behind);
        Object.Position = new Vector2(x, Object.Y);
    }
}
