/*
 * Ties an obstacle to the game's collision event only while its picture is on the screen. OnFrame
 * checks this, so a subclass that overrides it must call the base, or it never hears of a hit.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>An obstacle hears of hits while it is on the screen, and answers those that it has dealt itself: it bursts.</summary>
public abstract class JCP2_BaseObstacleVehaviour : Component
{
    public Template? m_particlesTemplate;

    public bool m_isVisible;

    Visual? face;

    protected virtual void OnPlayerCollision(JCP2_ParaliticoController player, Collider collision)
    {
        m_particlesTemplate?.Copy(at: Object.WorldPosition);
        Object.Active = false;
    }

    protected override void OnFrame()
    {
        face ??= Object.Find<Visual>();
        BeSeen(face?.IsOnScreen == true);
    }

    protected override void OnDisabled() => BeSeen(false);

    void BeSeen(bool isVisible)
    {
        // Only a change gets past here, so the listener is added once for each time the obstacle
        // comes into view.
        if (m_isVisible == isVisible) return;
        m_isVisible = isVisible;
        if (JCP2_GameManager.Found is not JCP2_GameManager game) return;
        if (isVisible) game.OnPlayerCollision.AddListener(Hear);
        else game.OnPlayerCollision.RemoveListener(Hear);
    }

    void Hear(JCP2_Hit hit)
    {
        if (hit.Other == Object) OnPlayerCollision(hit.Player, hit.Collision);
    }
}
