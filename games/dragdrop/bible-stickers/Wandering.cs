namespace Kelmo.Games.Biblia;

/// <summary>Lets its object be seen through a round hole that wanders about.</summary>
sealed class Wandering : Component
{
    const float Radius = 250;

    readonly Clip hole = new(new SKPath());

    protected override void OnCreated() => Object.Add(hole);

    protected override void OnFrame()
    {
        float time = (float)Time.Now * 0.5f;
        hole.Shape = Shape.Oval(330 * MathF.Sin(time), 50 + 50 * MathF.Sin(time * 1.7f), Radius, Radius);
    }
}
