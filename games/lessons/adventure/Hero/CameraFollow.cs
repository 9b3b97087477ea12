namespace Brotevo;

/// <summary>The camera of the levels: comes down to Kiro from the sky, then goes along with him.</summary>
public sealed class CameraFollow : Kelmo.Games.Generics.CameraFollow
{
    /// <summary>Half of what is seen from top to bottom, in places. A week with much to see high up can look from further away.</summary>
    public const float Near = 5.2f;

    const float Above = 20;

    /// <summary>While somebody talks, soles are so far below the view's middle: else tall people would stand behind their own words.</summary>
    const float OverSoles = 2.1f, LiftSeconds = 0.25f;

    /// <summary>As the level was opened with: all is painted in that size.</summary>
    readonly float halfHeight = Camera.HalfHeight;

    KiroController? kiro;
    float lift, lifting;

    public CameraFollow() => m_verticalOffset = 2;

    protected override FocusArea MakeFocus()
    {
        Vector2 raised = new(0, Above - m_focusArea.Y / 2);
        Area bounds = m_target.Bounds;
        return new FocusArea(new Area(bounds.Least + raised, bounds.Most + raised), m_focusArea, m_shouldCameraFollowVertical, m_lookDown);
    }

    protected override void OnFirstFrame()
    {
        Camera.HalfHeight = halfHeight;
        kiro = m_target.Object.Find<KiroController>();
        base.OnFirstFrame();
    }

    protected override void OnAfterFrame()
    {
        base.OnAfterFrame();
        float high = kiro is { m_playerState: KiroController.PlayerStates.Talking, IsCarriedBack: false } ? MathF.Max(0, m_target.Bounds.Least.Y + OverSoles - Camera.Position.Y) : 0;
        lift = Smooth.Damp(lift, high, ref lifting, LiftSeconds);
        Camera.Position += new Vector2(0, lift);
    }
}
