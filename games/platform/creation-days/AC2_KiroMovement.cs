namespace Kelmo.Games.ACriacao2;

/// <summary>Kiro, who runs and jumps as long as the buttons say so.</summary>
public sealed class AC2_KiroMovement : PlatformerMovement
{
    readonly AudioClip m_jumping = Sounds.Effect("jump");

    public void Inputs(float x) => m_input = new Vector2(x, 0);

    public void DeactivateMovement()
    {
        m_input = m_velocity = Vector2.Zero;
        Enabled = false;
    }

    protected override void OnFrame()
    {
        StopFalling();
        if (JumpIfAsked()) m_jumping.Play(0.6f);
        else if (m_controller.m_collisions.m_below) m_grounded = true;
        Advance();
        m_input = Vector2.Zero;                                       // who holds a button says so in every frame
    }
}

/// <summary>Stars that have faded let him through from the side.</summary>
public sealed class AC2_Controller2D : Controller2D
{
    protected override bool BlocksSideways(Collider it) => it.Object.Find<AC2_PlatformerController>() is not { Alpha: < AC2_PlatformerController.Solid };
}
