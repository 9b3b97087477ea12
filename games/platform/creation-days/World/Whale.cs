namespace Kelmo.Games.ACriacao2;

/// <summary>Comes up where Kiro has fallen into the sea and lifts him out with its spout.</summary>
static class Whale
{
    const float Size = 2.1f, Surface = 0.7f, Spout = 1.1f, High = 3.8f;

    /// <summary>In its drawing, from the middle.</summary>
    const float Blowhole = 50;

    public static SceneObject Lifts(SceneObject hero)
    {
        float x = hero.WorldPosition.X;
        var spout = new AC2_WhaleSprinkle { m_finalHeight = High, m_finalOffset = High / 2 };          // no higher than the view follows
        return new SceneObject("Whale", at: (x, -3), order: 8)
        {
            new SceneObject("Spout", at: (0, Spout)) { new BoxCollider(Vector2.One) { IsSolid = false }, spout },
            new SceneObject("Look", at: (-Blowhole * Size * LevelScene.Pixel, 0), scale: Size * LevelScene.Pixel) { new AnimalView(Animals.Whale) },
            new Rising(Surface),
            new EachFrame(() => hero.WorldPosition = new Vector2(x, MathF.Max(hero.WorldPosition.Y, spout.Top))),
        };
    }

    sealed class Rising(float to) : Component
    {
        protected override void OnFirstFrame() => Object.MoveTo(Object.Position with { Y = to }, 0.5f, Ease.OutBack);
    }
}

/// <summary>The water that a whale blows: it rises quickly at first, then more and more slowly.</summary>
public sealed class AC2_WhaleSprinkle : Component
{
    public float m_initialOffset = 0.3f, m_initialHeight = 0.6f, m_finalHeight = 6, m_finalOffset = 3, m_speed = 3;

    public BoxCollider m_collider = null!;

    readonly SceneObject water = new Prop(Pictures.Spout, scale: LevelScene.Pixel);

    /// <summary>So high it lifts.</summary>
    public float Top => m_collider.Bounds.Most.Y;

    public void Reset() => (m_collider.Middle, m_collider.Size) = (new Vector2(0, m_initialOffset), new Vector2(1, m_initialHeight));

    protected override void OnCreated()
    {
        m_collider = Get<BoxCollider>();
        Object.Add(water);
        Reset();
    }

    protected override void OnFrame()
    {
        float t = Math.Clamp(MathF.Abs((m_initialHeight - m_finalHeight) / (m_collider.Middle.Y - m_initialHeight)) * Time.Delta / m_speed, 0, 1);
        m_collider.Middle = Vector2.Lerp(m_collider.Middle, new Vector2(0, m_finalOffset), t);
        m_collider.Size = Vector2.Lerp(m_collider.Size, new Vector2(1, m_finalHeight), t);
        water.Scale = new Vector2(LevelScene.Pixel, LevelScene.Pixel * m_collider.Size.Y / 6);
    }
}
