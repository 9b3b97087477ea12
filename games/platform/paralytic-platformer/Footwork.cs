/*
 * Reads each frame whether the controller has ground below and adds up the time in the air, which
 * decides between stretch, landing and nothing. Only the look is scaled, not the object that
 * carries this component.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Whoever lands is pressed together for a moment, and dust flies up; a jump stretches.</summary>
sealed class Footwork(SceneObject look) : Component
{
    const float HardFall = 0.25f;                                     // seconds in the air from which on a landing is felt

    static readonly AudioClip landing = Sounds.Effect("land");
    static readonly Template dust = new(() => new SceneObject("Dust", scale: Level.Pixel, order: 6)
    {
        new Particles(Pictures.Dust) { First = 7, Speed = 190, Spread = 170, Seconds = 0.45f, EndsObject = true },
    });

    Controller2D feet = null!;
    Vector2 size;
    float inAir;

    /// <summary>
    /// The scale at the start is the resting size to which each squeeze returns.
    /// </summary>
    protected override void OnFirstFrame() => (feet, size) = (Get<Controller2D>(), look.Scale);

    protected override void OnFrame()
    {
        if (!feet.m_collisions.m_below)
        {
            // Zero means the first frame off the ground, so it stretches once, also when running
            // over an edge.
            if (inAir == 0) Squeeze(0.94f, 1.07f);
            inAir += Time.Delta;
            return;
        }
        if (inAir > HardFall)
        {
            Squeeze(1.1f, 0.86f);
            dust.Copy(at: Object.WorldPosition);
            AudioController.Instance.Play(landing, AudioController.SoundType.SoundEffect2D, volume: 0.5f);
        }
        inAir = 0;
    }

    void Squeeze(float wide, float high)
    {
        // Ends a squeeze still running, or two would write the same scale.
        look.StopTweens();
        look.Animate(0.22f, t => look.Scale = size * Vector2.Lerp(new Vector2(wide, high), Vector2.One, t), Ease.OutBack);
    }
}
