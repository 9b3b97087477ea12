namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Swings with the ship, and the shadows of the cargo swing the other way.</summary>
sealed class Lantern : Component
{
    const float Reach = 9, Pace = 1.5f, Shadow = 13;

    /// <summary>Lies behind the cargo, and shows what is left of it.</summary>
    public required SceneObject shadows;

    float time;

    protected override void OnFrame()
    {
        time += Time.Delta;
        float swing = MathF.Sin(time * Pace);
        Object.Angle = Reach * swing;
        shadows.X = MathF.Round(-Shadow * swing);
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
