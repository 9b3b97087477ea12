/*
 * Runs a cycle on the clock: wait, tremble, close, open. The collider is off except from the start
 * of a closing until its tween is done or the mat is caught, so open jaws do no harm.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Two jaws that close, again and again. They tremble before they do. Whom they catch they throw back up.</summary>
public sealed class JCP2_PressBehaviour : JCP2_BaseObstacleVehaviour, IDanger
{
    const float Closing = 0.3f, Trembling = 0.7f, ThrowsUp = 5, Throwing = 0.2f, Below = 5, Room = 3;

    /// <summary>Seconds from one closing to the next, and for opening again.</summary>
    public float m_pressDelay = 2.8f, m_pressRecovery = 0.9f;

    public required SceneObject m_leftPress, m_rightPress;
    public required Collider m_collider;

    public float m_leftStartX, m_rightStartX;
    public double m_nextPressTime;

    readonly AudioClip thud = Sounds.Effect("knock");

    bool trembles;

    public Vector2 WayAround(Vector2 mat) => House.Beside(Object.Position, Room, Below, mat);

    protected override void OnCreated()
    {
        // The first closing comes 2.8 seconds after creation, the trembling at 2.1. Closing and
        // opening take 0.3 + 0.9 = 1.2 seconds, so the jaws are at rest again before they next
        // tremble.
        m_nextPressTime = Time.Now + m_pressDelay;
        (m_leftStartX, m_rightStartX) = (m_leftPress.X, m_rightPress.X);
        m_collider.Enabled = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!trembles && Time.Now >= m_nextPressTime - Trembling)
        {
            trembles = true;
            foreach (SceneObject jaw in new[] { m_leftPress, m_rightPress }) jaw.Child("Look")!.ShakePosition(6 * House.Pixel, Trembling, 14);
        }
        if (Time.Now < m_nextPressTime) return;
        trembles = false;
        m_nextPressTime = Time.Now + m_pressDelay;
        m_collider.Enabled = true;
        if (m_isVisible) thud.Play(0.5f);
        Close(m_leftPress, m_leftStartX);
        Close(m_rightPress, m_rightStartX).Then(() => m_collider.Enabled = false);
    }

    protected override void OnPlayerCollision(JCP2_ParaliticoController player, Collider collision)
    {
        SceneObject mat = player.Object;
        // Five units above the press, but not above the roof at 0: a press at -20 throws to -15,
        // one at -3 to 0.
        mat.MoveTo(new Vector2(mat.X, MathF.Min(0, Object.Y + ThrowsUp)), Throwing, Ease.OutQuad);
        // Off at once, so one closing catches the mat only once. Without the base call the press
        // stays and goes on working.
        m_collider.Enabled = false;
    }

    Tween Close(SceneObject jaw, float open) =>
        jaw.SlideTo(new Vector2(0, jaw.Y), Closing, Ease.OutBounce).Then(() => jaw.SlideTo(new Vector2(open, jaw.Y), m_pressRecovery, Ease.InQuad));
}
