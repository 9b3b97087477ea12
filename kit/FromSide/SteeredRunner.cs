using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A hero who runs and jumps as long as buttons say so:
/// <c>new SteerButtons(() => hero.m_controller, () => hero.Inputs(-1), () => hero.Inputs(1), hero.Jump)</c>
/// </summary>
public class SteeredRunner : PlatformerMovement
{
    const float Runs = 2;

    readonly AudioClip jumping = Sounds.Effect("jump");

    /// <summary>Where the child steers: below 0 to the left, above 0 to the right, 0 nowhere. He himself slides on a little.</summary>
    public float Steers { get; private set; }

    /// <summary>His steps can be heard.</summary>
    public bool IsRunning => Enabled && m_controller?.m_collisions.m_below == true && MathF.Abs(m_velocity.X) > Runs;

    public void Inputs(float x) => m_input = new Vector2(x, 0);

    public void Jump() => JumpMovement(false);

    public void DeactivateMovement()
    {
        m_input = m_velocity = Vector2.Zero;
        Enabled = false;
    }

    /// <summary>Kiro with all that belongs to him: a box, feet that are stopped by the ground, a look that runs and jumps, steps.</summary>
    /// <param name="feet">Find what he stands on.</param>
    /// <param name="size">How large he is drawn.</param>
    /// <param name="carries">Behind him, on his back.</param>
    public SceneObject Kiro(Vector2 at, Controller2D feet, float size, params SceneObject[] carries)
    {
        const int HeroLayer = 1;
        feet.m_layerMask = LayerMask.Of(LevelGround.Layer);
        var view = new FigureView(Cast.Kiro) { Also = RunnerLook.All };
        var look = new SceneObject("Look", scale: size) { carries, new SceneObject("Figure") { view, new RunnerLook(this, view) } };
        return new SceneObject("Kiro", at, tag: "Player", layer: HeroLayer, order: 5)
        {
            new BoxCollider(new(0.9f, 2), new(0, 1)), feet, this, new Footwork(look), look, new SoundWhile(Sounds.Effect("step"), () => IsRunning) { Volume = 0.3f },
        };
    }

    protected override void OnFrame()
    {
        StopFalling();
        if (JumpIfAsked()) jumping.Play(0.6f);
        else if (m_controller.m_collisions.m_below) m_grounded = true;
        Advance();
        Steers = m_input.X;
        m_input = Vector2.Zero;                                       // who holds a button says so in every frame
    }
}
