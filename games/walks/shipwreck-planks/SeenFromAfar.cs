namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Somebody who is still recognised when the view rises: then he grows, though not as fast as all else shrinks.</summary>
/// <param name="size">From close by.</param>
/// <param name="keeps">1 keeps him as large on the screen as he was.</param>
sealed class SeenFromAfar(float size, float keeps = 0.7f) : Component
{
    const float Steps = 4;

    /// <summary>In steps, since each size is painted anew.</summary>
    protected override void OnFrame()
    {
        float grown = MathF.Pow(MathF.Max(1, Camera.HalfHeight / NP2_MyCamera.Close), keeps);
        Object.Scale = new Vector2(size * MathF.Round(grown * Steps) / Steps);
    }
}
