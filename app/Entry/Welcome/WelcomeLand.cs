using System.Collections.Concurrent;

namespace Kelmo.App;

/// <summary>The land of the first screen, as wide as the window: a hill for the ark, a lake for the whale, and a rainbow over both.</summary>
static class WelcomeLand
{
    /// <summary>Where the far shore of the lake lies, from the top.</summary>
    const float Shore = 0.5f;

    static readonly ConcurrentDictionary<(int Width, int Height), Picture> drawn = new();

    /// <summary>How much larger the people in it are than in a window of 1280 x 720.</summary>
    public static float Scale => MathF.Min(Camera.ScreenSize.Y / 720, Camera.ScreenSize.X / 1180);

    public static Picture Of(Vector2 size) =>
        drawn.GetOrAdd(((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)), room => Land.Sized(room.Width, room.Height, Draw));

    static void Draw(Land land)
    {
        float width = land.Width, height = land.Height, middle = width / 2, bow = MathF.Min(width * 0.41f, height * 0.6f);
        float[] Heights(params float[] parts) => [.. parts.Select(part => part * height)];
        land.DaySky();
        land.Rays(middle, height * 0.46f, width * 0.75f, 180, 360, 13);
        land.Rainbow(middle, height * 0.04f + bow, bow, 17);
        land.Clouds(Milk, (width * 0.05f, height * 0.13f, 0.75f), (width * 0.8f, height * 0.14f, 0.95f), (width * 0.97f, height * 0.3f, 0.7f));
        land.Hill(Mix(Lilac, Sky, 0.55f), Heights(0.47f, 0.43f, 0.46f, 0.41f, 0.45f, 0.42f, 0.46f));
        land.Hill(Mix(Mint, Lake, 0.2f), Heights(0.49f, 0.47f, 0.5f, 0.48f, 0.5f, 0.475f, 0.49f));
        land.Put(Growth.Cypress, Cypress, (width - 36, height * 0.5f, 0.75f), (width - 74, height * 0.5f, 0.5f));
        land.Water(height * Shore, Mix(Sky, Milk, 0.35f), Sky, Lake);
        SKPath far = land.Hill(Mix(Meadow, Mint, 0.4f), Heights(0.45f, 0.46f, 0.5f, 0.58f, 0.74f, 0.9f, 0.96f));
        float[] road = [width * 0.3f, height * 0.5f, 26, width * 0.36f, height * 0.6f, 60, middle - 30, height * 0.75f, 150, middle, height * 1.1f, 420];
        land.Road(far, 0.2f, road);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.25f), (26, height * 0.47f, 1.15f), (middle * 0.68f, height * 0.525f, 0.9f));
        SKPath near = land.Hill(Meadow, Heights(0.68f, 0.7f, 0.74f, 0.78f, 0.8f, 0.82f, 0.8f));
        land.Road(near, 0, road);
        land.Grow(Mix(Meadow, Olive, 0.7f), pattern: 2);
        land.Grain();
    }
}
