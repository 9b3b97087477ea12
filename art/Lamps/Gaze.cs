using System.Collections.Concurrent;
using Engine.Physics;

namespace Art;

/// <summary>
/// Light on the ground where somebody looks, up to the next wall. Who looks only now and then has a pale one: it fills in the
/// last moment before. Where somebody is found, it turns red.
/// <code>new SceneObject("Wolf", at) { new Gaze(() => heading, length: 5) { UntilLook = () => seconds } }</code>
/// </summary>
public sealed class Gaze : SceneObject
{
    /// <summary>So long before a look it begins to fill.</summary>
    public const float Warns = 0.7f;

    /// <summary>What stops it lies on this layer.</summary>
    const int Walls = 8;

    const float Unit = 80, Thinnest = 0.14f;

    /// <summary>Everybody who looks as far has the same light: it fills half a screen.</summary>
    static readonly ConcurrentDictionary<(float Length, float Width, SKColor Colour), Picture> cones = new();

    readonly Image pale, full, red;
    readonly SceneObject light;
    readonly Func<Vector2> heading;
    readonly float length;

    /// <param name="heading">Where he looks, one long; asked in every frame.</param>
    /// <param name="length">In places, or whatever the world counts in.</param>
    /// <param name="width">At its far end.</param>
    /// <param name="strength">How much of the ground it covers, from 0 to 1: more before something dark.</param>
    /// <param name="colour">Of its light; yellow without it, which isn't seen on sand.</param>
    public Gaze(Func<Vector2> heading, float length, float width = 0.9f, float strength = 0.62f, SKColor? colour = null) : base("Gaze")
    {
        (this.heading, this.length) = (heading, length);
        SKColor glow = Mix(colour ?? Sun, Milk, 0.35f);
        (pale, full, red) = (Cone(Clear(glow, colour is null ? 0.3f : 0.5f)), Cone(Clear(colour ?? Sun, strength)), Cone(Clear(Coral, 0.85f)));
        Add(light = new SceneObject("Light", scale: 1 / Unit) { pale, full, red });
        Add(new Shining(this));

        Image Cone(SKColor colour) => new(cones.GetOrAdd((length, width, colour), Draw));
    }

    /// <summary>Seconds until he looks again. Left out, he looks all the time.</summary>
    public Func<float>? UntilLook { get; init; }

    public bool HasFound { get; set; }

    /// <summary>How far the light reaches now.</summary>
    public float Reach { get; private set; }

    static Picture Draw((float Length, float Width, SKColor Colour) look) => Pen.Draw(pen =>
    {
        float far = look.Length * Unit, thin = Thinnest * Unit, wide = look.Width * Unit / 2, end = MathF.Min(wide * 0.5f, far / 2);
        SKPath cone = Shape.Svg($"M0 {-thin}L{far - end} {-wide}Q{far} {-wide} {far} 0Q{far} {wide} {far - end} {wide}L0 {thin}Z");
        pen.Mark(cone, look.Colour);
        pen.Stroke(cone, Clear(Milk, look.Colour.Alpha / 255f * 0.8f), 5, cone);
    });

    void Shine()
    {
        Vector2 to = heading();
        Reach = to == default ? 0 : Colliders.Ray(WorldPosition, to, length, LayerMask.Of(Walls))?.Distance ?? length;
        float filled = UntilLook is null ? 1 : Math.Clamp(1 - UntilLook() / Warns, 0, 1);
        light.Angle = MathF.Atan2(to.Y, to.X) * 180 / MathF.PI;
        pale.Fill = Reach / length;
        full.Fill = HasFound ? 0 : pale.Fill * filled;
        red.Fill = HasFound ? pale.Fill : 0;
    }

    sealed class Shining(Gaze gaze) : Component
    {
        protected override void OnFirstFrame() => gaze.Shine();

        protected override void OnAfterFrame() => gaze.Shine();
    }
}
