namespace Kelmo.Games.Generics;

/// <summary>Makes the ground felt: a hero who lands is pressed together for a moment and raises dust, and a jump stretches him.</summary>
/// <param name="look">What is seen of him, on an object of its own below his.</param>
public sealed class Footwork(SceneObject look) : Component
{
    /// <summary>Seconds in the air from which on a landing is felt.</summary>
    const float HardFall = 0.25f;

    static readonly AudioClip landing = Sounds.Effect("land");
    static readonly Picture speck = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 7), Clear(Linen, 0.85f)));

    readonly Template dust = new(() => new SceneObject("Dust", scale: look.WorldScale, order: 6)
    {
        new Particles(speck) { First = 7, Speed = 240, Spread = 170, Seconds = 0.45f, EndsObject = true },
    });

    Controller2D feet = null!;
    Vector2 size;
    float inAir;

    protected override void OnFirstFrame() => (feet, size) = (Get<Controller2D>(), look.Scale);

    protected override void OnFrame()
    {
        if (!feet.m_collisions.m_below)
        {
            if (inAir == 0) Squeeze(0.94f, 1.07f);
            inAir += Time.Delta;
            return;
        }
        if (inAir > HardFall)
        {
            Squeeze(1.1f, 0.86f);
            dust.Copy(at: Object.WorldPosition);
            landing.Play(0.5f);
        }
        inAir = 0;
    }

    void Squeeze(float wide, float high)
    {
        look.StopTweens();
        look.Animate(0.22f, t => look.Scale = size * Vector2.Lerp(new Vector2(wide, high), Vector2.One, t), Ease.OutBack);
    }
}
