namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The shepherd goes where he is told, and each step sounds: dry on the earth, wet in a puddle.</summary>
public sealed class OP2_PlayerController(OP2_GameManager game, Func<Vector2, bool> isWet) : Component
{
    /// <summary>Places a second, and places a step.</summary>
    const float Speed = 3, Stride = 0.6f;

    static readonly Template splash = Bursts.Of(7, 210, Field.Pixel, Bursts.Drop);

    readonly AudioClip m_stepAudio = Sounds.Effect("land"), wet = Sounds.Effect("drip");
    Vector2 m_movement, m_lastPosition;
    float m_displacement;

    protected override void OnCreated()
    {
        m_lastPosition = Object.Position;
        Object.Add(new Stroll(TakeMovement) { Speed = Speed });
        game.Dispatcher.Subscribe<OnDirectionalInput>(input => m_movement += input.Direction);
        game.Dispatcher.Subscribe<OnFinalAnimation>(final => Object.MoveTo(final.Pivot - Vector2.UnitX, final.Duration, Ease.OutQuad));
    }

    protected override void OnFrame()
    {
        m_displacement += Vector2.Distance(Object.Position, m_lastPosition);
        m_lastPosition = Object.Position;
        if (m_displacement < Stride) return;
        m_displacement = 0;
        bool isSplash = isWet(Object.Position);
        (isSplash ? wet : m_stepAudio).Play(isSplash ? 0.7f : 0.12f);
        if (isSplash) splash.Copy(at: Object.Position - new Vector2(0, 0.2f));
    }

    /// <summary>What was told since the last frame.</summary>
    Vector2 TakeMovement()
    {
        Vector2 now = game.MayWalk ? m_movement : default;
        m_movement = default;
        return now;
    }
}
