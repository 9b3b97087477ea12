namespace Kelmo.Games.EliasEliseu2;

/// <summary>While dice lie there, one looks from close by at Kiro and the stones before him; between the throws one sees the whole mountain.</summary>
/// <param name="ahead">So many stones are seen before him.</param>
sealed class NearView(Board board, int ahead) : Component
{
    /// <summary>What part of the screen the sum leaves free.</summary>
    const float Lowest = -70, Highest = 360, Width = 1280;

    const float Beside = 70, Below = 50, Tall = 170, MostZoom = 1.6f, Seconds = 0.8f;

    bool isNear;

    protected override void OnCreated() => World.Current.Camera.PaintInSteps();

    protected override void OnFrame()
    {
        if (EE2_LevelController.instance.IsCounting == isNear) return;
        isNear = !isNear;
        Vector2 from = Camera.Position;
        float high = Camera.HalfHeight;
        var (goal, zoom) = isNear ? Near(EE2_CharacterController.instance.tileIndex) : (Vector2.Zero, 1);
        Object.Animate(Seconds, t => (Camera.Position, Camera.HalfHeight) = (Vector2.Lerp(from, goal, t), high + (Highest / zoom - high) * t), Ease.InOutSine);
    }

    /// <summary>Where the camera is, and how much larger all becomes.</summary>
    (Vector2, float) Near(int tile)
    {
        Vector2[] seen = [.. board.Tiles.Skip(tile).Take(ahead + 1).Select(it => it.At)];
        Vector2 low = new(seen.Min(at => at.X) - Beside, seen.Min(at => at.Y) - Below), high = new(seen.Max(at => at.X) + Beside, seen.Max(at => at.Y) + Tall);
        float zoom = Math.Clamp(MathF.Min(Width / (high.X - low.X), (Highest - Lowest) / (high.Y - low.Y)), 1, MostZoom), room = (Width - Width / zoom) / 2;
        return (new(Math.Clamp((low.X + high.X) / 2, -room, room), low.Y - Lowest / zoom), zoom);
    }
}
