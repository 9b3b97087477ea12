namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The planks run from the right edge to the left one, and from there again.</summary>
public sealed class JAT2_ScrollBehavior : Component
{
    public float m_scrollSpeed;

    public Vector2 m_initialPos;

    static float Wide => Camera.ScreenSize.X / Camera.Zoom;

    protected override void OnFirstFrame() => Object.WorldPosition = m_initialPos = new(Wide / 2, Object.WorldPosition.Y);

    protected override void OnFrame()
    {
        JAT2_GameController game = JAT2_GameController.instance;
        if (game.GetPause() || game.m_jesusCutscene) return;
        m_scrollSpeed = game.GetGameSpeed();
        Object.X -= m_scrollSpeed * Time.Delta;
        if (Object.X < -Wide / 2) Object.X += Wide;                   // by a whole screen, so that no plank jumps
    }
}
