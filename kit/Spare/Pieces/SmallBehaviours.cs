/// <summary>Removes its object after a while.</summary>
public sealed class AutoDestroy : Component
{
    public float cooldown = 2;

    protected override void OnFirstFrame() => Object.Later(cooldown, Object.Destroy);
}

/// <summary>Rises and sinks for ever.</summary>
public sealed class WaveController : Component
{
    public float height = 20, time = 1;

    protected override void OnFirstFrame() => Object.SlideTo(Object.Position + new Vector2(0, height), time, Ease.InOutSine).Again(back: true);
}

/// <summary>Acts in every frame while a finger holds it.</summary>
public sealed class ButtonBehavior : Component, IPressable
{
    bool m_isDown;

    public Action? OnButtonDown;

    public void OnPress(Pointer pointer) => m_isDown = true;

    public void OnRelease(Pointer pointer) => m_isDown = false;

    protected override void OnDisabled() => m_isDown = false;

    protected override void OnFrame()
    {
        if (m_isDown && Object.Components.OfType<Visual>().Any(it => it.IsFree)) OnButtonDown?.Invoke();
    }
}

/// <summary>Is a little larger while the pointer is over it.</summary>
public sealed class ButtonTemplate : Component, IHoverable
{
    const float Growth = 0.1f;

    Vector2 mySize;

    public void OnEnter(Pointer pointer) => Object.Scale = mySize + new Vector2(Growth);

    public void OnLeave(Pointer pointer) => Object.Scale = mySize;

    protected override void OnCreated() => mySize = Object.Scale;
}

/// <summary>Places where things can appear.</summary>
public sealed class Spawner : Component
{
    public List<SceneObject> SpawnsPoints = [];
}

/// <summary>A background that jumps after the camera, so that it never ends.</summary>
public sealed class ParallaxBackground : Component
{
    public bool infiniteHorizontal = true, infiniteVertical;

    Vector2 textureUnitSize;

    protected override void OnFirstFrame() => textureUnitSize = Get<Image>().Picture?.Size ?? default;

    protected override void OnAfterFrame()
    {
        Vector2 way = Camera.Position - Object.WorldPosition;
        if (infiniteHorizontal && MathF.Abs(way.X) >= textureUnitSize.X) Object.WorldPosition = new(Camera.Position.X + way.X % textureUnitSize.X * Time.Delta, Object.WorldPosition.Y);
        if (infiniteVertical && MathF.Abs(way.Y) >= textureUnitSize.Y) Object.WorldPosition = new(Object.WorldPosition.X, Camera.Position.Y + way.Y % textureUnitSize.Y * Time.Delta);
    }
}
