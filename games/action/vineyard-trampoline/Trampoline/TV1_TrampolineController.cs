namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The point of the cloth where the worker lands: it sinks with him and springs back.</summary>
public sealed class TV1_TrampolineController : Component
{
    public float m_weakBounceDepth = Pergola.Mat - 16;
    public float m_powerBounceDepth = Pergola.Mat - 50;
    public float m_ricochetDuration = 0.5f;

    float m_originalDepth;

    /// <summary>The cloth on both sides of that point.</summary>
    public required SceneObject Left { get; init; }

    public required SceneObject Right { get; init; }

    public required SceneObject Worker { get; init; }

    protected override void OnCreated()
    {
        m_originalDepth = Object.Y;
        EventDispatcher events = TV1_GameManager.Instance.Dispatcher;
        events.Subscribe<OnBounceBegin>(bounce =>
        {
            Object.X = Worker.X;
            GoTo(bounce.PowerBounce ? m_powerBounceDepth : m_weakBounceDepth, bounce.Duration, Ease.OutCubic);
        });
        events.Subscribe<OnBounceEnd>(_ => GoTo(m_originalDepth, m_ricochetDuration, Ease.OutBounce));
    }

    protected override void OnAfterFrame()
    {
        Vector2 dip = Object.Position;
        Stretch(Left, new Vector2(-Pergola.HalfMat, m_originalDepth), dip);
        Stretch(Right, dip, new Vector2(Pergola.HalfMat, m_originalDepth));
    }

    static void Stretch(SceneObject cloth, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        cloth.Position = from;
        cloth.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        cloth.Scale = new Vector2(way.Length() / Pictures.ClothLength, 1);
    }

    void GoTo(float height, float seconds, Easing ease)
    {
        Object.StopTweens();
        Object.Change(Object.Y, height, seconds, y => Object.Y = y, ease);
    }
}
