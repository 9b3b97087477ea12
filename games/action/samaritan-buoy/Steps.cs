namespace Kelmo.Games.OBomSamaritano;

/// <summary>What the game's routines count in: steps of a sixtieth of a second, and places across the screen.</summary>
static class Steps
{
    const float PerSecond = 60;

    /// <summary>So far in this frame, for what is told as a step for each sixtieth of a second.</summary>
    public static float Of(float step) => step * PerSecond * Time.Delta;

    /// <summary>0 is the screen's left edge, 1 the right one.</summary>
    public static float Across(float x) => (x - Camera.Position.X) / Width + 0.5f;

    public static float XAt(float across) => Camera.Position.X + (across - 0.5f) * Width;

    static float Width => 2 * Camera.HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;
}
