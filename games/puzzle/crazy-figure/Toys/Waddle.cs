namespace Kelmo.Games.FiguraMaluca;

/// <summary>Walks on the spot, as a wooden toy does: from one foot to the other.</summary>
sealed class Waddle(float height = 8) : Component
{
    const float Seconds = 0.9f, Lean = 4;

    Vector2 ground;

    protected override void OnCreated() => ground = Object.Position;

    protected override void OnFrame()
    {
        float swing = MathF.Sin(ground.X * 0.01f + (float)(Time.Now / Seconds % 1) * MathF.Tau);
        Object.Angle = Lean * swing;
        Object.Y = ground.Y + height * MathF.Abs(swing);
    }
}
