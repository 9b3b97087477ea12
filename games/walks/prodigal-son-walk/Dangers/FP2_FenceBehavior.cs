namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Stakes across the road. They sink into the ground for a while, which leaves a bright gap, and rise again.</summary>
/// <param name="bars">Stops who comes, and harms who stands in it.</param>
/// <param name="late">Two fences don't open together.</param>
public sealed class FP2_FenceBehavior(LevelClock clock, SceneObject bars, SceneObject gap, IReadOnlyList<Image> stakes, float late) : Component, IDanger
{
    const float Open = 3, Whole = 5, Moving = 0.25f, Warns = 0.7f;

    readonly AudioClip m_closeClip = Sounds.Effect("door-close"), m_openClip = Sounds.Effect("door-open");
    bool m_canCollide = true;

    /// <summary>It begins closed, and opens soon.</summary>
    float Now(float later) => (clock.Seconds + later + late + Open) % Whole;

    bool IsClosed(float later) => Now(later) >= Open;

    /// <summary>A little before it closes nobody should be in it any more.</summary>
    public bool Hurts(Vector2 place, float later)
    {
        Vector2 away = Vector2.Abs(place - Object.WorldPosition);
        return away.X < 0.9f && away.Y < 2 && (IsClosed(later) || IsClosed(later + 0.15f));
    }

    protected override void OnFrame()
    {
        float now = Now(0), up = now < Open ? 1 - now / Moving : (now - Open) / Moving;
        bool isClosed = now >= Open, isWarning = now > Open - Warns && !isClosed;
        foreach (Image stake in stakes) stake.Picture = Pictures.Stakes(isWarning ? 0.25f : Math.Clamp(up, 0, 1));
        gap.Alpha = isClosed ? 0 : isWarning && now * 8 % 2 < 1 ? 0.3f : 1;
        if (isClosed == m_canCollide) return;
        m_canCollide = bars.Active = isClosed;
        bool isNear = Camera.Area.Contains(Object.WorldPosition);
        if (isNear) (isClosed ? m_closeClip : m_openClip).Play(0.35f);
    }
}
