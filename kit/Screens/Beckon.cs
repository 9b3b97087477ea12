namespace Kelmo.Games.Generics;

/// <summary>Swells now and then, also while the game stands still: "press me", for who can't read.</summary>
public sealed class Beckon(float every = 1.6f) : Component
{
    const float Seconds = 0.5f, Growth = 0.09f;

    Vector2 rest;
    float time;

    protected override void OnCreated() => rest = Object.Scale;

    protected override void OnFrame()
    {
        time = (time + Time.RealDelta) % every;
        Object.Scale = rest * (1 + (time < Seconds ? Growth * MathF.Sin(time / Seconds * MathF.PI) : 0));
    }
}
