namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Tells the animator how fast the friends go, up and aside, and whether they stand.</summary>
public sealed class JCP_AnimatorController : Component
{
    Animator animator = null!;
    JCP_PlayerMovement player = null!;

    protected override void OnFirstFrame()
    {
        animator = Get<Animator>();
        player = Object.FindAbove<JCP_PlayerMovement>()!;
    }

    protected override void OnFrame()
    {
        animator.SetFloat("VelH", MathF.Abs(player.DeltaPosition.X));
        animator.SetFloat("VelV", player.DeltaPosition.Y);
        animator.SetBool("grounded", player.GetGrounded());
    }
}
