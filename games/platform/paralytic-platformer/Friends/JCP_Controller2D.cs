namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Stops the friends at walls and floors. What is faint lets them through from the side and still carries them.</summary>
public sealed class JCP_Controller2D : Controller2D
{
    const float Faint = 0.4f;

    protected override bool BlocksSideways(Collider it) => it.Object.Find<Image>() is not Image seen || seen.VisibleAlpha >= Faint;
}
