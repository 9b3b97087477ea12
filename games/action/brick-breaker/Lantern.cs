namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Swings with the ship, and the shadows of the cargo swing the other way.</summary>
sealed class Lantern : Component
{
    const float Reach = 9, Pace = 1.5f, Shadow = 13;

    /// <summary>In steps too small to be seen, so that the whole wall isn't painted anew in every frame.</summary>
    const float Degrees = 0.4f, Units = 2;

    /// <summary>Lies behind the cargo, and shows what is left of it.</summary>
    public required SceneObject shadows;

    float time;

    protected override void OnFrame()
    {
        time += Time.Delta;
        float swing = MathF.Sin(time * Pace);
        Object.Angle = Degrees * MathF.Round(Reach * swing / Degrees);
        shadows.X = Units * MathF.Round(-Shadow * swing / Units);
    }
}

/// <summary>Goes when what throws it has gone.</summary>
sealed class ShadowOf(SceneObject thing) : Component
{
    protected override void OnFrame()
    {
        if (!thing.Alive()) Object.Destroy();
    }
}
