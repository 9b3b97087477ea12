namespace Art;

/// <summary>Moves gently to and fro as leaves do: never twice the same way, and no two together.</summary>
/// <param name="degrees">To each side.</param>
public sealed class Swaying(float degrees) : Component
{
    /// <summary>Turning larger pictures takes too long without a graphics card. They slide by as much as their middle would move.</summary>
    const float LargestTurned = 60_000;

    float time, restAngle;
    Vector2 rest, slide;

    protected override void OnFirstFrame()
    {
        (rest, restAngle) = (Object.Position, Object.Angle);
        time = Object.Index * 1.7f + MathF.Abs(Object.WorldPosition.X) * 0.01f;
        SKRect room = Object.Get<Image>().Bounds;
        if (room.Width * room.Height < LargestTurned) return;
        float way = degrees * MathF.PI / 360;
        slide = room.Width > room.Height ? new(0, room.Width * way) : new(room.Height * way, 0);
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        float now = 0.7f * MathF.Sin(time * 1.1f) + 0.3f * MathF.Sin(time * 2.3f);
        if (slide != default) Object.Position = rest + now * slide;
        else Object.Angle = restAngle + MathF.Round(now * degrees * 4) / 4;             // in steps for which the engine keeps images
    }
}
