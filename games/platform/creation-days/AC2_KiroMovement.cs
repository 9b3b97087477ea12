namespace Kelmo.Games.ACriacao2;

public sealed class AC2_KiroMovement : SteeredRunner;

/// <summary>Stars that have faded let him through from the side.</summary>
public sealed class AC2_Controller2D : Controller2D
{
    protected override bool BlocksSideways(Collider it) => it.Object.Find<AC2_PlatformerController>() is not { Alpha: < AC2_PlatformerController.Solid };
}
