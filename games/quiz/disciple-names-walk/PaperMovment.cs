namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>How a figure gets along: steadily to the right, and with a hop that is all its own.</summary>
/// <param name="look">What hops; the figure itself keeps to the ground.</param>
sealed class PaperMovment(SceneObject look) : Component
{
    /// <summary>Seconds to the top of a hop.</summary>
    public float duration = 0.5f;

    /// <summary>So high it goes.</summary>
    public float maxY = 5;

    /// <summary>Degrees to each side.</summary>
    public float sway;

    /// <summary>Seconds for a unit of the way.</summary>
    public float Speed = 0.85f;

    float time;

    public bool IsWalking { get; private set; }

    public bool IsHopping { get; private set; }

    public void EnableMovment() => IsWalking = true;

    public void DisableMovment() => IsWalking = false;

    public void EnablePaperMovment() => IsHopping = true;

    public void DisablePaperMovment() => IsHopping = false;

    protected override void OnFrame()
    {
        if (IsWalking) Object.X += GameScene.Unit / Speed * Time.Delta;
        time = IsHopping ? time + Time.Delta / duration : 0;
        float up = MathF.Abs(MathF.Sin(time * MathF.PI / 2));
        look.Nudge = new Vector2(0, maxY * up);
        look.Angle = sway * MathF.Sin(time * MathF.PI / 2);
    }
}
